/*
 * Tests adding, removing and reading insured people through the real screens and the shared
 * application state. member builds the form fields of one place, and open stores a journey made of
 * them before it renders the list. The tests then press buttons, answer the questions that come up
 * and check both the screen and the stored fields.
 */
import { screen } from '@testing-library/react'

import { openScreen, press } from '@/components/testing/screens'
import { answerQuestion } from '@/core/questions'
import { I18n } from '@/i18n'

import '../fields'
import { application, currentJourney, keepJourney } from '../journey/state'
import type { JourneyField } from '../journey/types'
import { publish } from '../testing'
import JourneyMembers from './JourneyMembers'
import ReviewGroupMemberInfoScreen from './MembersPage'

/**
 * Without a name the place exists but is unused: isUsed is false and the required values are
 * undefined.
 */
const member = (place: number, name?: string): JourneyField[] => [
  { id: `informationOfInsured_${place}`, type: 'subHeadline', params: { isUsed: !!name } },
  { id: `policyHolderRelation_${place}`, required: true, value: name && '22' },
  { id: `insuredFullName_${place}`, required: true, value: name && `Trần ${name}` },
]

/**
 * Names start at place 1, because place 0 is the policy holder's. An undefined name keeps a free
 * place that someone can still be added to.
 */
async function open(travelType: string, names: (string | undefined)[]) {
  I18n.setLanguage('en')
  publish({ productShowInforCardTrip: ['travel-easy'] })
  const fields = [
    { id: 'travelType', value: travelType },
    ...['numberOfInsuredMember', 'numberOfAdultMember', 'numberOfChildrenMember'].map((id) => ({ id })),
    ...names.flatMap((name, index) => member(index + 1, name)),
  ]
  keepJourney({
    processId: '1',
    applicationStage: 'IDENTITY',
    currentStage: 'Identity',
    carrierId: 'MSIG',
    carrierPlanId: 'P',
    carrierProductId: 'travel-easy',
    fields,
  })
  await openScreen('ReviewGroupMemberInfoScreen', ReviewGroupMemberInfoScreen)
}
const labelAt = (place: number) =>
  application.list().find(({ id }) => id === `informationOfInsured_${place}`)?.value as string

// Partner has place 1, An 2 and Bình 3. Ticking An disables the box of Bình, the last child left,
// while Partner can still be ticked. After the removal Bình has moved up from place 3 to 2, and
// one child is counted.
test('on a trip of a family one child stays, whoever else is taken off', async () => {
  await open('3', ['Partner', 'An', 'Bình', undefined])
  await press('Remove Members')
  const boxes = () => screen.getAllByRole('checkbox')
  await press(/An$/, 'checkbox')
  expect(boxes().map((box) => box.getAttribute('aria-disabled'))).toEqual([null, null, 'true'])
  await press(/Partner$/, 'checkbox')
  await press('Remove')
  answerQuestion('RemoveInsuredMembers', true)
  await screen.findByText('2 / 2')
  expect([application.get('insuredFullName_2'), application.get('numberOfChildrenMember')]).toEqual([
    'Trần Bình',
    1,
  ])
})

// Place 1 is free but belongs to the second adult, so the new child goes to place 3, after An at
// 2. The count reads 2 of 3 because the newcomer has no name yet.
test('a child who joins takes the next place for children, with the label that the backend knows', async () => {
  await open('3', [undefined, 'An', undefined, undefined])
  await press('+ Add Member')
  answerQuestion('PopupAskTypeMemberWantToAdd', 'child')
  await screen.findByText('2 / 3')
  expect(application.get('policyHolderRelation_3')).toBe('23')
  expect(labelAt(3)).toBe(
    '{"lang":{"en":{"text":"Children","sysText":"","description":"If he/she is your child"},"vi":{"text":"Con cái","sysText":"","description":"Nếu là con của Chủ hợp đồng."}}}',
  )
})

// The option's name is JSON with a text for each language, and the screen has to show the English
// one, not the id "4". Only the fields of the current journey are replaced here.
test('those who are read about have the relation that was chosen, in its words', async () => {
  const child = { id: '4', name: '{"lang":{"en":{"text":"My child"},"vi":{"text":"Con"}}}' }
  const fields = member(1, 'An').map((entry) =>
    entry.id === 'policyHolderRelation_1' ? { ...entry, value: '4', options: [child] } : entry,
  )
  keepJourney({ ...currentJourney(), fields })
  await openScreen('RenderMemberListTravelScreen', JourneyMembers)
  expect(screen.getByText('My child')).toBeTruthy()
})

// The string spreads into eight names for places 1 to 8, and the undefined leaves place 9 free.
// Filling it reaches the limit of nine, so the button goes; the stored "10" counts the policy
// holder as well.
test('a group takes nine besides the policy holder', async () => {
  await open('2', [...'ABCDEFGH', undefined])
  await press('+ Add Member')
  expect(screen.queryByText('+ Add Member')).toBeNull()
  expect(application.get('numberOfInsuredMember')).toBe('10')
  expect(labelAt(9)).toContain('Vui lòng chọn \\"“Thành viên đoàn”\\" nếu')
})
