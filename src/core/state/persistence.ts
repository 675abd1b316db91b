import { storage } from '@/platform/storage'

import { isLike } from '../shape'
import { parseJson } from '../text'
import { earlierFields, takeOverEarlierState } from './earlierState'
import { staysWithoutUser } from './kept'
import { RootStore, userCleared } from './store'

export type Owner = 'user' | 'device'
type Owners = ReadonlyMap<string, Owner>
type Fields = Readonly<Record<string, unknown>>

const WRITE_THROTTLE = 300

export const recordKey = (owner: Owner, slice: string, field: string) => `${owner}/${slice}/${field}`

function write(owners: Owners, slice: string, fields: Fields, written: Fields) {
  for (const [field, owner] of owners) {
    if (fields[field] === written[field]) continue
    const key = recordKey(owner, slice, field)
    if (fields[field] === undefined) storage.remove(key)
    else storage.set(key, JSON.stringify(fields[field]))
  }
}

takeOverEarlierState(storage)

/** The stored fields of a slice. A record that is damaged, or of another kind than its first value, reads as none. */
export function restore(slice: string, owners: Owners, first: object): Fields {
  write(owners, slice, earlierFields(storage, slice), {})
  const restored: Record<string, unknown> = {}
  for (const [field, owner] of owners) {
    const key = recordKey(owner, slice, field)
    const text = storage.get(key)
    if (text === undefined) continue
    const value = parseJson(text)
    if (value !== undefined && isLike(value, first[field as keyof typeof first])) restored[field] = value
    else storage.remove(key)
  }
  return restored
}

const kept = new Map<string, { owners: Owners; written: Fields }>()

export function keepStored(slice: string, owners: Owners) {
  kept.set(slice, { owners, written: RootStore.getState()[slice] as Fields })
}

let timer: ReturnType<typeof setTimeout> | undefined
RootStore.subscribe(() => {
  timer ??= setTimeout(writeState, WRITE_THROTTLE)
})

/** Writes the fields that changed since the last write, without waiting for the throttle. */
export function writeState() {
  clearTimeout(timer)
  timer = undefined
  const state = RootStore.getState()
  for (const [slice, entry] of kept) {
    const fields = state[slice] as Fields
    if (fields === entry.written) continue
    write(entry.owners, slice, fields, entry.written)
    entry.written = fields
  }
}

/** Empties the user's fields, and all that is stored of the user; `kept.ts` says what stays. */
export function clearUserState() {
  RootStore.dispatch(userCleared())
  writeState()
  for (const key of storage.keys()) if (!staysWithoutUser(key, storage.get(key))) storage.remove(key)
}
