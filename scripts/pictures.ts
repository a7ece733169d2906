import { runnerImport, type Plugin } from 'vite'

const START = 'start.html'

type Screens = typeof import('../src/screens/pictures')

/** Draws the game's pictures as it is built: START right into the page, the others as files that the game fetches. */
export function drawPictures(): Plugin {
  let drawn: Promise<Record<string, string>> | undefined
  const pictures = () =>
    (drawn ??= runnerImport<Screens>('/src/screens/pictures.ts').then(({ module }) => module.allPictures()))

  return {
    name: 'draw-pictures',
    transformIndexHtml: {
      order: 'post',
      async handler(page) {
        const start = (await pictures())[START]!
        return page.replace(`<!-- ${START} -->`, () => start)
      },
    },
    async generateBundle() {
      for (const [name, source] of Object.entries(await pictures()))
        if (name !== START) this.emitFile({ type: 'asset', fileName: `pictures/${name}`, source })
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
      if (!/\/src\/(screens|islands|game)\//.test(file)) return
      drawn = undefined
      this.environment.hot.send({ type: 'full-reload' })
      return []
    },
  }
}
