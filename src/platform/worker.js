// The game's service worker. The build puts in front of it the constants FILES, the names of all files of the game, and
// VERSION, which changes with any of them.

const GAME = 'morventa '

self.addEventListener('install', (event) => event.waitUntil(keepFiles()))
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()))
self.addEventListener('fetch', (event) => event.respondWith(answer(event.request).catch(() => fetch(event.request))))

async function keepFiles() {
  const kept = await caches.open(GAME + VERSION)
  await kept.addAll(FILES.map((file) => new Request(file, { cache: 'no-cache' })))
  await self.skipWaiting()
}

// A running game goes on with the files that it started with, the oldest here. Whoever opens it gets the newest ones.
async function answer(request) {
  if (request.mode === 'navigate') await forgetOlderVersions()
  const kept = await caches.match(request, { ignoreSearch: true, ignoreVary: true })
  // A browser opens no page from an answer that was redirected, as some hosts do with index.html.
  return kept?.redirected ? new Response(kept.body, kept) : (kept ?? fetch(request))
}

async function forgetOlderVersions() {
  const versions = (await caches.keys()).filter((name) => name.startsWith(GAME))
  for (const old of versions.slice(0, Math.max(0, versions.indexOf(GAME + VERSION)))) await caches.delete(old)
}
