/*
 * Runs identifyHolder as a whole against faked requests, camera and face comparison. Every test
 * goes through scan, which lays its changes over the usual case, prepares profile, product and
 * journey, answers the dialogs meanwhile and reports what came of it. What was filled in is read
 * from the shared application afterwards, so it belongs to the latest scan. Each test starts
 * signed in on the home screen and ends with the session cleared.
 */
import { act } from '@testing-library/react'

import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { currentRouteName, ScreenEnum } from '@/core/navigation'
import { answerQuestion, openQuestions } from '@/core/questions'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { OfflineSettingService, GeneralInformationService } from '@/backend'
import { files } from '@/platform/files'
import { identityCheck } from '@/platform/identityCheck'

import { application, currentJourney, keepJourney } from '../journey/state'
import { identifyHolder } from './identify'
import { leaveSelfieGuide } from './selfieGuide'

const card = (fields: object) => ({ result: { details: [{ fieldsExtracted: fields }] } })

/**
 * Somebody not identified before, whose card tells birthday and gender, for a product that wants
 * neither a selfie nor a certain gender. The casts widen the types, so that a test can pass null,
 * undefined or an object of another shape.
 */
const usual = {
  card: { dob: { value: '18-04-1992' }, gender: { value: 'F' } } as object,
  profile: { name: '', gender: '', dateOfBirth: '', kycCompleted: false, customerModel: {} } as object,
  ids: ['policyHolderGender', 'policyHolderFullName', 'permanentProvince', 'permanentDistrict'],
  gender: null as string | null,
  isReadOnly: false,
  requireGender: undefined as string | undefined,
  age: 'Insured age-34 Years',
  face: { result: { match: 'yes', 'to-be-reviewed': 'no' } },
  back: { s3Link: '/back' } as object | undefined,
  /** Who was insured by the policy that is renewed. */
  renews: undefined as string | undefined,
}

/**
 * Name and birthday agree with what the upload of the front tells, since 'An' and 'AN' are
 * compared in upper case. The number '1' differs from the uploaded '2'.
 */
const known = {
  name: 'AN',
  gender: 'Female',
  dateOfBirth: '1992-04-18',
  kycCompleted: true,
  customerModel: { nationalId: '1', nationalIdFrontLink: '/f', nationalIdBackLink: '/b' },
}

/** Scans somebody, with whatever is different from usual; answers what became of it. */
async function scan(changes: Partial<typeof usual> = {}) {
  const { profile, ids, gender, isReadOnly, requireGender, age, face, back, renews, ...given } = {
    ...usual,
    ...changes,
  }
  // JSON.stringify drops an undefined requireGender, so the usual product has no such rule at all.
  const planConfigs = JSON.stringify([{ productId: 'P', requireGender }])
  OfflineSettingService.setRemoteConfig({ planConfigs: { _value: planConfigs } })
  const uploads: string[] = []
  // The name is noted when the returned function is called, which is when the request is answered.
  // The list therefore holds the uploads in the order they were made.
  const upload = (name: string, data?: object) => () => {
    uploads.push(name)
    return { body: { data } }
  }
  // The number '2' is neither that of the known profile nor that of the renewed policy, so the
  // checks have to go on to name and birthday. The name comes in quotation marks, which must be
  // gone once it is filled in.
  const front = { s3Link: '/front', fullName: '"An"', nationalId: '2', provinceCode: '79' }
  // Both sides go to the same request and are told apart by their order: the first is the front,
  // later ones are the back.
  let side = 0
  // An empty age makes the rule answer with code '1', which is how a test has the product refuse.
  answerRequests({
    'user/profile': { body: { data: { userProfile: profile, policies: [] } } },
    triggerRuleEvent: { body: { code: age ? '0' : '1', validationmessage: age } },
    'upload-nid': () =>
      side++ === 0
        ? upload('front', { ...front, dateOfBirth: '1992-04-18T07:00:00' })()
        : upload('back', back)(),
    'upload-selfie': upload('selfie', { s3Link: '/selfie' }),
  })
  // Loads the faked profile, so it has to come after the answers are set up and before the scan.
  await GeneralInformationService.getUserData()
  jest.spyOn(identityCheck, 'photographDocument').mockImplementation(async () => ({
    action: 'pass',
    imagePath: 'blob:card',
    reading: card(given.card),
  }))
  jest.spyOn(identityCheck, 'takeSelfie').mockResolvedValue({ action: 'pass', imagePath: 'blob:face' })
  jest.spyOn(identityCheck, 'compareFaces').mockResolvedValue(face)

  // The previous number '1' isn't the scanned '2', so isSameInsured compares the persons: 'AN'
  // passes and 'Bình' doesn't.
  const insured = renews && [
    { id: 'previousPolicyHolderNid', value: '1' },
    { id: 'insuredFullName', value: renews },
    { id: 'insuredDateOfBirth', value: '1992-04-18T00:00:00' },
  ]
  // The permanent address starts as 'old', which makes a district that was emptied differ from one
  // that was never filled.
  act(() =>
    keepJourney({
      processId: '7',
      isRenewJourney: !!renews,
      applicationStage: 'IDENTITY',
      currentStage: 'A',
      carrierProductId: 'P',
      fields: [...ids, 'nationalIdFrontLink', 'selfieLink']
        .map((id) => ({
          id,
          value: id === 'policyHolderGender' ? gender : id.startsWith('permanent') ? 'old' : null,
          readonly: isReadOnly,
          params: {},
        }))
        .concat((insured || []) as never),
    }),
  )
  const questions = new Set<string>()
  // The scan waits for its dialogs and for the selfie guide, so they have to be answered while it
  // runs. Whatever is open is noted and confirmed, and the guide is left with true.
  const timer = setInterval(() => {
    for (const name of openQuestions()) {
      questions.add(name)
      answerQuestion(name, true)
    }
    if (currentRouteName() === 'GuideSelfieScreen') leaveSelfieGuide(true)
  }, 1)
  const isDone = await act(identifyHolder)
  clearInterval(timer)
  // A question opened at the very end may not have met the timer, so those still open are added. A
  // name can then occur twice, which arrayContaining allows.
  return { isDone, uploads, questions: [...questions, ...openQuestions()], screen: currentRouteName() }
}

