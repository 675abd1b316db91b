/*
 * Tests the review sections as the user reads them: a list of entries goes into a form of its own,
 * the sections are drawn in it, and the plain text of the result is compared. The bare import
 * registers the sections and rows, without which there would be nothing of this module to draw.
 */
import { renderInApp } from '@/components/testing/renderInApp'
import { FormContext, useOwnForm, type Entry } from '@/forms'
import { I18n } from '@/i18n'
import { Sections } from '@/sections'

import '.'

beforeEach(() => I18n.setLanguage('en'))

const inEnglish = (text: string) => ({ lang: { en: { text }, vi: { text } } })
/**
 * The label is what follows the last underscore, so question_ClaimType reads "ClaimType". Params
 * given in `more` win over it.
 */
const entry = (id: string, value: unknown, more: Partial<Entry> = {}): Entry => ({
  id,
  value,
  ...more,
  params: { ...inEnglish(id.replace(/^.*_/, '')), ...more.params },
})
const headline = (id: string): Entry => entry(id, null, { params: { form_type: 'headline' } as object })
const hidden = (id: string, value: unknown) => entry(id, value, { params: { isHidden: true } })
/**
 * An option carries its name as JSON text, whereas an entry holds the same shape as an object.
 */
const option = (id: string, name: string, validation?: string) => ({
  id,
  name: JSON.stringify(inEnglish(name)),
  validation,
})

function read(entries: Entry[]) {
  const Page = () => (
    <FormContext value={useOwnForm(() => entries)}>
      <Sections />
    </FormContext>
  )
  return renderInApp(<Page />).container.textContent
}

test('answers are numbered with those that say nothing, and a treatment is named after the type of the claim', () => {
  const treatments = [
    option('inpatient', 'by illness', 'isIllness'),
    option('inpatient', 'by accident', 'isAccident'),
  ]
  // Both treatments have the id 'inpatient', so only the claim type accidentClaim can tell them
  // apart.
  const words = read([
    headline('claimQuestionsAnswers'),
    entry('question_ClaimType', 'accidentClaim'),
    entry('question_TreatmentType', 'inpatient', { options: treatments }),
    entry('question_InitialDiagnosis', ''),
    entry('question_AccidentWitnesses', 'Y'),
    entry('question_Witnesses', [
      { witnessName: 'Lê Thu Hà', witnessPhone: '0901234567' },
      { witnessName: 'Bảo' },
    ]),
    entry('question_ClaimAmount', 8_650_000),
  ])
  // The numbers run from 2 straight to 3, so neither the empty diagnosis nor the plain "Y" takes
  // one. A witness without a phone keeps the dash.
  expect(words).toContain(
    '2. TreatmentTypeby accident3. Witnesses● Lê Thu Hà - 0901234567\n● Bảo - 4. ClaimAmount8,650,000 đ',
  )
})

test.each([
  ['cash', 'claimPayoutMethodReceive CashpayoutContactNumber0912345678'],
  ['banking', 'claimPayoutMethodInternet bankingpayoutBankAccountNumber0071'],
])('of a payout by %s only that way is told', (method, told) => {
  // Ties a field to the hidden flag of its way; the other way's field has a value too, yet must
  // not appear.
  const of = (way: string) => ({ params: { dependOn: way } as object })
  const words = read([
    hidden('isRenderBankingPayoutSection', String(method === 'banking')),
    hidden('isRenderCashPayoutSection', String(method === 'cash')),
    headline('payoutInformation'),
    entry('claimPayoutMethod', method),
    entry('payoutBankAccountNumber', '0071', of('isRenderBankingPayoutSection')),
    entry('payoutContactNumber', '84912345678', of('isRenderCashPayoutSection')),
  ])
  expect(words).toContain(told)
})
