/*
 * Checks where an answer about an application leads: first which screen belongs to a stage, then
 * what a change of sum, premium or trip makes of it. The same journey can lead elsewhere depending
 * on the step it came from, so most cases pair a few changes with that step. "submit" and "move"
 * are answered steps, the plan detail is a place of choice, and an empty string stands for
 * resuming from anywhere else.
 */
import { JourneyStartFromEnum } from '@/core/steps'

import { nextStep } from './nextStep'
import { stageScreen } from './stageScreen'
import type { JourneyInfo } from './types'

/**
 * The base has no new sum, premium or notices, so whatever differs from the plain identity screen
 * comes from the changes of the case.
 */
const journey = (changes: Partial<JourneyInfo> = {}): JourneyInfo => ({
  processId: '1',
  applicationStage: 'IDENTITY',
  currentStage: 'HCA_IdentityVerification',
  ...changes,
})

// The stage alone doesn't settle the screen: within IDENTITY or REVIEW the current stage picks it,
// and an unknown or absent one falls back to the general screen of that stage. An application
// stage that isn't known opens nothing.
test.each([
  ['REGISTRATION', 'HCA_PolicyHolder', 'PolicyHolder'],
  ['IDENTITY', 'TER_BeneficiaryInformation', 'BeneficiaryInformationScreen'],
  ['IDENTITY', 'TER_BeneficiaryCompensation', 'BeneficiaryCompensationScreen'],
  ['IDENTITY', 'SEP_GROUP_IdentityBusinessPremisesInformation', 'IdentityBusinessPremisesInformation'],
  ['IDENTITY', 'CSP_OPES_PropertyInformation', 'PropertyInformationScreen'],
  ['IDENTITY', 'CSP_PropertyInformation', 'IdentityVerification'],
  ['IDENTITY', undefined, 'IdentityVerification'],
  ['VERIFY', 'XE_PD_Verify', 'VerifyScreenComponent'],
  ['UNDERWRITING', 'HHE_coveredlocation', 'CoveredLocationsScreen'],
  ['UNDERWRITING', 'HCA_HealthDeclaration', 'Underwriting'],
  ['REVIEW', 'TER_Esign', 'ESignConfirmationScreen'],
  ['REVIEW', 'HCA_Review', 'ReviewRegisterFlow'],
  ['PAYMENT', 'HCA_Payment', 'PaymentMethod'],
  ['PAYMENT_WAITING', 'HCA_PaymentWaiting', 'PaymentMethod'],
  ['COMPLETED', '', 'Main'],
  ['EXPIRED', '', 'Main'],
  ['cash', '', 'CashMethod'],
  ['HealthDeclaration', '', undefined],
])('the stage %s of "%s" opens %s', (applicationStage, currentStage, screen) => {
  expect(stageScreen({ applicationStage, currentStage })?.name).toBe(screen)
})

test('a list of notices comes before the stages after the identity, also an empty one', () => {
  // The empty list matters: it is still a list, so it must not be taken for no notices at all.
  const notices = { currentStage: 'TER_Esign', popUpScreen: [] }
  expect(stageScreen({ applicationStage: 'REVIEW', ...notices })).toEqual({
    name: 'VerifiedIdentityInsuredPersonSuccess',
    params: { nextPopupScreen: [] },
  })
  expect(stageScreen({ applicationStage: 'IDENTITY', ...notices })?.name).toBe('IdentityVerification')
})

const fromPlan = JourneyStartFromEnum.JourneyStartFromPlanDetail
/**
 * Null and undefined differ here. Null is a verdict that is awaited, which hides starting over;
 * undefined is no verdict, which leaves it on offer.
 */
const appraised = (appraisalStatus: unknown): Partial<JourneyInfo> => ({
  carrierProductId: 'XE_PD',
  fields: [{ id: 'verifyPropertyProgress', params: { appraisalStatus } }],
})
const stage = { name: 'IdentityVerification' } as const

