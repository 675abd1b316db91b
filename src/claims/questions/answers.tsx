/*
 * Describes how the questions about treatment and accident are asked: what kind of input each has,
 * which choices it offers and how its value is read and written. Choices depend on the type of the
 * claim, and changing one may first need the user's consent because documents hang on it.
 */
import { TimeField } from '@/components'
import { readAmount } from '@/core/amount'
import type { FieldOption } from '@/core/choices'
import { askUser } from '@/core/questions'
import { isEmpty, type FieldTable, type OwnInputProps, type Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { dischargeAfter } from './days'

/**
 * A choice marked 'isMaternity' is offered for a maternity claim only. For a type that is not
 * listed, just the choices without a mark are left.
 */
const typeRules: Partial<Record<string, string>> = {
  accidentClaim: 'isAccident',
  illnessOrDisease: 'isIllness',
  maternity: 'isMaternity',
}

/** Whether a choice belongs to the type of the claim. */
export const fitsType = ({ validation }: FieldOption, { get }: Pick<Surroundings, 'get'>) =>
  !validation || validation === typeRules[get('question_ClaimType')]

/** The documents of an answer that the backend holds are asked for anew once it is another. */
async function confirmLoss(choice: string, form: Surroundings) {
  const held = form.entry()?.value
  // Asks only if there is an answer and it would really change; a first answer or the same one
  // again goes through at once.
  return isEmpty(held) || held === choice || askUser('DocumentCanLostWarning')
}

const choice = {
  kind: 'choice',
  hint: 'selectAnswer',
  offers: fitsType,
  confirms: confirmLoss,
} as const

const story = {
  kind: 'text',
  as: 'letter',
  hint: 'enterYourAnswer',
  maxLength: 500,
  isSilentWhenEmpty: true,
} as const

const AccidentTime = (field: OwnInputProps<string>) => <TimeField {...field} hint={I18n.selectTime} />

export const answers: FieldTable = {
  question_TreatmentType: { ...choice, fills: dischargeAfter },
  question_AccidentType: choice,
  question_InitialDiagnosis: story,
  question_PlaceOfTreatment: story,
  question_AccidentPlace: story,
  question_AccidentReport: story,
  question_AccidentTime: { kind: 'text', Input: AccidentTime, isReadOnly: false, isSilentWhenEmpty: true },
  question_ClaimAmount: {
    kind: 'text',
    as: 'money',
    hint: 'claimAmount',
    // A function, so the text is looked up on use and not when the module loads.
    unit: () => I18n.vndLong,
    isSilentWhenEmpty: true,
    // Nobody claims nothing.
    clean: (amount) => (Number(amount) ? amount : ''),
    read: ({ value }) => String(readAmount(value) || ''),
    // '5000' is stored as the number 5000 and an empty amount as null; reading turns null or 0
    // back into an empty text.
    write: (amount, entry) => ({ ...entry, value: amount ? Number(amount) : null }),
  },
}
