import type { Store } from './phone'

const GAME = 'morventa'
const RECORDS = 'records'

type Change = (records: IDBObjectStore) => void

/**
 * The stored game, read once and then kept in memory. Where the phone has no store, or can't read it, the game plays
 * from memory alone, and what may lie there stays as it is.
 */
export async function openStore(): Promise<Store> {
  const texts = new Map<string, string>()
  const others = watchOtherWindows()
  const write = await openRecords(texts).catch(() => undefined)
  // A page that the browser took out of its memory may know an old game. What is in memory alone would be lost.
  if (write) window.addEventListener('pageshow', ({ persisted }) => persisted && location.reload())
  else others.ignore()
  if (texts.size) void navigator.storage?.persist()

  function keep(change: Change) {
    if (!others.play) write?.(change)
  }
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

/** Fills `texts` with what is stored. Returns what writes a change, together with all others of the same handler. */
async function openRecords(texts: Map<string, string>): Promise<(change: Change) => void> {
  let database: IDBDatabase | undefined = await openDatabase()
  await readInto(texts, database)

  let changes: Change[] = []
  let missed = false // The phone refused a change, so the next one takes everything along.
  const everything: Change = (records) => {
    records.clear()
    for (const [key, text] of texts) records.put(text, key)
  }

  async function write(): Promise<void> {
    const wasOpen = database !== undefined
    try {
      database ??= await openDatabase()
      const transaction = database.transaction(RECORDS, 'readwrite')
      const records = transaction.objectStore(RECORDS)
      for (const change of missed ? [everything] : changes) change(records)
      missed = false
      transaction.onabort = () => (missed = true)
    } catch {
      database = undefined // Phones cut the connection of a page that was out of view for long.
      missed = true
      if (wasOpen) return write()
    }
    changes = []
  }
  return (change) => {
    if (changes.push(change) === 1) queueMicrotask(() => void write())
  }
}

async function openDatabase(version?: number): Promise<IDBDatabase> {
  const request = indexedDB.open(GAME, version)
  request.onupgradeneeded = () => request.result.createObjectStore(RECORDS)
  const database = await answerOf(request)
  if (database.objectStoreNames.contains(RECORDS)) return database
  database.close()
  return openDatabase(database.version + 1) // only a new version can have another store
}

async function readInto(texts: Map<string, string>, database: IDBDatabase) {
  const records = database.transaction(RECORDS).objectStore(RECORDS)
  const [keys, values] = await Promise.all([answerOf(records.getAllKeys()), answerOf(records.getAll())])
  keys.forEach((key, i) => typeof values[i] === 'string' && texts.set(String(key), values[i]))
}

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error!)
  })

/** The window that opened the game last keeps it. An earlier one starts anew as its player comes back to it. */
function watchOtherWindows() {
  const windows = new BroadcastChannel(GAME)
  const others = { play: false, ignore: () => windows.close() }
  windows.onmessage = () => {
    others.play = true
    document.addEventListener('visibilitychange', () => document.hidden || location.reload())
    document.addEventListener('pointerdown', () => location.reload())
  }
  windows.postMessage('opened')
  return others
}
