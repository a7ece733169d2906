/** The handlers of the current screen. A path lists the ids of the element that a finger hit and of its ancestors. */
export interface OpenScreen {
  touch(path: string[]): void
  lift(path: string[]): void
}

/** Handlers by the id of their element. Each gets the id of the innermost element that the finger hit. */
export type Touches = Record<string, (id: string) => void>

/** Calls the handler of the innermost element that has one. */
export function dispatch(touches: Touches, path: string[]) {
  const element = path.find((id) => Object.hasOwn(touches, id))
  if (element !== undefined) touches[element]!(path[0]!)
}
