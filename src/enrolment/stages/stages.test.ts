/*
 * Runs the steps and checks of the stages against the one application that they all share, with
 * the backend's answers made up. A test holds a journey, calls a step or answers a field, and then
 * looks at what came of it: the route, the open questions, the changes or the requests sent. As
 * the application outlives a test, each one holds its own fields before it checks anything.
 */
import { act } from '@testing-library/react'

import { answerRequests, tokenOf } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { addDays, today } from '@/core/day'
import { currentRouteName, ScreenEnum } from '@/core/navigation'
import { answerQuestion, openQuestions } from '@/core/questions'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { steps } from '@/core/steps'

import '../fields'
import { restoreBirthday } from '../changes/undo'
import { RegisterFlowService } from '../journey/service'
import { application, currentJourney, keepJourney } from '../journey/state'
import type { JourneyField } from '../journey/types'
import { fieldsOf, journeyOf, publish } from '../testing'
import { isHealthTold, isHealthy } from './health/verdict'
import { isForChild, settleAge } from './person/age'
import { isTripAhead } from '../trip/changeTrip'
import { mayCheckOut } from './review/checkOut'

beforeEach(() => {
  // Gives the navigation a route to start from. A test that still finds PolicyHolder afterwards
  // knows that no step has moved the user.
  renderScreen(ScreenEnum.PolicyHolder, () => null)
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
})
afterEach(() => {
  // Takes back the spy on discardProposal, which would otherwise stay in place for later tests.
  jest.restoreAllMocks()
  endSession('clear')
})

/**
 * The given fields come last and so replace those that journeyOf brings along.
 */
const hold = (fields: JourneyField[], more: object = {}) =>
  act(() => keepJourney({ ...journeyOf('P', more), fields }))

describe('health', () => {
  const question = (id: string, value: unknown, required = true): JourneyField => ({
    id,
    value,
    required,
    params: { expectedAnswer: 'N' },
  })
  // Opens the first group. Without special settings only the questions in that group are judged.
  const headline = { id: 'healthQuestionSection', type: 'headline', params: {} }

  // The two verdicts are independent. A required question without a value keeps the stage from
  // being told, yet nothing speaks against the user, so isWell stays true.
  test.each<[string, JourneyField[], { isTold: boolean; isWell: boolean }]>([
    ['as expected', [question('a', 'N')], { isTold: true, isWell: true }],
    ['one against it', [question('a', 'N'), question('b', 'Y')], { isTold: true, isWell: false }],
    ['one without a value', [question('a', 'N'), question('b', undefined)], { isTold: false, isWell: true }],
    [
      'an optional one left open',
      [question('a', 'N'), question('b', '', false)],
      { isTold: true, isWell: true },
    ],
  ])('%s', async (_, questions, expected) => {
    hold([headline, ...questions], { applicationStage: 'UNDERWRITING', currentStage: 'Health' })
    expect(isHealthTold(currentJourney(), application)).toBe(expected.isTold)
    expect(await act(async () => isHealthy(currentJourney()))).toBe(expected.isWell)
    expect(currentRouteName()).toBe(expected.isWell ? 'PolicyHolder' : 'IneligibleUnderwriting')
  })

  test('where the answers are final, those that don’t fit end the application', async () => {
    // Makes 'Health' a final stage, so the same unfitting answer now discards the application
    // instead of only opening the page.
    publish({ stageUnderwritingNotAllowBack: ['Health'] })
    const requests = answerRequests({ cancel: { body: { data: { success: true } } } })
    hold([headline, question('a', 'Y')], { currentStage: 'Health' })
    await act(async () => isHealthy(currentJourney()))
    // The list has to match in length as well: one request, the cancellation, and no other.
    expect(requests.map(({ body }) => body)).toMatchObject([{ processId: '1' }])
  })

  test('some products look at every question, wherever it stands', async () => {
    publish({ listProductCheckRequireFieldUnderwriting: ['P'] })
    const other = { id: 'bloodPressureSection', type: 'headline', params: {} }
    // The 'Y' stands under the second headline. Judged by the first group alone, this would pass,
    // so false shows that the questions were found by their ids.
    hold([headline, question('questionnaire1', 'N'), other, question('questionnaire2', 'Y')])
    expect(await act(async () => isHealthy(currentJourney()))).toBe(false)
  })
})

