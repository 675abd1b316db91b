import { convertDateToSubmitionDate } from '@/core/dates'
import { toDay, type DayLike } from '@/core/day'

import type { Entry } from './entries'
import type { FieldRow } from './fields'

interface Writing {
  read: (value: unknown) => unknown
  write: (value: never) => unknown
}

// A value that isn't there would be left out on its way, and the former one would stay.
const asItIs: Writing = { read: (value) => value, write: (value) => value ?? null }
const asText: Writing = { read: (value) => String(value ?? ''), write: (value) => value }

/** How the values of each kind of field are written in an entry. */
const writings: Record<FieldRow['kind'], Writing> = {
  text: asText,
  choice: asText,
  day: { read: (value) => toDay(value as DayLike), write: convertDateToSubmitionDate },
  slider: { read: (value) => Number(value) || 0, write: (value) => value },
  tick: {
    read: (value) => value === true || value === 'Y' || value === 'true',
    write: (isTicked: boolean) => (isTicked ? 'Y' : 'N'),
  },
  notice: asItIs,
  own: asItIs,
}

const writingOf = (row: FieldRow | undefined) => (row ? writings[row.kind] : asItIs)

/** What an emptied field holds. */
export const emptyValue = (row: FieldRow | undefined) => writingOf(row).read(undefined)

export const readEntry = (entry: Entry, row: FieldRow | undefined): unknown =>
  row?.read ? row.read(entry) : writingOf(row).read(entry.value)

export const writeEntry = (entry: Entry, value: unknown, row: FieldRow | undefined): Entry =>
  row?.write ? row.write(value as never, entry) : { ...entry, value: writingOf(row).write(value as never) }

/** Blanks tell nothing. */
export const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  (typeof value === 'string' && !value.trim()) ||
  value === false ||
  (Array.isArray(value) && value.length === 0)
