import { fieldIdOf } from '@/core/fieldId'

import type { Answers } from './fields'
import type { Form } from './form'
import { isEmpty } from './values'

type Person = Readonly<Record<string, unknown>>

/** What the fields that repeat hold: a record for each place, by the kinds of its fields. */
export const recordsIn = (
  form: Pick<Form, 'get'>,
  kinds: readonly string[],
  places: readonly number[],
): Person[] =>
  places.map((place) => Object.fromEntries(kinds.map((kind) => [kind, form.get(fieldIdOf(kind, place))])))

/** The answers that put the records in their places, one after the other; the places left over are emptied. */
export const answersOf = (
  records: readonly Person[],
  kinds: readonly string[],
  places: readonly number[],
): Answers =>
  Object.fromEntries(
    places.flatMap((place, index) =>
      kinds.map((kind) => {
        const value = records[index]?.[kind]
        // What was never filled in wasn't emptied.
        return [fieldIdOf(kind, place), isEmpty(value) ? null : value]
      }),
    ),
  )
