/*
 * Registers how single values of a claim are told on review. A row either names a ready format,
 * such as 'day' or 'money', or works out its text from the value and the entries around it. Some
 * rows tell another field's answer.
 */
import { fmtDong } from '@/core/amount'
import { getNameJsonById } from '@/core/choices'
import { labelText } from '@/core/label'
import { I18n } from '@/i18n'
import { addReviewRows, rowsFor, type Around } from '@/review'

import { fitsType } from '../questions/answers'
import { isWayTaken } from '../questions/payout'

interface Witness {
  witnessName?: string
  witnessPhone?: string
}

/** The same treatment is named after the type of the claim. */
function treatmentOf(around: Around) {
  // Options may share an id: 'inpatient' stands once for illness and once for accident. Filtering
  // by the claim's type first leaves the one whose name fits; a lookup by id alone could not
  // choose.
  const treatment = 'question_TreatmentType'
  const options = around.entry(treatment)?.options?.filter((option) => fitsType(option, around))
  return labelText(getNameJsonById(options, around.get(treatment)))
}

const ways: Partial<Record<string, 'banking' | 'cashMethod'>> = { banking: 'banking', cash: 'cashMethod' }
/**
 * The value itself plays no part: a payout detail is shown only if its way is the one taken.
 */
const ofWay = { isShown: (_: unknown, around: Around) => isWayTaken(around) }

addReviewRows({
  ...rowsFor(
    [
      'question_InitialDiagnosis',
      'question_PlaceOfTreatment',
      'question_AccidentTime',
      'question_AccidentPlace',
      'question_AccidentReport',
      'claimantNID',
      'insuredPersonNID',
    ],
    {},
  ),
  ...rowsFor(['question_AccidentDate', 'question_HospitalizedDate', 'question_HospitalDischargeDate'], {
    as: 'day',
  }),
  question_ClaimAmount: { as: 'money', look: 'amount' },
  question_AccidentType: { as: 'choice' },
  question_TreatmentType: { as: (_, around) => treatmentOf(around) },
  question_Witnesses: {
    isOptional: true,
    // Expects a list. Each witness gets a line, and a missing name or phone becomes empty text
    // instead of "undefined".
    as: (value) =>
      (value as Witness[])
        .map(({ witnessName, witnessPhone }) => `● ${witnessName ?? ''} - ${witnessPhone ?? ''}`)
        .join('\n'),
  },

  claimAmount: { as: (_, { get }) => fmtDong(get('question_ClaimAmount') || 0), look: 'amount' },
  claimReason: {
    // The row's own value is ignored; the text is the name of the chosen claim type.
    as: (_, { get, entry }) =>
      labelText(getNameJsonById(entry('question_ClaimType')?.options, get('question_ClaimType'))),
    note: treatmentOf,
    look: 'identity',
  },

  claimPayoutMethod: {
    as(value) {
      // 'cash' leads to the text cashMethod; a way that is not in the table gives undefined.
      const way = ways[String(value)]
      return way && I18n[way]
    },
  },
  payoutBank: { as: 'bank', ...ofWay },
  ...rowsFor(['payoutBankAccountNumber', 'payoutBankAccountName'], ofWay),
  payoutContactNumber: { as: 'phone', ...ofWay },
})
