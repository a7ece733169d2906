import type { Store } from './phone'

const GAME = 'morventa'
const RECORDS = 'records'

const PATIENCE = 3000 // ms that a player waits for the stored game before he can start without it
const RETRY = 500 // ms

type Change = (records: IDBObjectStore) => void

/**
 * The game in memory, and its copy in IndexedDB. The database may fail, fall silent or close its connection at any
 * time. The game goes on in memory then, and `catchUp` tries until the copy is complete again.
 *
 * A stored game that can only be read after the start replaces the one in memory, and `foundLate` is called.
 */
export async function openStore(foundLate: () => void): Promise<Store> {
  const texts = new Map<string, string>()
  /** What the database holds, compared with the memory. As long as it is unknown, nothing is written. */
  let stored: 'unknown' | 'outdated' | 'same' = 'unknown'
  let database: IDBDatabase | undefined
  let hasStarted = false
  let isCatchingUp = false
  let changes: Change[] = []
  const others = watchOtherWindows(() => stored !== 'unknown')

  async function catchUp() {
    if (isCatchingUp) return
    isCatchingUp = true
    let isFound = false
    while (stored !== 'same' && !(hasStarted && others.play))
      try {
        if (!database) database = await openDatabase()
        else if (stored === 'unknown') isFound = take(await readTexts(database))
        else {
          const written = write(database, [replaceAll])
          stored = 'same' // what changes from now on is written after it
          await written
        }
      } catch {
        disconnect()
        await pause(RETRY)
      }
    isCatchingUp = false
    if (isFound && hasStarted) foundLate()
  }

  /** Takes over a stored game, if there is one. */
  function take(found: Map<string, string>): boolean {
    stored = found.size || !texts.size ? 'same' : 'outdated'
    if (!found.size) return false
    texts.clear()
    for (const [key, text] of found) texts.set(key, text)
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
    if (stored === 'same') stored = 'outdated'
  }

  async function save() {
    const unsaved = changes
    changes = []
    if (others.play) return
    try {
      if (stored === 'same') await write(database!, unsaved)
    } catch {
      disconnect()
    }
    await catchUp()
  }
  /** What one handler changes is written together. */
  function keep(change: Change) {
    if (changes.push(change) === 1) queueMicrotask(() => void save())
  }

  await Promise.race([catchUp(), pause(PATIENCE)])
  hasStarted = true
  // A page that the browser brings back may know an old game. One that is in memory alone would be lost.
  window.addEventListener('pageshow', ({ persisted }) => persisted && stored !== 'unknown' && location.reload())

  return {
    get: (key) => texts.get(key),
    set(key, text) {
      texts.set(key, text)
      keep((records) => records.put(text, key))
    },
    clear() {
      texts.clear()
      keep((records) => records.clear())
    },
  }
}

const pause = (ms: number) => new Promise((over) => setTimeout(over, ms))

async function openDatabase(version?: number): Promise<IDBDatabase> {
  const request = indexedDB.open(GAME, version)
  request.onupgradeneeded = () => request.result.createObjectStore(RECORDS)
  const database = await answerOf(request)
  database.onversionchange = () => database.close() // another window would wait for it
  if (database.objectStoreNames.contains(RECORDS)) return database
  database.close()
  return openDatabase(database.version + 1) // only a new version can have another store
}

async function readTexts(database: IDBDatabase): Promise<Map<string, string>> {
  const records = database.transaction(RECORDS).objectStore(RECORDS)
  const [keys, values] = await Promise.all([answerOf(records.getAllKeys()), answerOf(records.getAll())])
  const texts = new Map<string, string>()
  keys.forEach((key, i) => typeof values[i] === 'string' && texts.set(String(key), values[i]))
  return texts
}

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error!)
  })

/** Makes all changes or none. */
async function write(database: IDBDatabase, changes: Change[]) {
  const transaction = database.transaction(RECORDS, 'readwrite')
  const records = transaction.objectStore(RECORDS)
  for (const change of changes) change(records)
  transaction.commit() // without waiting for this page, which may be busy or closed in a moment
  await new Promise((resolve, reject) => Object.assign(transaction, { oncomplete: resolve, onabort: reject }))
}

/**
 * The window that opened the game last keeps it. An earlier one starts anew as its player comes back to it, unless it
 * plays from memory alone: `isStored` tells.
 */
function watchOtherWindows(isStored: () => boolean) {
  const windows = new BroadcastChannel(GAME)
  const others = { play: false }
  const startAnew = () => others.play && isStored() && !document.hidden && location.reload()
  windows.onmessage = () => (others.play = true)
  document.addEventListener('visibilitychange', startAnew)
  document.addEventListener('pointerdown', startAnew)
  windows.postMessage('opened')
  return others
}
