import { isEqual } from '@/core/equal'

type Read = readonly [read: () => unknown, value: unknown]

/** What the value that is being worked out has read so far. */
let reads: Read[] | undefined

/** Reads something that counts: when it changes, whatever has read it is worked out again. */
export function reading<Value>(read: () => Value): Value {
  const value = read()
  reads?.push([read, value])
  return value
}

/** A value worked out when it is first asked for, and again only after something that it has read has changed. */
export function derived<Value>(work: () => Value): () => Value {
  let value: Value
  let own: Read[] | undefined
  return () => {
    if (own?.every(([read, before]) => Object.is(read(), before))) return value
    const outer = reads
    const fresh: Read[] = []
    reads = fresh
    try {
      const next = work()
      // The same content stays the same object, so that nobody redraws for it.
      if (!own || !isEqual(value, next)) value = next
      own = fresh
    } finally {
      reads = outer
    }
    return value
  }
}
