const RETRY = 1000 // ms

/**
 * The game's pictures, drawn when it was built. Each is fetched once; without a network it comes when there is one. The
 * folder is named after its content, so a page never shows pictures of another version.
 */
export function openGallery(folder: string): (file: string) => Promise<string> {
  const pictures = new Map<string, Promise<string>>()
  return (file) => {
    let picture = pictures.get(file)
    if (!picture) pictures.set(file, (picture = load(`${folder}/${file}`)))
    return picture
  }
}

async function load(url: string): Promise<string> {
  for (let cache: RequestCache = 'default'; ; cache = 'reload') {
    try {
      const answer = await fetch(url, { cache })
      const text = await answer.text()
      const isPage = /^\s*<!doctype/i.test(text) // which some hosts send in the place of a missing file
      if (answer.ok && !isPage) return text
    } catch {
      // no network at this moment
    }
    await new Promise((later) => setTimeout(later, RETRY))
  }
}

/** Starts the page anew if the host has another version of the game by now, and perhaps no longer this one's pictures. */
export async function takeNewVersion(folder: string) {
  const page = await fetch('./', { cache: 'no-cache' }).then(
    (answer) => answer.text(),
    () => '',
  )
  if (page.includes('data-pictures') && !page.includes(folder)) location.reload()
}
