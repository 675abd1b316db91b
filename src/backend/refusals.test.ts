/*
 * Sends requests to canned replies and checks what the user gets to see of a failure. Each reply
 * passes through `http` and `answerOf` before `showRefusal` or `reactToFailure` decides on a
 * toast. The store and the toast are shared by the cases, so what one leaves behind reaches the
 * next unless it is reset.
 */
import { AuthenticationActions } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'

import { http } from './http'
import { answerOf, type Answer } from './http/answer'
import { reactToFailure, showRefusal } from './refusals'
import { OfflineSettingSelector } from './settings'
import { answerRequests, tokenOf, type Reply } from './testing'

const signIn = (user: string) =>
  void RootStore.dispatch(
    AuthenticationActions.logInPhone({ accessToken: tokenOf(user), refreshToken: 'renew' }),
  )

// The expected texts are English, and a toast left by an earlier case would pass for a new one.
beforeEach(() => {
  I18n.setLanguage('en')
  hideToast()
})

test.each([
  ['a refusal', { status: 400, body: { error: { code: 400 } } }, 'Bad Request'],
  ["a proxy's page", { status: 503, body: '<html>' }, 'Bad Gateway'],
  ['an empty refusal', { status: 503, body: '' }, 'Bad Gateway'],
  ...['', '<html>', {}, { data: null }, { data: 'sent' }].map((body) => [
    `a success that holds ${JSON.stringify(body)}`,
    { body },
    'We’re sorry, but something went wrong. Please try again.',
  ]),
  ['no answer', undefined, 'We’re sorry, but something went wrong. Please try again.'],
] as [string, Reply | undefined, string][])('the user hears of %s', async (_, reply, text) => {
  answerRequests(reply ? { '': reply } : {})
  showRefusal(answerOf(await http.guest.get<Answer>('/a')))
  expect(getToast()?.text1).toBe(text)
})

test('a fault that a dialog tells of is told once, whatever its reason', async () => {
  const error = { code: 500, errors: [{ reason: 'SEND_EMAIL_ERROR(500033)' }] }
  answerRequests({ '': { status: 500, body: { error } } })
  const fault = answerOf(await http.guest.get<Answer>('/a'))
  // The call itself has raised the dialog, before anything below deals with the fault.
  expect(OfflineSettingSelector.isShowSomethingWrong(RootStore.getState())).toBe(true)
  showRefusal(fault)
  // Both ways of reporting stop at `isTold`, so the reason in the body isn't looked up either.
  reactToFailure(fault)
  expect(getToast()).toBeUndefined()

  // There the dialog couldn't be seen.
  RootStore.dispatch(AuthenticationActions.updateShowEndSession(true))
  showRefusal(answerOf(await http.guest.get<Answer>('/a')))
  expect(getToast()).toBeDefined()
})

test('a call that needs no data is content with an empty answer, but not with a page', async () => {
  answerRequests({ '/empty': { body: '' }, '/page': { body: '<html>' } })
  expect(answerOf(await http.guest.get<Answer>('/empty'), { isBare: true })).toEqual({})
  // `isBare` excuses missing data, not a body that can't be read.
  expect(answerOf(await http.guest.get<Answer>('/page'), { isBare: true }).error).toBeTruthy()
})

test('who has nothing may get null in place of a list', async () => {
  answerRequests({ '': { body: { data: { claims: null, name: null } } } })
  // `like` names the members that must be lists: `claims` turns from null into [], while `name`
  // isn't in it and stays null.
  const answer = answerOf(await http.guest.get<Answer>('/a'), { like: { claims: [] } })
  expect(answer).toEqual({ data: { claims: [], name: null } })
})

test('nobody hears of what somebody else asked for', async () => {
  signIn('7')
  answerRequests({ '': { status: 400 } })
  // Not awaited yet, so that the user changes between the request and the reading of its answer.
  const late = http.user.get<Answer>('/a')
  signIn('8')
  showRefusal(answerOf(await late))
  expect(getToast()).toBeUndefined()
})
