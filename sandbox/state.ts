/** What one running sandbox remembers. It starts from the content of `data/` and is forgotten at a reset. */
export class State {
  readonly #copies = new Map<object, object>()
  readonly #clock: () => number
  #ahead = 0

  constructor(clock: () => number) {
    this.#clock = clock
  }

  /** This sandbox's own copy of some content: read it, change it, a reset brings the original back. */
  of<Content extends object>(content: Content): Content {
    let copy = this.#copies.get(content) as Content | undefined
    if (!copy) {
      copy = structuredClone(content)
      this.#copies.set(content, copy)
    }
    return copy
  }

  /** Milliseconds since the epoch, by the clock that tests can move. */
  now() {
    return this.#clock() + this.#ahead
  }

  /** Lets the clock run this many milliseconds ahead of the real time. */
  setClockAhead(milliseconds: number) {
    this.#ahead = milliseconds
  }

  reset() {
    this.#copies.clear()
    this.#ahead = 0
  }
}
