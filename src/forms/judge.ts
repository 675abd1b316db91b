import { I18n } from '@/i18n'

import { follow, type FieldRow, type Surroundings } from './fields'
import { isEmpty } from './values'

/** How a field stands. */
export interface FieldState {
  value: unknown
  error?: string
  isHidden: boolean
  isRequired: boolean
  isReadOnly: boolean
  /** What was begun here isn't finished. */
  isHeld: boolean
}

interface Judged extends Pick<FieldState, 'value' | 'isReadOnly'> {
  row: FieldRow | undefined
  form: Surroundings
  /** What was answered since the form was opened. */
  answer: unknown
  /** What the backend found wrong with it. */
  refusal: string | undefined
}

/** A notice has nothing to say at the moment. */
const isSilent = (row: FieldRow | undefined, form: Surroundings) =>
  row?.kind === 'notice' && row.words !== undefined && !follow(row.words, form)

function errorOf(
  { row, form, value, answer, refusal, isReadOnly }: Judged,
  isRequired: boolean,
): string | undefined {
  if (refusal) return refusal
  const came = form.entry()?.errorMessage
  if (answer === undefined && came) return came
  // The user couldn't put it right.
  if (isReadOnly) return undefined
  if (!isEmpty(value)) return row?.check?.(value as never, form)
  // Only users who have emptied a text need to be told; the others see that nothing is there.
  const text = row?.kind === 'text' ? row : undefined
  const isMissed = isRequired && text && !text.isSilentWhenEmpty && answer === ''
  return isMissed ? I18n[text.missing ?? 'requiredField'] : undefined
}

/** Judges a field by its row and by how it came. */
export function judge({ isHeld, ...field }: Judged & { isHeld: boolean }): FieldState {
  const { row, form, value, isReadOnly } = field
  const entry = form.entry()
  const isRequired = row?.kind !== 'notice' && follow(row?.isRequired ?? entry?.required ?? false, form)
  const error = errorOf(field, isRequired)
  const isTyped = isHeld && row?.kind === 'text' && !!row.isJudgedWhenLeft
  return {
    value,
    isRequired,
    isHidden: !!entry?.params?.isHidden || follow(row?.isHidden ?? false, form) || isSilent(row, form),
    isReadOnly,
    isHeld: isTyped ? !!error : isHeld,
    error: isTyped ? undefined : error,
  }
}
