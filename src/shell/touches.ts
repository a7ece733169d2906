/** A screen that a player sees and touches. A path names the element that a finger hit, and those around it. */
export interface OpenScreen {
  touch(path: string[]): void
  lift(path: string[]): void
}

/** What a touch on an element does. It is given the id of the element that the finger hit. */
export type Touches = Record<string, (id: string) => void>

/** Answers a touch by the innermost element that has an answer. */
export function answer(touches: Touches, path: string[]) {
  const bound = path.find((id) => Object.hasOwn(touches, id))
  if (bound !== undefined) touches[bound]!(path[0]!)
}
