const RETRY = 1000 // ms

/** The game's pictures, drawn when it was built. Each is fetched once; without a network it comes when there is one. */
export function openGallery(): (file: string) => Promise<string> {
  const pictures = new Map<string, Promise<string>>()
  return (file) => {
    let picture = pictures.get(file)
    if (!picture) pictures.set(file, (picture = load(`pictures/${file}`)))
    return picture
  }
}

async function load(url: string): Promise<string> {
  for (;;) {
    try {
      const answer = await fetch(url, { cache: 'no-cache' }) // those of an older version have the same names
      if (answer.ok) return await answer.text()
    } catch {
      // no network at this moment
    }
    await new Promise((later) => setTimeout(later, RETRY))
  }
}
