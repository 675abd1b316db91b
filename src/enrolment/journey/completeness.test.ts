/*
 * Checks on small hand-made forms when isStageComplete lets a stage pass, and how removeMembers
 * moves people up and corrects the counts. Each form from formOf has a state of its own, so no
 * test sees the changes of another. The bare import of the fields is there for its side effects.
 */
import { createForm, noForm, type Form, type FormState } from '@/forms'

import '../fields'

import { isStageComplete, type CheckName } from './completeness'
import { memberPlaces, removeMembers } from './members'
import type { JourneyField } from './types'

function formOf(fields: JourneyField[]): Form {
  // Each write replaces the state with a merged copy, and read hands out the latest one, so a test
  // sees a change at once without subscribing.
  let state: FormState = noForm
  const form = createForm({
    read: () => state,
    write: (changes) => void (state = { ...state, ...changes }),
    subscribe: () => () => {},
  })
  form.open(fields)
  return form
}

/**
 * The default null is empty for strict and loose checks alike. As more is spread last, hidden
 * replaces the params as a whole.
 */
const required = (id: string, value: unknown = null, more: Partial<JourneyField> = {}): JourneyField => ({
  id,
  value,
  required: true,
  params: {},
  ...more,
})
const told = (id: string, value: unknown): JourneyField => ({ id, value, params: {} })
/**
 * The headline alone carries isUsed, so a free place still has its required name field, which must
 * not hold up the stage.
 */
const member = (place: number, isUsed: boolean, name: unknown): JourneyField[] => [
  { id: `informationOfInsured_${place}`, type: 'subHeadline', params: { isUsed } },
  required(`insuredFullName_${place}`, name),
]
const hidden = { params: { isHidden: true } }

// Rows with the same fields show where checks differ: 0 is filled in for general but empty for
// travel, and a hidden required field stops general only. The cars with 7 and 10 seats have no
// required field at all, so only what carDemands asks for can tell them apart.
test.each<[string, CheckName, JourneyField[], boolean]>([
  ['a hidden field', 'general', [required('x', null, hidden)], false],
  ['a hidden field', 'travel', [required('x', null, hidden)], true],
  ['the number 0', 'general', [required('x', 0)], true],
  ['the number 0', 'travel', [required('x', 0)], false],
  ['an empty list', 'general', [required('x', [])], true],
  ['an error that came along', 'travel', [{ ...told('x', 1), errorMessage: 'no' }], false],
  ['an insured adult without data', 'general', [required('insuredFullName')], true],
  [
    'an insured child without data',
    'general',
    [required('insuredFullName'), told('isRenderInsuredSection', 'true'), told('isUnderEighteen', 'true')],
    false,
  ],
  ['a beneficiary without a name', 'travel', [required('beneficiaryFullName_1')], true],
  ['a member without a name', 'travel', member(2, true, null), false],
  ['a member with a name', 'travel', member(2, true, 'An'), true],
  ['a free place', 'travel', member(2, false, null), true],
  ['a free place', 'general', member(2, false, null), true],
  [
    'a plate without a chassis',
    'compulsory',
    [
      told('inputManually', 'plateNumberButton'),
      required('mrcPlateNumber', '51G-12345'),
      required('mrcChassisNumber'),
    ],
    true,
  ],
  [
    'a chassis without an engine',
    'compulsory',
    [told('inputManually', 'chassisOption'), required('mrcPlateNumber'), required('mrcEngineNumber')],
    false,
  ],
  [
    'a small car without its engine',
    'carDamage',
    [told('purposeOfUsingVehicle', 'K'), told('pickupOrMinivan', 'OTHERS'), told('mrcNumberOfSeats', '7')],
    false,
  ],
  [
    'a large car without its engine',
    'carDamage',
    [told('purposeOfUsingVehicle', 'K'), told('pickupOrMinivan', 'OTHERS'), told('mrcNumberOfSeats', '10')],
    true,
  ],
  [
    'blood pressure that is not known',
    'underwriting',
    [required('bloodPressure'), told('isDontKnowBloodPressure', 'Y')],
    true,
  ],
])('%s (%s)', (_, check, fields, expected) => {
  expect(isStageComplete(formOf(fields), check, 'XE')).toBe(expected)
})

/**
 * A free place gives undefined, so the expected lists show the number of places as well as the
 * order.
 */
const peopleIn = (form: Form) =>
  memberPlaces(form).map(({ place, isUsed }) => (isUsed ? form.get(`insuredFullName_${place}`) : undefined))

test('those who follow a removed member move up, and the counts follow', () => {
  const names = ['An', 'Bình', 'Chi', 'Dung']
  const form = formOf([
    told('numberOfInsuredMember', '5'),
    ...names.flatMap((name, index) => member(index + 1, true, name)),
  ])
  // Chi moves from place 3 to 2 and Dung from 4 to 3, which leaves place 4 free. The count drops
  // from '5' to '4' and stays a text.
  removeMembers(form, [2])
  expect(peopleIn(form)).toEqual(['An', 'Chi', 'Dung', undefined])
  expect(form.get('numberOfInsuredMember')).toBe('4')
  // The last two fields are the headline and the name of place 4: the place remains in the form,
  // marked as unused and with its name emptied.
  const [last, lastName] = form.list().slice(-2) as JourneyField[]
  expect([last?.params?.isUsed, lastName?.value]).toEqual([false, ''])
})

const trip = () =>
  formOf([
    told('travelType', '3'),
    told('numberOfAdultMember', 2),
    told('numberOfChildrenMember', 3),
    ...['Partner', 'An', 'Bình', 'Chi'].flatMap((name, index) => member(index + 1, true, name)),
  ])

// Without place 3, Chi moves up and the children drop from 3 to 2. Without places 1 and 2, the
// adults drop to 1 and the children to 2, but Bình moves to place 2 only: place 1 stays free, as a
// child there would take the partner's place.
test.each([
  [[3], ['Partner', 'An', 'Chi', undefined], 2, 2],
  [[1, 2], [undefined, 'Bình', 'Chi', undefined], 1, 2],
])('on a trip of a family without %j the children stay children', (removed, people, adults, children) => {
  const form = trip()
  removeMembers(form, removed)
  expect(peopleIn(form)).toEqual(people)
  expect([form.get('numberOfAdultMember'), form.get('numberOfChildrenMember')]).toEqual([adults, children])
})