test('whoever takes a consent back checks out no more; one that was never asked for holds nobody back', () => {
  // The consent with null was neither answered nor came with an answer, which is why the first
  // check is open.
  hold(fieldsOf({ isAgreeTNC: 'Y', isHospitalList: null, consultButton: null }))
  const isOpen = () => mayCheckOut(currentJourney(), application)
  expect(isOpen()).toBe(true)
  // Now it is among the changes, so an empty consent counts as refused.
  application.answer('isAgreeTNC', false)
  expect(isOpen()).toBe(false)
  // Agreed to again, so that the held button is the only thing left that can close the checkout.
  application.answer('isAgreeTNC', true)
  application.hold('consultButton', true)
  expect(isOpen()).toBe(false)
})

// Departing today still counts as ahead, and so does having no date; yesterday doesn't.
test.each([
  ['', 'IDENTITY', true],
  [today(), 'REVIEW', true],
  [addDays(today(), -1), 'IDENTITY', false],
  [addDays(today(), -1), 'REVIEW', false],
])('a trip that departs on "%s" is gone on with from the stage %s: %s', async (day, stage, isAhead) => {
  const goBack = { data: { ...journeyOf('P'), applicationStage: 'IDENTITY', fields: [{ id: 'name' }] } }
  const requests = answerRequests({ 'move-stage': { body: goBack } })
  // An empty day stays empty instead of turning into a time without a date.
  hold(fieldsOf({ travelDepartureDate: day && `${day}T07:00:00` }), { applicationStage: stage })
  expect(await act(async () => isTripAhead(currentJourney()))).toBe(isAhead)
  expect(openQuestions()).toEqual(isAhead ? [] : ['EditTripsInformationModalComponent'])
  // From REVIEW the application has to be moved back to IDENTITY, where the trip can be changed.
  // Whoever is there already needs no request.
  expect(requests).toHaveLength(!isAhead && stage === 'REVIEW' ? 1 : 0)
  // Closes the question, so that it isn't still open when the next case counts them.
  answerQuestion('EditTripsInformationModalComponent', undefined)
})

