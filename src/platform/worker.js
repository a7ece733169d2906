// The game's service worker. The build puts two constants in front of it: FILES, the hash of each file of the game by
// its address, and VERSION, which changes with any of them.

const COPY = `${registration.scope} ` // one host may have several copies of the game
const UNNAMED = 'morventa ' // older versions did not name their copy

self.addEventListener('install', (event) => event.waitUntil(keepFiles()))
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()))
self.addEventListener('fetch', (event) => event.respondWith(answer(event.request).catch(() => fetch(event.request))))

// A host that is just getting a new version may still have old files, or send its start page for missing ones. Then the
// hashes differ, nothing is kept, and the browser tries again the next time that the game opens.
async function keepFiles() {
  const kept = await caches.open(COPY + VERSION)
  await kept.addAll(
    Object.entries(FILES).map(([file, integrity]) => new Request(file, { cache: 'no-cache', integrity })),
  )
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
  const versions = (await caches.keys()).filter((name) => name.startsWith(COPY) || name.startsWith(UNNAMED))
  for (const old of versions.slice(0, Math.max(0, versions.indexOf(COPY + VERSION)))) await caches.delete(old)
}
