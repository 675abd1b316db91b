import { noteGap } from '@/backend'
import { readFieldId } from '@/core/fieldId'
import { labelText } from '@/core/label'
import { isEmpty, type Form } from '@/forms'
import { I18n } from '@/i18n'

import { formats, NOTHING, type Around } from './formats'
import { reviewRowOf, type ReviewRow } from './table'

const noForm: Around = { get: () => '' as never, entry: () => undefined }

function tell({ as = 'text' }: Pick<ReviewRow, 'as'>, value: unknown, around: Around) {
  const format = typeof as === 'function' ? as : formats[as]
  return format(value, around) || NOTHING
}

/** A value as the review of its field tells it, for callers without a form; "--" where there is none. */
export const tellValue = (id: string, value: unknown) => tell(reviewRowOf(id) ?? {}, value, noForm)

/** A value of a kind that isn't a field's; "--" where there is none. */
export const tellAs = (as: ReviewRow['as'], value: unknown) => tell({ as }, value, noForm)

/** What there is to read of a field; nothing where it isn't to be seen. `name` is the id of its row. */
export function factOf(form: Pick<Form, 'around'>, id: string, name = id) {
  const row = reviewRowOf(name)
  const around = form.around(id)
  const entry = around.entry()
  const isHidden = !!entry?.params?.isHidden && !row?.isToldHidden
  // One of several people is told by a review of their own.
  const isUnknown = !row && !reviewRowOf(readFieldId(id).kind)
  if (isUnknown && !isHidden && labelText(entry?.params) && !isEmpty(around.get(id)))
    noteGap(`The value of ${id} has no row for the review, so nobody can read it`)
  if (!row || isHidden || !(entry || row.label)) return undefined

  const value = around.get(id)
  const pictures = row.pictures?.(value, around)
  const hasNothing = pictures ? !pictures.length : isEmpty(value)
  if ((row.isOptional && hasNothing) || row.isShown?.(value, around) === false) return undefined
  return {
    id,
    name,
    label: row.label ? I18n[row.label] : labelText(entry?.params),
    labelNote: row.labelNote?.(around),
    note: row.note?.(around),
    value: pictures || row.View ? '' : tell(row, value, around),
    pictures,
    look: row.look,
  }
}

export type Fact = NonNullable<ReturnType<typeof factOf>>
