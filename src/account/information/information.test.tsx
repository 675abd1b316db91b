/*
 * Drives the page for the user's own data against a fake backend, from the loaded profile to the
 * requests that go out and the screen that follows. `open` loads the profile and shows the page,
 * `scan` plays a card through the camera, and `save` presses the button and lets the answers
 * arrive. The card has the name and birthday of the profile but another number, so it passes as a
 * new card of the same person. Elements are found by their English texts.
 */
import { screen } from '@testing-library/react'

import { fakeBackend, refusal } from '@/backend/testingReplies'
import { openScreen, press, settle, shownScreen, type } from '@/components/testing/screens'
import { GeneralInformationService } from '@/backend'
import { tokenOf } from '@/backend/testing'
import { addDays, addMonths, today } from '@/core/day'
import type { RouteParams } from '@/core/navigation'
import { answerQuestion, openQuestions } from '@/core/questions'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'
import { files } from '@/platform/files'
import { identityCheck } from '@/platform/identityCheck'

import UpdateInformation from '../screens/UpdateInformation'

const UPLOAD = '/user/profile/upload-nid'
const UPDATE = '/user/profile/update'

const model = {
  nationalId: '079192004518',
  dateOfIssue: '2021-06-10',
  address: { addressLine1: 'Cảng cá', ward: '', district: '318', city: '31' },
  occupation: '1',
  jobTitle: 'Designer',
  nationalIdFrontLink: '/old-front',
  nationalIdBackLink: '/old-back',
}
const profile = {
  name: 'Minh Anh',
  gender: 'Female',
  dateOfBirth: '1992-04-18',
  mobileNumber: '+84912345678',
  kycCompleted: true,
  customerModel: model,
}
/**
 * Days on a card are written day first, unlike those of the profile, and the gender is a letter.
 */
const newCard = {
  idNumber: '079300112233',
  name: 'MINH ANH',
  dob: '18-04-1992',
  gender: 'F',
  doi: '15-01-2026',
}

interface Situation {
  profile?: object
  params?: RouteParams
  replies?: Parameters<typeof fakeBackend>[0]
}

/**
 * Replies given by a test replace the usual ones path by path, and a list answers one request
 * after the other. Changes to the profile are laid over it only at the top level, so a changed
 * `customerModel` has to be given whole.
 */
async function open({ profile: changes, params, replies }: Situation = {}) {
  const sent = fakeBackend({
    '/user/profile': { data: { userProfile: { ...profile, ...changes }, policies: [] } },
    [UPLOAD]: [{ data: { fileName: '/new-front' } }, { data: { fileName: '/new-back' } }],
    [UPDATE]: { data: { success: true } },
    ...replies,
  })
  // The page's parts read the profile from the store, so it is loaded before the screen opens.
  await GeneralInformationService.getUserData()
  await openScreen('AccountUpdateInformation', UpdateInformation, params)
  const sentTo = (path: string) => sent.filter((request) => request.path.endsWith(path))
  return { sentTo }
}

/** Photographs both sides of a card on which this can be read. */
async function scan(told: Record<string, string | undefined>) {
  // An undefined value keeps its field but leaves it without content: a card on which this can't
  // be read.
  const fields = Object.fromEntries(Object.entries(told).map(([name, value]) => [name, { value }]))
  jest.spyOn(identityCheck, 'photographDocument').mockResolvedValue({
    action: 'pass',
    imagePath: 'blob:card',
    reading: { result: { details: [{ fieldsExtracted: fields }] } },
  })
  await press(/Re-Scan NID|Please scan/)
  // Front and back are asked for one after the other; the wait lets the next question open or,
  // after the back, the form be filled.
  for (let side = 0; side < 2; side += 1) {
    expect(openQuestions()).toEqual(['PhotographDocument'])
    answerQuestion('PhotographDocument', true)
    await settle(5)
  }
}

const valueOf = (label: string) => screen.getByLabelText<HTMLInputElement>(label).value
const canPress = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') !== 'true'

/** A button takes no second press at once. */
const BETWEEN_PRESSES = 1500

/**
 * A second save in the same test needs a wait of `BETWEEN_PRESSES` before it, or its press isn't
 * taken.
 */
async function save() {
  await press('Update')
  await settle(50)
}

// The old session ends before new tokens are held, so each test starts signed in, whatever the one
// before has done.
beforeEach(() => {
  I18n.setLanguage('en')
  endSession('clear')
  hideToast()
  jest.spyOn(files, 'appendTo').mockResolvedValue()
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
})

test('a new card is sent once, and its pictures belong to its number however often the rest fails', async () => {
  const { sentTo } = await open({ replies: { [UPDATE]: [refusal(400), { data: { success: true } }] } })
  await scan(newCard)
  await save()
  expect(getToast()?.text1).toBe('Failed to update profile')
  await settle(BETWEEN_PRESSES)
  await save()

  // One request for each side, both from the first save. The second save finds the names of the
  // pictures in `kept`.
  expect(sentTo(UPLOAD)).toHaveLength(2)
  const [first, second] = sentTo(UPDATE).map(({ body }) => body)
  expect(second).toEqual(first)
  // The card's '15-01-2026' goes out as midnight UTC of 2026-01-15 in any time zone, since a date
  // without a time is read as UTC. The birthday goes twice, and a missing other occupation becomes
  // 'N/A'.
  expect(second).toEqual({
    name: 'MINH ANH',
    gender: 'Female',
    dateOfBirth: '1992-04-18T00:00:00.000Z',
    customerModel: {
      ...model,
      nationalId: '079300112233',
      dateOfIssue: '2026-01-15T00:00:00.000Z',
      dateOfBirth: '1992-04-18T00:00:00.000Z',
      otherOccupation: 'N/A',
      nationalIdFrontLink: '/new-front',
      nationalIdBackLink: '/new-back',
    },
  })
  expect(shownScreen().name).toBe('AccountUpdateSuccessful')
})

