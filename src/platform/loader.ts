const RETRY_DELAY = 1000 // ms

/**
 * Returns a function that loads a file of the game's pictures. It caches the files, and retries until the network works.
 * The folder is named after the content of its files, so a page never gets pictures of another version.
 */
export function makePictureLoader(folder: string): (file: string) => Promise<string> {
  const cache = new Map<string, Promise<string>>()
  return (file) => {
    let picture = cache.get(file)
    if (!picture) cache.set(file, (picture = load(`${folder}/${file}`)))
    return picture
  }
}

async function load(url: string): Promise<string> {
  for (let cache: RequestCache = 'default'; ; cache = 'reload') {
    try {
      const response = await fetch(url, { cache })
      const text = await response.text()
      const isPage = /^\s*<!doctype/i.test(text) // some hosts send a page instead of a missing file
      if (response.ok && !isPage) return text
    } catch {
      // the network is down
    }
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY))
  }
}

/** Reloads the page if the host has a new version of the game. It may have deleted the pictures of this one. */
export async function reloadIfOutdated(folder: string) {
  const page = await fetch('./', { cache: 'no-cache' }).then(
    (response) => response.text(),
    () => '',
  )
  if (page.includes('data-pictures') && !page.includes(folder)) location.reload()
}
