/*
 * Runs the fields of two beneficiaries through the application state without drawing a screen: a
 * journey is kept, fields are answered, and the resulting values, locks and faults are looked at.
 * The imports without names are there for their side effects alone. `beforeEach` keeps a journey
 * with the policy holder and two empty places, and the test about locked fields replaces it with
 * one of its own.
 */
import { addMonths, today } from '@/core/day'
import type { Entry } from '@/forms'
import { I18n } from '@/i18n'

import { application, keepJourney } from '../journey/state'
import type { JourneyInfo } from '../journey/types'

import '../journey/members'
import '.'

const { answer, get, state, put } = application
const errorOf = (id: string) => state(id).error
/**
 * Counts back whole years from today, so the age is reached on the very day of the test: 18 gives
 * 216 months, the youngest possible adult.
 */
const bornYearsAgo = (years: number) => addMonths(today(), -12 * years)

/**
 * The street has no value on purpose: the first test needs something that the policy holder hasn't
 * told.
 */
const holder: Entry[] = [
  { id: 'policyHolderFullName', value: 'Lê Thu Hà' },
  { id: 'policyHolderDateOfBirth', value: '1990-05-12T07:00:00' },
  { id: 'policyHolderGender', value: 'F' },
  { id: 'policyHolderNationalId', value: '001190012345' },
  { id: 'permanentProvince', value: '01' },
  { id: 'permanentDistrict', value: '001' },
  { id: 'permanentWard', value: '00001' },
  { id: 'permanentAddress' },
]
/**
 * "Relation" has to stay first, because `slice(1)` leaves it out where the fields that it empties
 * are checked.
 */
const kinds = [
  'Relation',
  'FullName',
  'DateOfBirth',
  'Gender',
  'NationalId',
  'BirthCertificate',
  'PermanentProvince',
  'PermanentAddress',
]
const beneficiary = (place: number): Entry[] => [
  ...kinds.map((kind) => ({ id: `beneficiary${kind}_${place}` })),
  { id: `otherBeneficiaryRelation_${place}` },
]

beforeEach(() => {
  I18n.setLanguage('en')
  const fields = [...holder, ...beneficiary(0), ...beneficiary(1)]
  keepJourney({ processId: '7', currentStage: 'TER', fields } as unknown as JourneyInfo)
})

test('the policy holder is shown as they are, and only what is missing can be filled in', () => {
  // Typed before the relation is known, this name has to give way to the policy holder's.
  answer('beneficiaryFullName_0', 'Somebody Else')
  answer('beneficiaryRelation_0', '1')
  expect(state('beneficiaryFullName_0')).toMatchObject({ value: 'Lê Thu Hà', isReadOnly: true })
  expect(state('beneficiaryDateOfBirth_0')).toMatchObject({ value: '1990-05-12', isReadOnly: true })
  expect(state('beneficiaryPermanentAddress_0')).toMatchObject({ value: '', isReadOnly: false })
  // The holder's name is changed afterwards to show that the beneficiary follows it live and holds
  // no copy, while the street typed here stays.
  put({ beneficiaryPermanentAddress_0: '12 Hoe Nhai', policyHolderFullName: 'Lê Thu Hằng' })
  expect([get('beneficiaryFullName_0'), get('beneficiaryPermanentAddress_0')]).toEqual([
    'Lê Thu Hằng',
    '12 Hoe Nhai',
  ])
  // The number that was never typed has to be in the list as well, not only in the state.
  expect(application.list().find(({ id }) => id === 'beneficiaryNationalId_0')?.value).toBe('001190012345')

  // With another person, even the street that the user typed is gone.
  answer('beneficiaryRelation_0', '2')
  for (const id of kinds.slice(1).map((kind) => `beneficiary${kind}_0`)) {
    expect(state(id)).toMatchObject({ value: '', isReadOnly: false })
  }
})

