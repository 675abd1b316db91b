/*
 * Checks what becomes of a session after a rest, by moving a fake clock and then noting a touch or
 * a return to the app. Each test starts signed in, with a profile loaded and a menu question open.
 * The outcome is read from the store as one word, so that the cases fit into a table.
 */
import { GeneralInformationService } from '@/backend'
import { answerRequests, tokenOf } from '@/backend/testing'
import { askUser, openQuestions } from '@/core/questions'
import { AuthenticationActions, AuthenticationSelectors, endSession } from '@/core/session'
import { RootStore } from '@/core/state'

import { noteLeaving, noteReturn, noteTouch, restartIdleClock } from './idle'

const MINUTES_15 = 900_000
const DAYS_30 = 2_592_000_000

async function signIn() {
  const tokens = { accessToken: tokenOf('1'), refreshToken: 'renew', isAuthenticated: true }
  RootStore.dispatch(AuthenticationActions.logInPhone(tokens))
  RootStore.dispatch(AuthenticationActions.updateShowEndSession(false))
  await GeneralInformationService.getUserData()
  // Not awaited, since it stays open until something answers it; the table test looks at whether
  // it is still there.
  void askUser('TakePictureMenuComponent')
}

/**
 * The order of the tests counts: without a token the session is forgotten whatever the flags say,
 * and a lock is looked for before the authentication.
 */
function session() {
  const state = RootStore.getState()
  if (!AuthenticationSelectors.tokenSelector(state)) return 'forgotten'
  if (AuthenticationSelectors.isShowEndSessionSelector(state)) return 'locked'
  return AuthenticationSelectors.isAuthenticatedSelector(state) ? 'open' : 'ended'
}

const answerProfile = (userProfile: object) =>
  answerRequests({ '/user/profile': { body: { data: { userProfile } } } })

beforeEach(async () => {
  jest.useFakeTimers()
  answerProfile({ name: 'Anh', mobileNumber: '+84912345678' })
  await signIn()
  // The time of the last touch outlives a test, so it is set anew here; otherwise the rest would
  // not be exactly what a test waits.
  restartIdleClock()
})
afterEach(() => jest.useRealTimers())

/**
 * Moves only the time that `Date.now()` tells and fires no timers.
 */
const wait = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds)

// The rows lie at each limit and one millisecond below it: 899,999 ms leaves the session open,
// 900,000 ms ends it.
test.each([
  [MINUTES_15 - 1, 'open', 'open'],
  [MINUTES_15, 'ended', 'locked'],
  [DAYS_30 - 1, 'ended', 'locked'],
  [DAYS_30, 'forgotten', 'forgotten'],
])('after %i ms the session is %s at a touch, %s at a return', async (idle, touched, returned) => {
  wait(idle)
  noteTouch()
  expect(session()).toBe(touched)

  // The touch may have ended the session, so the second half needs a new sign-in.
  await signIn()
  noteLeaving()
  wait(idle)
  noteReturn()
  expect(session()).toBe(returned)
  // Ending the session also answers the menu question, so it is left open only where the session
  // is.
  expect(openQuestions()).toEqual(returned === 'open' ? ['TakePictureMenuComponent'] : [])
})

test.each([
  ['could not be had', () => answerRequests({ '/user/profile': { status: 503 } })],
  ['lacks the number', () => answerProfile({ name: 'Anh', mobileNumber: null })],
])('a user whose profile %s is sent to the sign-in, not forgotten', async (_, answer) => {
  // The setup has already signed in somebody with a full profile, who has to go before the poorer
  // answer can count.
  endSession('clear')
  answer()
  await signIn()
  noteLeaving()
  wait(MINUTES_15)
  noteReturn()
  expect(session()).toBe('ended')
})

test('a touch after a long time in a page within the app asks for the mPIN over the same screen', () => {
  const page = document.body.appendChild(document.createElement('iframe'))
  // The focus in the frame makes the touch count as use of an inner page, which gives a lock where
  // the same rest would otherwise give `ended`.
  page.focus()
  wait(MINUTES_15)
  noteTouch()
  page.remove()
  expect(session()).toBe('locked')
})

test('every touch counts, and so does a return', () => {
  // Four rests of a millisecond under 15 minutes make nearly an hour, yet none reaches the limit
  // because each note restarts the clock. The return has no leaving before it and does nothing
  // more than that.
  for (const note of [noteTouch, noteTouch, noteReturn, noteTouch]) {
    wait(MINUTES_15 - 1)
    note()
  }
  expect(session()).toBe('open')
})
