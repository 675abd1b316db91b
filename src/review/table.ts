import type { ComponentType } from 'react'

import type { TextKey } from '@/i18n'

import type { Around, Format, FormatName } from './formats'

/** How an entered value is read again. */
export interface ReviewRow {
  /** The name of a format or, for what nothing else needs, the format itself. "text" where nothing is said. */
  as?: FormatName | Format
  look?: 'identity' | 'amount'
  /** In place of the words that came with the field. */
  label?: TextKey
  /** One line below the label. */
  labelNote?: (around: Around) => string | undefined
  /** One line below the value. */
  note?: (around: Around) => string | undefined
  /** Told even where its field comes hidden. */
  isToldHidden?: true
  /** There is no row as long as nothing is there. */
  isOptional?: true
  /** The addresses of stored pictures, in place of words. An empty one keeps its place. */
  pictures?: (value: unknown, around: Around) => readonly string[]
  /** Stands below the rows and draws itself, such as a button. */
  View?: ComponentType<{ id: string }>
  isShown?: (value: unknown, around: Around) => boolean
}

const table: Record<string, ReviewRow> = {}

/** Adds to the values that can be read again, by the whole id of their field. */
export const addReviewRows = (rows: Readonly<Record<string, ReviewRow>>) => void Object.assign(table, rows)

export const reviewRowOf = (id: string) => (Object.hasOwn(table, id) ? table[id] : undefined)

/** Left out on purpose, since the row of another field tells it. */
export const toldElsewhere: ReviewRow = { isShown: () => false }

/** The same row for several fields. */
export const rowsFor = (ids: readonly string[], row: ReviewRow) =>
  Object.fromEntries(ids.map((id) => [id, row]))