// Uses a journey without `beneficiarySection_0`, so the fields can lose their lock only through
// the answer to the relation.
test('what came locked stays so until another relation opens it, empty', () => {
  const came = { FullName: 'Trần Văn Nam', NationalId: '001188012345', PermanentAddress: '12 Hoè Nhai' }
  const locked = Object.entries({ ...came, PermanentCurrentAddress: '12 Hoè Nhai, Hà Nội' })
  const fields = [
    { id: 'beneficiaryRelation_0', value: '2', readonly: true },
    { id: 'beneficiaryDateOfBirth_0', value: '1988-05-12T07:00:00', readonly: true },
    ...locked.map(([kind, value]) => ({ id: `beneficiary${kind}_0`, value, readonly: true })),
  ]
  keepJourney({ processId: '7', currentStage: 'TER', fields } as unknown as JourneyInfo)
  const ids = locked.map(([kind]) => `beneficiary${kind}_0`)
  expect(ids.map((id) => state(id))).toMatchObject(locked.map(([, value]) => ({ value, isReadOnly: true })))
  // The relation came locked too, but its row never makes it read-only, so it can still be
  // answered.
  answer('beneficiaryRelation_0', '6')
  expect(ids.map((id) => state(id))).toMatchObject(locked.map(() => ({ value: '', isReadOnly: false })))
  // The relation is left out of this check; no other field may still be locked in the list.
  expect(application.list().every(({ id, readonly }) => !readonly || id === 'beneficiaryRelation_0')).toBe(
    true,
  )
})

// The ages lie on both sides of each limit: 18 needs the card, 17 and 14 may give either paper so
// that neither is required, and 13 needs the certificate. Without a birthday both are hidden.
test.each([
  [18, { isHidden: false, isRequired: true }, { isHidden: true, isRequired: false }],
  [17, { isHidden: false, isRequired: false }, { isHidden: false, isRequired: false }],
  [14, { isHidden: false, isRequired: false }, { isHidden: false, isRequired: false }],
  [13, { isHidden: true, isRequired: false }, { isHidden: false, isRequired: true }],
  [undefined, { isHidden: true }, { isHidden: true }],
])('the age of %s years decides on the papers', (years, card, certificate) => {
  // Both numbers are filled in first, to show that a new birthday empties even the one that stays
  // visible.
  put({ beneficiaryNationalId_1: '1', beneficiaryBirthCertificate_1: '2' })
  answer('beneficiaryDateOfBirth_1', years === undefined ? '' : bornYearsAgo(years))
  expect(state('beneficiaryNationalId_1')).toMatchObject({ ...card, value: '' })
  expect(state('beneficiaryBirthCertificate_1')).toMatchObject({ ...certificate, value: '' })
})

test('a number belongs to one person, whoever is corrected', () => {
  // Neither relation is the policy holder, for whom `numberFault` would skip the comparisons.
  put({ beneficiaryRelation_0: '2', beneficiaryRelation_1: '6' })
  put({ beneficiaryNationalId_0: '001190012345', beneficiaryNationalId_1: '001190099999' })
  expect(errorOf('beneficiaryNationalId_0')).toBe(I18n.theNIDIsDuplicatedWithInsuredPersons)
  put({ beneficiaryNationalId_0: '001190099999' })
  expect(errorOf('beneficiaryNationalId_0')).toBe(I18n.duplicatedNIDNumberWithAnotherBeneficiary)
  // Only the other person is corrected, yet the fault here has to go: it must follow the current
  // numbers and not those at the time of typing.
  put({ beneficiaryNationalId_1: '001190088888' })
  expect(errorOf('beneficiaryNationalId_0')).toBeUndefined()
})

test('another relation is told in words', () => {
  expect(state('otherBeneficiaryRelation_0').isHidden).toBe(true)
  answer('beneficiaryRelation_0', 'others')
  expect(state('otherBeneficiaryRelation_0')).toMatchObject({ isHidden: false, isRequired: true })
})
