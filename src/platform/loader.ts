const RETRY_DELAY = 1000 // ms
const MAX_SILENCE = 60_000 // ms without any new data until a request is given up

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

let hasFailed = false // whether a picture has failed to load since the last check for a new version

async function load(url: string): Promise<string> {
  for (let cache: RequestCache = 'default'; ; cache = 'reload') {
    const text = await read(url, cache)
    const isPage = /^\s*<!doctype/i.test(text) // some hosts send a page instead of a missing file
    if (text && !isPage) return text
    hasFailed = true
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY))
  }
}

/** The text of a file, or '' if it can't be loaded. There is no limit for the whole download: a network may be slow. */
async function read(url: string, cache: RequestCache): Promise<string> {
  const request = new AbortController()
  let timeout: ReturnType<typeof setTimeout> | undefined
  function waitFor<Data>(data: Promise<Data>): Promise<Data> {
    clearTimeout(timeout)
    timeout = setTimeout(() => request.abort(), MAX_SILENCE)
    return data
  }
  try {
    const response = await waitFor(fetch(url, { cache, signal: request.signal }))
    if (!response.ok) return ''
    const reader = response.body!.getReader()
    const decoder = new TextDecoder()
    let text = ''
    for (;;) {
      const { value, done } = await waitFor(reader.read())
      if (done) return text
      text += decoder.decode(value, { stream: true })
    }
  } catch {
    return '' // the network is down
  } finally {
    clearTimeout(timeout)
    request.abort() // frees the connection if the host sent an error
  }
}

/**
 * Reloads the page if pictures fail to load and the host has a new version of the game: it may have deleted those of this
 * one. On a slow network, the start page would only delay them.
 */
export async function reloadIfOutdated(folder: string) {
  if (!hasFailed) return
  hasFailed = false
  const page = await read('./', 'no-store') // an error must not replace the cached page
  const isComplete = /data-pictures="?\w/.test(page) // the host may have only its beginning
  if (isComplete && !page.includes(folder)) location.reload()
}
