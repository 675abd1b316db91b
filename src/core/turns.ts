/**
 * For answers that replace each other. Whoever sends a request takes a turn, and asks it when the answer is there:
 * it says no once a later request was answered.
 */
export function createTurns() {
  let taken = 0
  let answered = 0
  return () => {
    taken += 1
    const turn = taken
    return () => {
      if (turn < answered) return false
      answered = turn
      return true
    }
  }
}

/** For an answer that is the same for every caller: those that ask while it is awaited share one request. */
export function shared<Answer>(ask: () => Promise<Answer>) {
  let awaited: Promise<Answer> | undefined
  return () => (awaited ??= ask().finally(() => (awaited = undefined)))
}
