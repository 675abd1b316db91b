export type Unsubscribe = () => void

/** Those who want to hear of something, called in the order in which they came. */
export function createListeners<Value>() {
  const listeners = new Set<(value: Value) => void>()
  return {
    subscribe(listener: (value: Value) => void): Unsubscribe {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    emit(value: Value) {
      for (const listener of [...listeners]) listener(value)
    },
  }
}