// After the lost answer the profile is loaded again and compared with what was sent. 'Writer'
// equals it and counts as saved; 'Designer' is still the old title, so the page stays.
test.each([
  ['was saved', 'Writer', 'AccountUpdateSuccessful'],
  ['was not saved', 'Designer', 'AccountUpdateInformation'],
])('a change whose answer got lost, and that %s', async (_, jobTitle, expected) => {
  const known = (more: object) => ({
    data: { userProfile: { ...profile, customerModel: { ...model, ...more } }, policies: [] },
  })
  const kept = known({ jobTitle, otherOccupation: 'N/A' })
  await open({ replies: { [UPDATE]: 'unreachable', '/user/profile': [known({}), kept] } })
  await type('Job Title', 'Writer')
  await save()
  expect(shownScreen().name).toBe(expected)
})

// With another number, name and birthday have to agree. One day's difference, 19 instead of 18
// April, is enough to stop before the form is filled.
test('the card of somebody else changes nothing', async () => {
  await open()
  await scan({ ...newCard, dob: '19-04-1992' })
  expect(shownScreen().name).toBe('NidScreenNotMatch')
  expect(valueOf('NID/ Citizen Card Number')).toBe(model.nationalId)
})

// The gender stays as the profile has it. The day of issue belonged to the card with the old
// number, so it is emptied, opens for typing and holds back the button until it is filled.
test('what a card does not tell is kept where it still holds, and otherwise asked for', async () => {
  await open()
  await scan({ ...newCard, gender: undefined, doi: undefined })
  expect(screen.getByRole('radio', { name: 'Female' }).getAttribute('aria-checked')).toBe('true')
  const dateOfIssue = screen.getByRole('combobox', { name: 'Date Of Issue' })
  expect(dateOfIssue.getAttribute('aria-disabled')).not.toBe('true')
  expect(canPress('Update')).toBe(false)
})

// 216 months are 18 years, so the last two rows lie one day apart on either side of the limit.
test.each([
  ['a child', '2020-01-01', false],
  ['who turns 18 tomorrow', addDays(addMonths(today(), -216), 1), false],
  ['who turns 18 today', addMonths(today(), -216), true],
])('nobody under 18 is taken from a card: %s', async (_, birthday, isTaken) => {
  // Without a number on file any card is taken as the user's, so only the age can stand in the
  // way.
  await open({
    profile: { kycCompleted: false, dateOfBirth: '', customerModel: { ...model, nationalId: '' } },
  })
  // Turns '2020-01-01' into '01-01-2020', the way a card writes it.
  await scan({ ...newCard, dob: birthday.split('-').toReversed().join('-') })
  expect(screen.queryByText('Age must be 18 years old and above') === null).toBe(isTaken)
  expect(canPress('Update')).toBe(isTaken)
})

// '12345' is no valid number, but it passes as long as it equals what the profile told.
test.each([
  ['of the user', {}, true],
  ['of the user, though nobody would type it', { customerModel: { ...model, nationalId: '12345' } }, true],
  ['of nobody yet', { kycCompleted: false }, false],
])('data %s can be saved or not: %#', async (_, changes, can) => {
  await open({ profile: changes })
  expect(canPress('Update')).toBe(can)
})

// Here '12345' is typed and differs from the number on file, so it is checked and refused.
test('whoever buys for others corrects what the card told, but with a whole number', async () => {
  await open({ params: { isKYCJourney: true, isSaleKYCJourney: true } })
  await type('NID/ Citizen Card Number', '12345')
  expect(screen.getByText('Your NID/ Citizen Card is invalid')).toBeTruthy()
  expect(canPress('Update')).toBe(false)
})

// The same refusal answers both saves. Without a card it is only a toast and the page stays; the
// card scanned afterwards is new, so the second refusal leads away to the failure screen.
test('a number of another account is told without a new card, and ends the change with one', async () => {
  const replies = { [UPDATE]: refusal(409, 'NATIONAL_ID_EXISTED(400022)') }
  await open({ replies })
  await save()
  expect(getToast()?.text1).toBe('NID/ Citizen Card Number is registered by another user')
  await settle(BETWEEN_PRESSES)
  await scan(newCard)
  await save()
  expect(shownScreen()).toEqual({
    name: 'UpdateProfileFailueScreen',
    params: { errorCode: 'NATIONAL_ID_EXISTED(400022)' },
  })
})

// An unproven address holds back neither its own check nor the saving of the rest.
test('an address on file counts as proven only when the profile says so', async () => {
  await open({ profile: { email: 'anh@example.com', emailVerified: false } })
  expect(screen.queryByText('Email verify successful')).toBeNull()
  expect(valueOf('Email')).toBe('anh@example.com')
  expect(canPress('Verify')).toBe(true)
  expect(canPress('Update')).toBe(true)
})