beforeEach(() => {
  hideToast()
  jest.spyOn(files, 'appendTo').mockResolvedValue()
  jest.spyOn(files, 'download').mockResolvedValue('blob:stored')
  renderScreen(ScreenEnum.Home, () => null)
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
})
afterEach(() => endSession('clear'))

/**
 * The field 'selfie' is what brings the face into a scan; 'selfieLink' is there in any case.
 */
const SELFIE = [...usual.ids, 'selfie']

test('what the card says is filled in; a new province empties the old district', async () => {
  expect(await scan()).toMatchObject({ isDone: true, uploads: ['front', 'back'] })
  expect(application.changes()).toMatchObject({
    nationalIdFrontLink: '/front',
    policyHolderFullName: 'An',
    policyHolderGender: 'F',
    permanentProvince: '79',
    permanentDistrict: null,
  })
})

// The uploads show how far a scan came. Age, gender and face are judged before anything is
// uploaded; another person is noticed after the front, because that check compares what its upload
// answers; a useless back side shows only after both.
test.each<[string, Partial<typeof usual>, object]>([
  ['too young', { age: 'Insured age-17 Years' }, { screen: 'RequiredAgeScreen', uploads: [] }],
  ['an age the product refuses', { age: '' }, { screen: 'RequiredAgeScreen', uploads: [] }],
  [
    'for men only',
    { requireGender: 'M' },
    { questions: expect.arrayContaining(['IdentityRefused']), uploads: [] },
  ],
  ['a back side that got lost', { back: undefined }, { uploads: ['front', 'back'] }],
  ['a back side without a usable link', { back: { s3Link: {} } }, { uploads: ['front', 'back'] }],
  [
    'another face',
    { ids: SELFIE, face: { result: { match: 'yes', 'to-be-reviewed': 'yes' } } },
    { questions: expect.arrayContaining(['PopupTheFaceNotMatch']), uploads: [] },
  ],
  [
    'the card of somebody else',
    { ids: SELFIE, profile: { ...known, name: 'Bình', customerModel: { nationalId: '1' } } },
    { screen: 'NidScreenNotMatch', uploads: ['front'] },
  ],
  ['a renewal for somebody else', { renews: 'Bình' }, { screen: 'NewNIDNotMatchOldNID', uploads: ['front'] }],
  [
    'a known card, for men only',
    { ids: SELFIE, profile: known, requireGender: 'M' },
    { questions: expect.arrayContaining(['IdentityRefused']), uploads: [] },
  ],
])('%s: nothing is filled in', async (_, changes, expected) => {
  expect(await scan(changes)).toMatchObject({ isDone: false, ...expected })
  // This holds even after pictures were uploaded, so filling in has to stay behind the last check.
  expect(application.changes()).toEqual({})
})

// The upload tells the birthday with 07:00, the profile as a bare day and the renewed policy with
// midnight. Comparing them without toDay would make three persons of one.
test('a renewed card of the same person is taken, whatever the time of day of the birthday', async () => {
  const profile = { ...known, customerModel: { nationalId: '1' } }
  expect(await scan({ ids: SELFIE, profile })).toMatchObject({ isDone: true })
  expect(await scan({ renews: 'AN' })).toMatchObject({ isDone: true })
})

test('whose card is on file only takes the selfie', async () => {
  expect(await scan({ ids: SELFIE, profile: known })).toMatchObject({ isDone: true, uploads: ['selfie'] })
  // The picture on file is downloaded first, hence 'blob:stored' and not a fresh photograph of the
  // card.
  expect(identityCheck.compareFaces).toHaveBeenCalledWith('blob:face', 'blob:stored')
  expect(Object.keys(application.changes())).toEqual(['selfieLink'])
})

// The cases follow the order in which checkGender falls back: product, form, profile, and 'M' only
// where the field is read-only. An empty string here means that the gender is left for the user to
// enter.
test.each([
  ['the rule of the product', { requireGender: 'F' }, 'F'],
  ['the form', { gender: 'F' }, 'F'],
  ['the profile', { profile: { ...usual.profile, gender: 'Female' } }, 'F'],
  ['nobody, to be entered', {}, ''],
  ['nobody, where nobody can', { isReadOnly: true }, 'M'],
])('a card without a gender: %s tells it', async (_, changes, expected) => {
  expect(await scan({ card: { dob: { value: '1992' } }, ...changes })).toMatchObject({ isDone: true })
  expect(application.get('policyHolderGender') ?? '').toBe(expected)
})

test('pictures of a scan share a number; the next scan has another', async () => {
  const sessions = jest.spyOn(identityCheck, 'beginSession')
  await scan()
  await scan()
  // One entry for each scan, though each takes two pictures: the session begins once, before the
  // front.
  expect(sessions.mock.calls.flat()).toEqual(['TAV-7-7-1', 'TAV-7-7-2'])
  expect(currentJourney().processId).toBe('7')
  expect(getToast()?.text1).toBeFalsy()
})
