import type { storage } from '@/platform/storage'

import { migrate } from './migrations'

type Storage = Pick<typeof storage, 'get' | 'set' | 'remove'>
type Fields = Record<string, unknown>

const ROOT = 'persist:root'
const AUTHENTICATION = 'persist:authentication'
/** Until its slice picks it up, nobody knows what of it is the user's; so all of it goes with the user. */
const earlierKey = (slice: string) => `user/earlier/${slice}`

// Earlier versions of the app kept a record for the whole state: a JSON text for each slice, and the
// version in `_persist`. The session's slice had a record of its own.
function parseRecord(text: string | undefined): Fields | undefined {
  if (text === undefined) return undefined
  try {
    const members = Object.entries(JSON.parse(text) as Record<string, string>)
    return Object.fromEntries(members.map(([name, value]) => [name, JSON.parse(value)]))
  } catch {
    return undefined
  }
}

/** Brings a state stored by an earlier version up to date and leaves it, a record for each slice, to be picked up. */
export function takeOverEarlierState(storage: Storage) {
  const root = parseRecord(storage.get(ROOT))
  const session = parseRecord(storage.get(AUTHENTICATION))
  const { _persist, ...slices } = root ?? {}
  const version = (_persist as { version?: number } | undefined)?.version ?? -1
  const state = (root ? migrate(slices, version) : {}) as Record<string, Fields>
  const upToDate = session ? { ...state, authentication: { ...state.authentication, ...session } } : state
  for (const [slice, fields] of Object.entries(upToDate)) {
    storage.set(earlierKey(slice), JSON.stringify(fields))
  }
  storage.remove(ROOT)
  storage.remove(AUTHENTICATION)
}

/** What an earlier version left for a slice; answered once. */
export function earlierFields(storage: Storage, slice: string): Fields {
  const text = storage.get(earlierKey(slice))
  if (text === undefined) return {}
  storage.remove(earlierKey(slice))
  return JSON.parse(text) as Fields
}
