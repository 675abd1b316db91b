/*
 * Exercises the fields about people through the shared application object. Each test opens a
 * journey with a few backend entries, gives answers, and then reads a field's state or the
 * application's list of entries. The last two imports bring in no names and are there for what
 * they do on loading. Requests about birthdays are answered by stubs, so no backend is needed.
 */
import { OfflineSettingService } from '@/backend'
import { answerRequests } from '@/backend/testing'
import { addMonths, today } from '@/core/day'
import type { Entry } from '@/forms'
import { I18n } from '@/i18n'

import { application, keepJourney } from '../journey/state'
import type { JourneyInfo } from '../journey/types'

import '../journey/members'
import '.'

/**
 * Builds a label as JSON text with both languages alike. The same helper makes the expected
 * heading further down, so the two are compared as exact strings.
 */
const name = (text: string) => JSON.stringify({ lang: { vi: { text }, en: { text } } })
const relations = ['1', '2', '4', '5', '6'].map((id) => ({ id, name: name(`relation ${id}`) }))

/**
 * The number after the underscore ties the entries of one insured person together, so several
 * members can stand in one form.
 */
const member = (place: number): Entry[] => [
  { id: `informationOfInsured_${place}` },
  { id: `policyHolderRelation_${place}`, options: relations },
  { id: `insuredFullName_${place}`, required: true },
  { id: `insuredMemberDob_${place}` },
  { id: `insuredGender_${place}` },
  { id: `insuredNationalId_${place}` },
  { id: `insuredPassportNumber_${place}` },
]

function open(fields: Entry[], info: Partial<JourneyInfo> = {}) {
  // The tests reuse process 7 on one shared object, so answers left by an earlier test must be
  // dropped before the new fields are kept.
  application.forget('7')
  // The info comes last in the spread, so a test can replace the stage or add a product.
  keepJourney({ processId: '7', currentStage: 'A', fields, ...info } as JourneyInfo)
}

/**
 * These are called without their object from here on, so they must not rely on `this`.
 */
const { answer, get, state } = application
const errorOf = (id: string) => state(id).error

// Some expectations spell out English messages, such as 'Invalid date of birth', so the language
// has to be fixed first.
beforeEach(() => I18n.setLanguage('en'))

test.each(['84912345678', '+84912345678'])('the stored number %s is shown as it is dialled', (value) => {
  open([{ id: 'insuredMobileNumber_1', value }])
  expect(state('insuredMobileNumber_1')).toMatchObject({ value: '0912345678', error: undefined })
  // Only the shown value is rewritten, with 84 or +84 turned into a leading 0; the listed entry
  // keeps the number as stored.
  expect(application.list()[0]).toMatchObject({ value })
})

test('each of the insured has an ID number of their own', () => {
  open([
    { id: 'policyHolderNationalId', value: '001190012345' },
    { id: 'previousPolicyHolderNid', value: '001190012345' },
    { id: 'insuredNationalId', value: '001190012345' },
    { id: 'policyHolderRelation_0', value: '1' },
    { id: 'insuredNationalId_0', value: '001190012345' },
    ...member(1),
    ...member(2),
  ])
  // The same person, told in several places.
  expect(errorOf('policyHolderNationalId')).toBeUndefined()

  // Members 1 and 2 get relations other than '1', the one given to place 0, whose number may equal
  // the holder's.
  answer('policyHolderRelation_1', '6')
  answer('policyHolderRelation_2', '4')
  answer('insuredNationalId_1', '0011')
  // Four digits fail the length check, which comes before the search for duplicates.
  expect(errorOf('insuredNationalId_1')).toBe(I18n.errorInvalidNid)
  answer('insuredNationalId_1', '001061012345')
  answer('insuredNationalId_2', '001061012345')
  expect(errorOf('insuredNationalId_2')).toBe(I18n.duplicatedNIDNumberWithAnotherInsuredPerson)
  // This is now the holder's number, yet the message still speaks of another insured person, since
  // the field id carries a place.
  answer('insuredNationalId_2', '001190012345')
  expect(errorOf('insuredNationalId_2')).toBe(I18n.duplicatedNIDNumberWithAnotherInsuredPerson)
  answer('insuredNationalId_2', '')
  // Emptying the second number clears both fields. The length check would refuse an empty text, so
  // this also holds that an emptied field shows no such error.
  expect([1, 2].map((place) => errorOf(`insuredNationalId_${place}`))).toEqual([undefined, undefined])
})

