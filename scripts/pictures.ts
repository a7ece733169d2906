import { createHash } from 'node:crypto'
import { runnerImport, type Plugin } from 'vite'

const START = 'start.html'

type PicturesModule = typeof import('../src/screens/pictures')

/**
 * Draws the game's pictures during the build. The start screen goes into index.html, the others into files that the
 * game fetches. The folder of these files is named after their hash, and `data-pictures` in index.html holds that name.
 */
export function drawPictures(): Plugin {
  let drawn: Promise<Record<string, string>> | undefined
  const pictures = () =>
    (drawn ??= runnerImport<PicturesModule>('/src/screens/pictures.ts').then(({ module }) => module.allPictures()))

  return {
    name: 'draw-pictures',
    transformIndexHtml: {
      order: 'post',
      async handler(page, { server }) {
        const all = await pictures()
        const folder = server ? 'pictures' : folderOf(all)
        return page
          .replace('data-pictures=""', `data-pictures="${folder}"`)
          .replace(`<!-- ${START} -->`, () => all[START]!)
      },
    },
    async generateBundle() {
      const all = await pictures()
      for (const [name, source] of Object.entries(all))
        if (name !== START) this.emitFile({ type: 'asset', fileName: `${folderOf(all)}/${name}`, source })
    },
    configureServer(server) {
      server.middlewares.use('/pictures', (request, response, next) => {
        pictures().then((all) => {
          const picture = all[new URL(request.url!, 'http://localhost').pathname.slice(1)]
          if (picture === undefined) next()
          else response.setHeader('Content-Type', 'text/html; charset=utf-8').end(picture)
        }, next)
      })
    },
    hotUpdate({ file }) {
      if (!/\/src\/(screens|islands|items|layout|game|platform)\//.test(file)) return
      drawn = undefined
      this.environment.hot.send({ type: 'full-reload' })
      return []
    },
  }
}

const folderOf = (pictures: Record<string, string>) =>
  `pictures/${createHash('sha256').update(JSON.stringify(pictures)).digest('hex').slice(0, 8)}`
