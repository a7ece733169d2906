import type { Store } from './phone'

const NAME = 'morventa' // of the database, and of the channel between windows
const RECORDS = 'records'

const LOAD_TIMEOUT = 3000 // ms until the player can start without the saved game
const RETRY_DELAY = 500 // ms

type Change = (records: IDBObjectStore) => void

/**
 * Keeps the saved game in memory, with a copy in IndexedDB. The database may fail, stop responding or close its
 * connection at any time. Then the game continues in memory, and `sync` retries until the copy is complete again.
 *
 * If the saved game loads only after the player could start, it replaces the one in memory, and `loadedLate` is called.
 */
export async function openStore(loadedLate: () => void): Promise<Store> {
  const texts = new Map<string, string>()
  /** The state of the copy in the database. The database is never overwritten before it has been read. */
  let copy: 'unread' | 'outdated' | 'current' = 'unread'
  let database: IDBDatabase | undefined
  let hasStarted = false
  let isSyncing = false
  let unsaved: Change[] = []
  const otherWindows = watchOtherWindows(() => copy !== 'unread')

  /** Completes the copy in the database. Each round takes one step: connect, read or write. */
  async function sync() {
    if (isSyncing) return
    isSyncing = true
    let isLoaded = false
    while (copy !== 'current' && !(hasStarted && otherWindows.tookOver))
      try {
        if (!database) database = await openDatabase()
        else if (copy === 'unread') isLoaded = load(await readTexts(database))
        else {
          const written = write(database, [replaceAll])
          copy = 'current' // already now, because later changes are written after this one
          await written
        }
      } catch {
        disconnect()
        await pause(RETRY_DELAY)
      }
    isSyncing = false
    if (isLoaded && hasStarted) loadedLate()
  }

  /** Replaces the game in memory by the saved one. Returns false if there is none. */
  function load(saved: Map<string, string>): boolean {
    copy = saved.size || !texts.size ? 'current' : 'outdated'
    if (!saved.size) return false
    texts.clear()
    for (const [key, text] of saved) texts.set(key, text)
    void navigator.storage?.persist()
    return true
  }

  const replaceAll: Change = (records) => {
    records.clear()
    for (const [key, text] of texts) records.put(text, key)
  }

  function disconnect() {
    database?.close()
    database = undefined
    if (copy === 'current') copy = 'outdated'
  }

  async function save() {
    const changes = unsaved
    unsaved = []
    if (otherWindows.tookOver) return
    try {
      if (copy === 'current') await write(database!, changes)
    } catch {
      disconnect()
    }
    await sync()
  }
  /** Saves a change in a microtask, so that all changes of a handler are in one transaction. */
  function queue(change: Change) {
    if (unsaved.push(change) === 1) queueMicrotask(() => void save())
  }

  await Promise.race([sync(), pause(LOAD_TIMEOUT)])
  hasStarted = true
  // A page from the back/forward cache may hold an old game, so reload it, unless its game exists only in memory.
  window.addEventListener('pageshow', ({ persisted }) => {
    if (persisted && copy !== 'unread') location.reload()
  })

  return {
    get: (key) => texts.get(key),
    set(key, text) {
      texts.set(key, text)
      queue((records) => records.put(text, key))
    },
    clear() {
      texts.clear()
      queue((records) => records.clear())
    },
  }
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms))

async function openDatabase(version?: number): Promise<IDBDatabase> {
  const request = indexedDB.open(NAME, version)
  request.onupgradeneeded = () => request.result.createObjectStore(RECORDS)
  const database = await resultOf(request)
  database.onversionchange = () => database.close() // otherwise it would block other windows
  if (database.objectStoreNames.contains(RECORDS)) return database
  database.close()
  return openDatabase(database.version + 1) // object stores can only be created in a new version
}

async function readTexts(database: IDBDatabase): Promise<Map<string, string>> {
  const records = database.transaction(RECORDS).objectStore(RECORDS)
  const [keys, values] = await Promise.all([resultOf(records.getAllKeys()), resultOf(records.getAll())])
  const texts = new Map<string, string>()
  keys.forEach((key, i) => typeof values[i] === 'string' && texts.set(String(key), values[i]))
  return texts
}

const resultOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error!)
  })

/** Makes all changes in one transaction. */
async function write(database: IDBDatabase, changes: Change[]) {
  const transaction = database.transaction(RECORDS, 'readwrite')
  const records = transaction.objectStore(RECORDS)
  for (const change of changes) change(records)
  transaction.commit() // an automatic commit would wait for this page, which may be busy or about to close
  await new Promise((resolve, reject) => {
    transaction.oncomplete = resolve
    transaction.onabort = reject
  })
}

/**
 * Only the window that opened the game last saves it. An earlier window reloads the game when the player returns to it,
 * unless its game exists only in memory. `hasLoaded` returns whether the saved game has been read.
 */
function watchOtherWindows(hasLoaded: () => boolean) {
  const channel = new BroadcastChannel(NAME)
  const otherWindows = { tookOver: false }
  const reload = () => {
    if (otherWindows.tookOver && hasLoaded() && !document.hidden) location.reload()
  }
  channel.onmessage = () => (otherWindows.tookOver = true)
  document.addEventListener('visibilitychange', reload)
  document.addEventListener('pointerdown', reload)
  channel.postMessage('opened')
  return otherWindows
}