test('a child whom the holder buys for is not the holder', () => {
  open([
    { id: 'isRenderInsuredSection', value: 'true' },
    { id: 'isUnderEighteen', value: 'true' },
    { id: 'policyHolderNationalId', value: '001190012345', readonly: true },
    { id: 'insuredNationalId', value: '001190012345' },
  ])
  // The same number in both sections is a fault here, unlike in the test above, and it is expected
  // on the insured person's field alone.
  expect(errorOf('insuredNationalId')).toBe(I18n.duplicatedNIDNumberWithPolicyHolder)
  expect(errorOf('policyHolderNationalId')).toBeUndefined()
})

test.each([
  ['15 years', 15, false],
  ['16 years', 16, true],
])('a member of %s needs an ID number: %s', (_, years, isRequired) => {
  open(member(1))
  answer('policyHolderRelation_1', '4')
  // The birthday lies exactly 15 or 16 years before today, for example 192 months back for 16. The
  // second case thus stands on the limit itself and fails if the comparison becomes a strict one.
  application.put({ insuredMemberDob_1: addMonths(today(), -12 * years) })
  expect(state('insuredNationalId_1').isRequired).toBe(isRequired)
})

test('another relation is another person', () => {
  open(member(1))
  expect(state('insuredFullName_1').isReadOnly).toBe(true)
  application.put({ insuredFullName_1: 'Lê Lan' })
  answer('policyHolderRelation_1', '4')
  // The name was put in before any relation was chosen, and the first choice keeps it.
  expect(get('insuredFullName_1')).toBe('Lê Lan')
  // The first entry is the member's heading, which takes over the label of the chosen relation.
  expect(application.list()[0]).toMatchObject({ value: name('relation 4') })
  expect(state('insuredFullName_1').isReadOnly).toBe(false)

  application.put({ insuredPassportNumber_1: 'C1', insuredGender_1: 'F' })
  // The relation was '4' already: choosing it again still empties the name, passport number and
  // gender.
  answer('policyHolderRelation_1', '4')
  expect(
    ['insuredFullName_1', 'insuredPassportNumber_1', 'insuredGender_1'].map((id) => get(id) ?? ''),
  ).toEqual(['', '', ''])
})

test('some relations settle the gender, whatever was chosen before', () => {
  open(member(1), { carrierProductId: 'SEP' })
  expect(state('insuredGender_1').isReadOnly).toBe(false)
  answer('insuredGender_1', 'F')
  answer('policyHolderRelation_1', '6')
  expect(state('insuredGender_1')).toMatchObject({ value: 'M', isReadOnly: true })
  // The settled gender has to reach the listed entries too, not just the state shown on the
  // screen.
  expect(application.list().find(({ id }) => id === 'insuredGender_1')).toMatchObject({ value: 'M' })
  answer('policyHolderRelation_1', '2')
  // Leaving the relation that settles the gender unlocks the field and leaves it empty; the
  // earlier 'F' does not come back.
  expect(state('insuredGender_1')).toMatchObject({ value: '', isReadOnly: false })
})

