import type { ComponentType } from 'react'

import type { FieldBinding, PickerItem, PictureHandle, TextKindName, TileOption } from '@/components'
import type { FieldOption } from '@/core/choices'
import type { Day } from '@/core/day'
import { readFieldId } from '@/core/fieldId'
import type { TextKey } from '@/i18n'

import type { Entry } from './entries'
import type { FieldId, FieldName, NamedId } from './names'

export type Answers = Readonly<Record<string, unknown>>

/** What the rules of a field may read. */
export interface Surroundings {
  /** The field that the rule is for. */
  id: string
  /** How a field came: that one, where no other is named. */
  entry: <Id extends string>(id?: FieldId<Id>) => Entry | undefined
  /** The value of exactly this field. */
  get: <Value = string, Id extends string = NamedId>(id: FieldId<Id>) => Value
  /** Whether a field was answered since the form came, be it with the value that it came with. */
  isAnswered: <Id extends string>(id: FieldId<Id>) => boolean
  /** The value of the field that belongs to the same person or thing: the one with the same number, if there is one. */
  near: <Value = string, Id extends string = NamedId>(kind: FieldId<Id>) => Value
  /** All fields of the form, or those of one kind. */
  ids: <Id extends string>(kind?: FieldId<Id>) => readonly string[]
}

/** Asked again only when something that it has read has changed. */
export type Rule<Value> = Value | ((form: Surroundings) => Value)

/** What a rule says. */
export const follow = <Value>(rule: Rule<Value>, form: Surroundings) =>
  typeof rule === 'function' ? (rule as (form: Surroundings) => Value)(form) : rule

/** What is the same for every kind of field. Where nothing is said, its entry decides. */
interface FieldRules<Value> {
  label?: TextKey
  /** What came hidden stays so. */
  isHidden?: Rule<boolean>
  isRequired?: Rule<boolean>
  isReadOnly?: Rule<boolean>
  /** What is taken of an answer. */
  clean?: (value: Value) => Value
  /** What is wrong with a value. Not asked about an empty one. */
  check?: (value: Value, form: Surroundings) => string | undefined
  /** The fields that an answer empties; without a number, those of the same person or thing. */
  clears?: readonly FieldName[]
  /** The values that an answer gives to other fields, named in the same way; `before` is the former answer. */
  fills?: (value: Value, form: Surroundings, before: Value) => Answers
  /** The value where others decide it; `own` is what came or was answered. */
  derives?: (own: Value, form: Surroundings) => Value
  /** What a press does on a field that came read-only. */
  onLocked?: () => void
  /** Explains the field, in a text with markup that the user can open. */
  info?: Rule<string | undefined>
  /** Stands below while nothing is wrong; may hold markup. */
  note?: Rule<string | undefined>
  /** Draws the field in place of the input of its kind. */
  Input?: ComponentType<OwnInputProps<Value>>
  /** The value that an entry holds, and the entry for a value, where they are not those of the kind. */
  read?: (entry: Entry) => Value
  write?: (value: Value, entry: Entry) => Entry
  /** What else of its entry others decide. */
  adds?: (form: Surroundings) => Partial<Entry>
}

export interface TextRow extends FieldRules<string> {
  kind: 'text'
  as?: TextKindName
  hint?: TextKey
  maxLength?: number
  /** Stands before the text. */
  icon?: PictureHandle
  /** Follows the text, such as a currency. */
  unit?: Rule<string | undefined>
  /** While it is typed, the user isn't told what is wrong, although that holds the form back. */
  isJudgedWhenLeft?: boolean
  /** An emptied field says by itself that something is missing. */
  isSilentWhenEmpty?: boolean
  /** What an emptied field says otherwise, in place of "Required Field". */
  missing?: TextKey
  /** Puts the text in order when the field is left, without the blanks around it. */
  tidy?: (text: string) => string
}

/** A few choices may all be in sight: as buttons in lines, or as tiles beside each other. */
type ChoiceLook = 'list' | 'buttons' | 'tiles'

export interface ChoiceRow extends FieldRules<string> {
  kind: 'choice'
  as?: ChoiceLook
  /** In place of those that came with the field. */
  options?: Rule<readonly (PickerItem<string> & TileOption)[]>
  /** Whether one of those that came is offered. */
  offers?: (option: FieldOption, form: Surroundings) => boolean
  /** Whether one of those that came can't be chosen; a text says why. */
  closes?: (option: FieldOption, form: Surroundings) => boolean | string
  /** Asked before another choice takes the place of one. The same again is then no choice. */
  confirms?: (choice: string, form: Surroundings) => Promise<unknown>
  /** What follows a choice besides answers, such as a question about it. "again" opens the list once more. */
  after?: (choice: string, form: Surroundings) => Promise<'again' | void> | void
  hint?: TextKey
  /** The heading of the list, and the hint of the search in it. */
  title?: TextKey
  searchHint?: TextKey
}

/** What was found out about an answer. */
export interface Verdict {
  error?: string
}

interface DayRow extends FieldRules<Day> {
  kind: 'day'
  min?: Rule<Day | undefined>
  max?: Rule<Day | undefined>
  hint?: TextKey
  /** Stand above the calendar: a title in place of the label, and a sentence. */
  title?: Rule<string>
  about?: Rule<string | undefined>
  /** Ends the choice, in place of "OK". */
  action?: TextKey
  /** Asked before a day is taken. One with an error leaves the field empty; without a verdict the former day stays. */
  judge?: (day: Day, form: Surroundings) => Promise<Verdict | undefined>
}

/** A whole number between two bounds. */
interface SliderRow extends FieldRules<number> {
  kind: 'slider'
  min: number
  max: number
  /** Follows each number directly. */
  unit: Rule<string>
}

/** A box to tick. */
interface TickRow extends FieldRules<boolean> {
  kind: 'tick'
}

/** A text to read. */
interface NoticeRow extends FieldRules<unknown> {
  kind: 'notice'
  /** In place of what its entry says; may hold markup. Without words, there is nothing to see. */
  words?: Rule<string>
}

export type OwnInputProps<Value = unknown> = FieldBinding<Value> & {
  id: string
  /** Numbers the field, counted from 0. */
  index?: number
}

/** A field with an input of its own, for values that are kept as they came. */
interface OwnRow extends FieldRules<unknown> {
  kind: 'own'
  Input: ComponentType<OwnInputProps>
}

export type FieldRow = TextRow | ChoiceRow | DayRow | SliderRow | TickRow | NoticeRow | OwnRow
export type FieldTable = Readonly<Record<string, FieldRow>>

const shared: Record<string, FieldRow> = {}

/** Adds to the table of the fields that the backend sends. */
export const addFields = (rows: FieldTable) => void Object.assign(shared, rows)

/** A kind that isn't in the table is known by what stands before its first "_". */
export function rowOf(id: string, table: FieldTable = shared): FieldRow | undefined {
  const { kind } = readFieldId(id)
  const known = Object.hasOwn(table, kind) ? kind : (kind.split('_', 1)[0] ?? '')
  return Object.hasOwn(table, known) ? table[known] : undefined
}