describe('the age of the insured person', () => {
  // Relation '1' carries no rule; '2' and '4' are judged by age, but for '4', one's own child, no
  // birthday is asked.
  const options = ['1', '2', '4'].map((id) => ({
    id,
    name: '{}',
    validation: id === '1' ? null : 'checkIsUnderEighteenEligible',
  }))
  // 'came' is neither 'true' nor 'false', so it shows whether anything has overwritten the field.
  const ids = { isRenderInsuredSection: 'came', insuredDateOfBirth: null }

  /** Chooses somebody and tells their birthday, or doesn't. */
  async function choose(relation: string, birthday: string | undefined, message: string) {
    // Sending the stage fails on purpose: the tests look only at whether it was sent.
    const requests = answerRequests({
      triggerRuleEvent: { body: { code: '0', validationmessage: message } },
      'submit-field': { status: 500 },
    })
    hold([{ id: 'policyHolderRelation', value: null, options }, ...fieldsOf(ids)])
    application.answer('policyHolderRelation', relation)
    // Not awaited yet: it can't end before the question is answered, and the relation is held only
    // until then. Both are therefore read in between.
    const settled = act(() => settleAge(relation))
    const wasAsked = openQuestions().includes('ValidationInsuredAgeBottomSheet')
    const isHeld = application.state('policyHolderRelation').isHeld
    answerQuestion('ValidationInsuredAgeBottomSheet', birthday)
    await settled
    return {
      wasAsked,
      isHeld,
      relation: application.get('policyHolderRelation'),
      section: application.get('isRenderInsuredSection'),
      isForChild: isForChild(application),
      isSent: requests.some(({ url }) => url.includes('submit-field')),
    }
  }
  const asked = { wasAsked: true, isHeld: true, isForChild: false, isSent: false }

  // At 18 years the section is 'false' and the stage is sent; at 17 it is 'true' and the user
  // stays to read the notice. An age in days makes a child as well. Without an age the relation is
  // emptied, but the section keeps the 'true' that the choice had set.
  test.each([
    [
      'an adult goes on at once',
      '2',
      'Age-18 Years',
      { ...asked, relation: '2', section: 'false', isSent: true },
    ],
    [
      'a child has a policy holder',
      '2',
      'Age-17 Years',
      { ...asked, relation: '2', section: 'true', isForChild: true },
    ],
    ['a baby, too', '2', 'Age-40 Days', { ...asked, relation: '2', section: 'true', isForChild: true }],
    ['an answer without an age takes the choice back', '2', '', { ...asked, relation: '', section: 'true' }],
    [
      'of one’s own child the backend has told',
      '4',
      '',
      { ...asked, wasAsked: false, isHeld: false, relation: '4', section: 'came' },
    ],
  ])('%s', async (_, relation, message, expected) => {
    expect(await choose(relation, '2010-05-01', message)).toEqual(expected)
  })

  test('whoever tells no birthday chooses again', async () => {
    // The backend would report 30 years, an adult. Nothing is sent all the same, because without a
    // birthday it is never asked.
    expect(await choose('2', undefined, 'Age-30 Years')).toMatchObject({ relation: '', isSent: false })
  })
})

test('refusing a new price gives the person whose birthday made it the former one', () => {
  const told = journeyOf('P', { newDateOfBirth: '1990-03-08', oldDateOfBirth: '1994-03-08' })
  // Of the two birthdays only the second member's equals the new date, whatever time follows it.
  // The holder's has to stay untouched.
  hold(
    fieldsOf({
      policyHolderDateOfBirth: '1960-01-01T07:00:00',
      insuredMemberDob_2: '1990-03-08T07:00:00',
      policyHolderRelation_2: '2',
    }),
  )
  restoreBirthday(told)
  // Compares all changes, so a second field put back by mistake would fail here, too.
  expect(application.changes()).toEqual({ insuredMemberDob_2: '1994-03-08' })
})

/**
 * Taken off the service, so they are called without it as their `this`.
 */
const { journeyStart, submitFormField } = RegisterFlowService
// The last column lists the applications to be cancelled. A start without an id in the error
// cancels none, one with '9' cancels '9', and a sent stage falls back on the application held,
// '1'.
test.each([
  ['a start', () => journeyStart({ planId: 'A_1', productId: 'A' }), undefined, []],
  ['a start that names an application', () => journeyStart({ planId: 'A_1', productId: 'A' }), '9', ['9']],
  ['the stage that was sent', submitFormField, undefined, ['1']],
])(
  'after an age was refused by %s, only that application is cancelled',
  async (_, send, processId, ended) => {
    // Stands in for the real step, so that its calls can be counted and no cancellation is sent.
    const discard = jest.spyOn(steps, 'discardProposal').mockResolvedValue({})
    const errors = [{ reason: 'AGE_NOT_ALLOW_ERROR(409013)', data: { processId } }]
    answerRequests({ '/journey/': { status: 409, body: { error: { code: 409, errors } } } })
    hold([])
    await act(send)
    // Only the first argument of each call is compared, the id of the application.
    expect(discard.mock.calls.map(([id]) => id)).toEqual(ended)
    expect(currentRouteName()).toBe('OutOfRangeAgeScreen')
  },
)
