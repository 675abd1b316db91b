/** Unlike `structuredClone`, it shares nothing between two places that hold the same object in the original. */
function copy<Content>(content: Content): Content {
  if (typeof content !== 'object' || content === null) return content
  if (Array.isArray(content)) return content.map(copy) as Content
  return Object.fromEntries(Object.entries(content).map(([name, value]) => [name, copy(value)])) as Content
}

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
    let own = this.#copies.get(content) as Content | undefined
    if (!own) {
      own = copy(content)
      this.#copies.set(content, own)
    }
    return own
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
