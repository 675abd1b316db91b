import type { FieldOption } from '@/core/choices'
import { readFieldId } from '@/core/fieldId'
import type { Label } from '@/core/label'
import { recordsOf } from '@/core/lists'
import { isLike } from '@/core/shape'

/** One line of a form as it comes: a field, a headline or a text. Keys beyond these are kept and go back. */
export interface Entry {
  id: string
  value?: unknown
  required?: boolean
  readonly?: boolean
  errorMessage?: string | null
  options?: readonly FieldOption[] | null
  params?:
    | (Label & {
        isHidden?: boolean
        /** The numbered place is taken, such as that of an insured member. */
        isUsed?: boolean
      })
    | null
}

/** Without options that lack an id: they can't be chosen, and would break the search for others. */
export const withWholeOptions = (entry: Entry): Entry =>
  !entry.options || isLike(entry.options, [{ id: '' }])
    ? entry
    : {
        ...entry,
        options: recordsOf<FieldOption>(entry.options).filter((option) => isLike(option, { id: '' })),
      }

/** A record as entries, all of them required where their fields say nothing else. */
export const entriesOf = (record: object): Entry[] =>
  Object.entries(record).map(([id, value]) => ({ id, value: value as unknown, required: true }))

interface EntryIndex {
  ids: readonly string[]
  byId: ReadonlyMap<string, Entry>
  /** The ids of fields that repeat, by their kind. */
  byKind: ReadonlyMap<string, readonly string[]>
}

const indexes = new WeakMap<readonly Entry[], EntryIndex>()

/** Made once for each list. Of entries with the same id, the first one counts. */
export function indexOf(entries: readonly Entry[]): EntryIndex {
  const known = indexes.get(entries)
  if (known) return known
  const byId = new Map<string, Entry>()
  const byKind = new Map<string, string[]>()
  for (const entry of entries) {
    if (byId.has(entry.id)) continue
    byId.set(entry.id, entry)
    const { kind } = readFieldId(entry.id)
    const ids = byKind.get(kind)
    if (ids) ids.push(entry.id)
    else byKind.set(kind, [entry.id])
  }
  const index = { ids: [...byId.keys()], byId, byKind }
  indexes.set(entries, index)
  return index
}