describe('a birthday is judged by the product', () => {
  const verdicts = {
    accepted: { code: '0', validationmessage: 'Insured age-30 Years' },
    refused: { code: '1' },
  }
  // Takes the judge function off the row and calls it directly with the field's surroundings. The
  // day is passed in, not answered in the form, and is the same each time.
  const judge = (id: string) => {
    const { judge: ask } = application.row(id) as { judge: (day: string, form: object) => Promise<unknown> }
    return ask('2009-05-12', application.around(id))
  }
  const member1 = [{ id: 'travelType', value: '2' }, { id: 'policyHolderDateOfBirth' }, ...member(1)]

  // Both fields get the same verdict, but a refusal is worded differently for the holder and for a
  // member.
  test.each([
    ['accepted', {}, {}],
    ['refused', { error: 'Invalid date of birth' }, { error: 'Please choose date valid' }],
  ] as const)('%s', async (verdict, forHolder, forMember) => {
    const requests = answerRequests({ triggerRuleEvent: { body: verdicts[verdict] } })
    open(member1, { carrierProductId: 'HCA' })
    expect(await judge('policyHolderDateOfBirth')).toEqual(forHolder)
    expect(await judge('insuredMemberDob_1')).toEqual(forMember)
    // The last request is the member's, because that birthday was judged second.
    expect(requests.at(-1)?.body).toMatchObject({ CarrierProductId: 'HCA', DateOfBirth: '2009-05-12' })
  })

  test('a stage may do without', async () => {
    answerRequests({ triggerRuleEvent: { body: verdicts.refused } })
    open(member1, { currentStage: 'PHD_IdentityVerification' })
    // The stub would refuse the day, so an empty result shows that at this stage a refusal does
    // not count against the holder's birthday.
    expect(await judge('policyHolderDateOfBirth')).toEqual({})
  })

  test('some relatives are insured from 18 on, and travellers are judged by the trip', async () => {
    const requests = answerRequests({ triggerRuleEvent: { body: verdicts.accepted } })
    // Lists relation '2', which is chosen below, and the product that the journey is opened with.
    const generalSetting = { relationMandatoryFieldsAboveEightTeen: ['2'], productShowInforCardTrip: ['HCA'] }
    OfflineSettingService.setRemoteConfig({ generalSetting: { _value: JSON.stringify(generalSetting) } })
    open(member1, { carrierProductId: 'HCA' })
    answer('policyHolderRelation_1', '2')
    // The stub accepts the day, so this error cannot come from the verdict; it depends on the
    // relation named in the setting.
    expect(await judge('insuredMemberDob_1')).toEqual({ error: 'Please choose date valid' })
    expect(requests.at(-1)?.body).toMatchObject({ VIZEdedadIderazAdiz: '2', InsuredRelation: '2' })
    // The configuration outlives the test, so it is emptied for those that follow.
    OfflineSettingService.setRemoteConfig({})
  })
})

// The lock needs both a stored birthday and the relation 'others'; changing either one leaves the
// field open. It stays required in all three cases.
test.each([
  ['2016-05-01T07:00:00', 'others', true],
  ['2016-05-01T07:00:00', '4', false],
  [null, 'others', false],
])('the birthday %s of an insured child ("%s") is locked: %s', (value, relation, isReadOnly) => {
  open([
    { id: 'policyHolderRelation', value: relation },
    { id: 'insuredDateOfBirth', value, required: true },
  ])
  expect(state('insuredDateOfBirth')).toMatchObject({ isReadOnly, isRequired: true })
})

test.each([
  ['1', ''],
  [null, '2016-05-01'],
])('whoever insured "%s" and chooses their child has told the birthday "%s"', (before, birthday) => {
  open([
    { id: 'policyHolderRelation', value: before, options: relations },
    { id: 'insuredDateOfBirth', value: '2016-05-01T07:00:00', params: { isHidden: true } },
  ])
  answer('policyHolderRelation', '4')
  // Coming from relation '1', the stored birthday is emptied. With no relation before, it is kept
  // and loses its time: '2016-05-01T07:00:00' reads as '2016-05-01'.
  expect(get('insuredDateOfBirth')).toBe(birthday)
})
