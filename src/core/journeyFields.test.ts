/*
 * Checks what is read out of a journey: the insured person's birth and gender, the holder's
 * relation and the riders with their fees. Sections are found by the id of their headline and
 * values by the id of their field, so a lookup doesn't depend on position.
 */
import {
  checkExistedRider,
  getDoBGenderInfoOfInsured,
  getInsuranceHolder,
  getInsuredFieldsFromJourney,
  getSelectedRiders,
} from './journeyFields'
import { getSpecificRiderFee } from './riders'

const lang = { vi: { text: 'Người được bảo hiểm' }, en: { text: 'Insured person' } }
const insured = {
  headline: { id: 'insuredInformation', params: { lang } },
  fields: [
    { id: 'insuredDateOfBirth', value: '1990-05-12T07:00:00' },
    { id: 'insuredGender', value: 'F' },
  ],
}

test('the insured person is read from its own section', () => {
  const group = getInsuredFieldsFromJourney([{ headline: { id: 'other' }, fields: [] }, insured])
  expect(getDoBGenderInfoOfInsured(group)).toEqual({ dob: '1990-05-12T07:00:00', gender: 'F' })
  expect(getDoBGenderInfoOfInsured(undefined)).toBeUndefined()
})

test('the policy holder is named by the relation chosen', () => {
  // The option's name is itself JSON that holds the label in both languages, and the value "7" has
  // to find the id "2|7".
  const options = [{ id: '2|7', name: JSON.stringify({ lang }) }]
  expect(getInsuranceHolder([{ id: 'policyHolderRelation', value: '7', options }])).toBe(
    'Người được bảo hiểm',
  )
  expect(getInsuranceHolder([])).toBe('')
})

test('"0" stands for no rider', () => {
  const riders = (...ids: string[]) => [
    { id: 'riderDetailsList', value: ids.map((riderOpted) => ({ riderOpted })) },
  ]
  // The entry for no rider is passed on here; only checkExistedRider disregards it.
  expect(getSelectedRiders(riders('0', '3'))).toEqual([{ RiderId: '0' }, { RiderId: '3' }])
  expect([riders('0', '3'), riders('0'), []].map(checkExistedRider)).toEqual([true, false, false])
})

test.each([
  ['2', 1_200_000],
  ['15', 500],
  ['1', 0],
  ['99', 0],
])('rider %s costs %i', (rider, fee) => {
  // A fee may be a number or a text with commas; a rider without a usable amount costs 0.
  const quote = { 'Dental Benefit': '1,200,000', 'New replacement ': 500, 'Outpatient Benefit': '' }
  expect(getSpecificRiderFee(quote, rider)).toBe(fee)
})
