import { numberedId } from './entries'
import type { Answers } from './fields'
import type { Form } from './form'

type Place = Readonly<Record<string, unknown>>

/** What the numbered fields hold: a record for each number, by the names of its fields. */
export const recordsIn = (
  form: Pick<Form, 'get'>,
  names: readonly string[],
  numbers: readonly number[],
): Place[] =>
  numbers.map((number) =>
    Object.fromEntries(names.map((name) => [name, form.get<unknown>(numberedId(name, number))])),
  )

/** The answers that put the records in their places, one after the other; the places left over are emptied. */
export const answersOf = (
  records: readonly Place[],
  names: readonly string[],
  numbers: readonly number[],
): Answers =>
  Object.fromEntries(
    numbers.flatMap((number, index) =>
      names.map((name) => [numberedId(name, number), records[index]?.[name] ?? null]),
    ),
  )
