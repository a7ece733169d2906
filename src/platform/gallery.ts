/** The game's pictures, drawn when it was built. Each is fetched once, and again only after a failure. */
export function openGallery(): (file: string) => Promise<string> {
  const pictures = new Map<string, Promise<string>>()
  return (file) => {
    let picture = pictures.get(file)
    if (!picture) {
      picture = load(`pictures/${file}`)
      picture.catch(() => pictures.delete(file))
      pictures.set(file, picture)
    }
    return picture
  }
}

async function load(url: string): Promise<string> {
  const answer = await fetch(url)
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`)
  return answer.text()
}
