import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { answersOf, recordsIn, type Answers, type Form } from '@/forms'

type Readable = Pick<Form, 'ids' | 'get'>

interface Kinds {
  /** The field whose value says that a place is taken: anything but `false` and nothing. */
  head: string
  /** What the head holds at first. */
  opened: unknown
  /** The other fields of a place. */
  others: readonly string[]
}

/**
 * Places for what can be added to a form and removed again. Those that are taken come first: whoever stands behind a
 * removed one moves up, with all that was told.
 */
export function numberedPlaces({ head, opened, others }: Kinds) {
  const kinds = [head, ...others]
  const all = ({ ids }: Readable) => ids(head).map((id) => readFieldId(id).place ?? 0)
  const isTaken = ({ get }: Pick<Readable, 'get'>, place: number) => !!get(fieldIdOf(head, place))
  const taken = (form: Readable) => all(form).filter((place) => isTaken(form, place))

  /** The answers that leave nothing but these places, one after the other. */
  function keep(form: Readable, stay: readonly number[]): Answers {
    const places = all(form)
    const records = recordsIn(form, kinds, stay)
    const heads = places.map((place, index) => {
      const record = records[index]
      return [fieldIdOf(head, place), record ? (record[head] ?? opened) : null]
    })
    return { ...answersOf(records, kinds, places), ...Object.fromEntries(heads) }
  }

  return {
    all,
    isTaken,
    taken,
    keep,
    add(form: Form) {
      const next = all(form).find((place) => !isTaken(form, place))
      if (next !== undefined) form.put({ [fieldIdOf(head, next)]: opened })
    },
    remove(form: Form, removed: number) {
      form.put(
        keep(
          form,
          taken(form).filter((place) => place !== removed),
        ),
      )
    },
  }
}