// The order of the checks decides where several changes meet. In progress wins over held already,
// and a new sum sends to its own screen only on resuming; after "submit" with sum 5 and premium 7
// it just opens the stage. For the shop, 3 people against 2 make the premium worth telling above
// it. A premium of "0" counts as none.
test.each<[string, string, Partial<JourneyInfo>, ReturnType<typeof nextStep>]>([
  ['a fresh start', fromPlan, {}, { opens: stage }],
  [
    'one in progress that could also be bought again',
    fromPlan,
    { isInprogressApp: true, allowToBuyMore: true },
    { asksToResume: { isNotShowStartOver: false } },
  ],
  [
    'car photos that wait for the insurer',
    fromPlan,
    { isInprogressApp: true, ...appraised(null) },
    { asksToResume: { isNotShowStartOver: true } },
  ],
  [
    'car photos without a verdict to come',
    fromPlan,
    { isInprogressApp: true, ...appraised(undefined) },
    { asksToResume: { isNotShowStartOver: false } },
  ],
  ['a product held already', fromPlan, { allowToBuyMore: true }, { tells: { isAlreadyBought: true } }],
  [
    'car damage held already',
    fromPlan,
    { allowToBuyMore: true, carrierProductId: 'XE_PD' },
    { opens: stage },
  ],
  ['a new sum at the start', fromPlan, { newSumInsured: 5 }, { opens: stage }],
  ['a new sum on resuming', '', { newSumInsured: '5' }, { opens: { name: 'ChangeSumAssuredScreen' } }],
  ['a new sum of a car', '', { newSumInsured: 5, carrierProductId: 'XE_PD' }, { opens: stage }],
  ['approved car photos', '', appraised('APPROVED'), { adds: { name: 'PropertyInformationIsVerified' } }],
  ['in progress on resuming', '', { isInprogressApp: true }, { opens: stage }],
  ['a new sum on the way', 'submit', { newSumInsured: 5, newPremium: 7 }, { opens: stage }],
  ['a premium of "0"', 'submit', { newPremium: '0' }, { opens: stage }],
  ['a new premium', 'submit', { newPremium: 7 }, { opens: { name: 'ChangedPremiumScreen' } }],
  ['a new premium of a car', 'submit', { newPremium: 7, carrierProductId: 'XE_PD' }, { opens: stage }],
  [
    'a new premium for an age',
    'submit',
    { newPremium: '7', newDateOfBirth: '1990-01-01' },
    { opens: stage, tells: { hasNewPremium: true } },
  ],
  [
    'a new premium for another trip',
    'submit',
    { newPremium: '7', newArrivalDate: '2027-03-09', carrierProductId: 'travel-easy' },
    { opens: stage, tells: { hasNewPremium: true } },
  ],
  [
    'other employees of a shop',
    'submit',
    { newPremium: 7, newSumInsured: 5, carrierProductId: 'SEP', newNumberOfPeople: 3, oldNumberOfPeople: 2 },
    { opens: stage, tells: { hasNewPremium: true } },
  ],
  ['a changed trip', 'move', { newPremium: 7, travelInfoChanged: true }, { opens: stage }],
  ['a premium changed by moving', 'move', { newPremium: 7 }, { opens: { name: 'ChangedPremiumScreen' } }],
])('%s', (_, from, changes, expected) => {
  expect(nextStep(journey(changes), from)).toEqual(expected)
})

// Without the last argument the same journey would open the screen of the changed premium, as in
// the table above.
test('some products tell a new premium above the next stage', () => {
  const told = { opens: stage, tells: { hasNewPremium: true } }
  expect(nextStep(journey({ newPremium: 7 }), 'submit', true)).toEqual(told)
})

test('notices count after sending a stage only, and a free premium is told at the payment', () => {
  const review = journey({ applicationStage: 'REVIEW', currentStage: '', popUpScreen: ['a'] })
  expect(nextStep(review, 'submit').opens?.name).toBe('VerifiedIdentityInsuredPersonSuccess')
  // Every step but "submit" drops the notices before the stage is looked up, so the same journey
  // opens the review itself.
  expect(nextStep(review, 'move').opens?.name).toBe('ReviewRegisterFlow')
  const free = journey({ applicationStage: 'PAYMENT', isFreePremium: true })
  expect(nextStep(free, 'submit').tells).toEqual({ isFree: true })
  // Only the path after "submit" adds the free premium, and with no new premium either there is
  // nothing to tell.
  expect(nextStep(free, 'move').tells).toBeUndefined()
})
