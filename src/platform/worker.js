// The game's service worker. The build puts two constants in front of it: FILES has the URLs of all files of the game,
// with their hashes. VERSION changes with any of them.

const CACHE = `${registration.scope} ` // a host may serve several copies of the game
const OLD_CACHE = 'morventa ' // the cache names of older versions lack the scope

self.addEventListener('install', (event) => event.waitUntil(cacheFiles()))
self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()))
self.addEventListener('fetch', (event) => event.respondWith(respond(event.request).catch(() => fetch(event.request))))

// During an update, a host may still serve old files, or its start page instead of missing ones. Then the hashes differ,
// nothing is cached, and the browser tries again the next time the game opens.
async function cacheFiles() {
  const cache = await caches.open(CACHE + VERSION)
  await cache.addAll(
    Object.entries(FILES).map(([file, integrity]) => new Request(file, { cache: 'no-cache', integrity })),
  )
  await self.skipWaiting()
}

// An open game keeps using the version that it started with: the oldest cache. Opening the game deletes older versions.
async function respond(request) {
  if (request.mode === 'navigate') await deleteOlderVersions()
  const response = await caches.match(request, { ignoreSearch: true, ignoreVary: true })
  // Some hosts redirect index.html, and browsers reject a redirected response for a page.
  return response?.redirected ? new Response(response.body, response) : (response ?? fetch(request))
}

async function deleteOlderVersions() {
  const versions = (await caches.keys()).filter((name) => name.startsWith(CACHE) || name.startsWith(OLD_CACHE))
  for (const old of versions.slice(0, Math.max(0, versions.indexOf(CACHE + VERSION)))) await caches.delete(old)
}
