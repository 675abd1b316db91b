/*
 * Types and presses on the search screen while the test decides when, and in which order, searches
 * are answered. Answers are held by keyword, so an older search can be answered after a newer one.
 * Session, toast, language and the proposed words are shared beyond a single screen and are set
 * again before each test.
 */
import { act, fireEvent, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf, type Reply } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { appLangs } from '@/core/constants'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'

import { readSearchState } from '../state'
import SearchScreen from './SearchScreen'

const plan = (planId: string, productNameEn: string) => ({
  planId,
  productId: 'A',
  subCategoryId: '2',
  planGroup: planId,
  productNameEn,
  premium: 1,
})

/** Plays a backend that answers each search only when it is told to. */
function holdAnswers() {
  // One entry for each keyword; a second search for the same word would take the place of the
  // first.
  const waiting: Record<string, (plans: object[]) => void> = {}
  const requests = answerRequests({
    'search?query=': ({ url }) =>
      new Promise((resolve) => {
        // The request may have a relative address, which URL can’t parse without a base. The base
        // itself plays no part in the result.
        const keyword = new URL(url, 'http://localhost').searchParams.get('query') ?? ''
        waiting[keyword] = (data) => resolve({ body: { data } })
      }),
    'search-history': { body: { data: { keywords: ['old', 'new'] } } },
  })
  const answer = (keyword: string, ...plans: object[]) => {
    // Does nothing if no search for that exact keyword was sent, so a wrong word shows up in the
    // expectations that follow. Settling lets the screen render the plans.
    waiting[keyword]?.(plans)
    return settle()
  }
  return { requests, answer }
}

const box = () => screen.getByRole<HTMLInputElement>('textbox')
const type = (value: string) => act(async () => void fireEvent.change(box(), { target: { value } }))
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.click(screen.getByRole('button', { name })))
// Ends the session first, so that no test starts as a signed-in user. The words come as JSON text
// by language, hence the English one is chosen here.
beforeEach(() => {
  endSession('clear')
  hideToast()
  OfflineSettingService.changeLang(appLangs[0])
  OfflineSettingService.setRemoteConfig({
    hotKeywordsJson: { _value: JSON.stringify({ en: ['travel'] }) },
    suggestionKeywordsJson: { _value: JSON.stringify({ en: ['Health', 'health & care'] }) },
  })
})

test('a word from the home screen waits in the box until it is searched for', async () => {
  const { requests, answer } = holdAnswers()
  // The leading space shows that the word is put into the box as it came; trimming is left to the
  // moment of searching.
  renderScreen('SearchScreen', SearchScreen, { keyWord: ' hea' })
  await settle()
  expect(box().value).toBe(' hea')
  expect(requests).toEqual([])
  await type('hea')
  // Pressing a suggestion searches at once and puts the whole suggestion into the box, in place of
  // the three letters typed.
  await press('health & care')
  expect(box().value).toBe('health & care')
  await answer('health & care', plan('1', 'Every Stage'), plan('2', 'Hope'))
  expect(document.body.textContent).toContain('2 Search Results for ‘health & care’')
  expect(screen.getByText('Every Stage')).toBeTruthy()
})

test('an answer that comes late shows nothing over what is typed since, or searched for', async () => {
  const { answer } = holdAnswers()
  renderScreen('SearchScreen', SearchScreen)
  await press('travel')
  // Typing drops the search for ‘travel’, which is still waiting. Its plan must not appear while
  // the user is typing another word.
  await type('heal')
  await answer('travel', plan('1', 'Travel Easy'))
  expect(screen.queryByText('Travel Easy')).toBeNull()
  await press(/‘heal’/)
  await type('hope')
  await press(/‘hope’/)
  // The newer search is answered first. The answer for ‘heal’ comes last and must replace neither
  // the plans nor the keyword that was stored.
  await answer('hope', plan('2', 'Hope'))
  await answer('heal', plan('3', 'Health Care'))
  expect(screen.getByText('Hope')).toBeTruthy()
  expect(readSearchState().keyword).toBe('hope')
})

test('what finds nothing, and what fails, can be searched for again', async () => {
  const { answer } = holdAnswers()
  renderScreen('SearchScreen', SearchScreen)
  await press('travel')
  await answer('travel')
  expect(screen.getByText('No Results')).toBeTruthy()
  await type('tra')
  // From here on every request fails. The search ends with a toast, and the button for the same
  // word is there again.
  answerRequests({ '': { status: 404 } })
  await press(/‘tra’/)
  await settle()
  expect(screen.getByRole('button', { name: /‘tra’/ })).toBeTruthy()
  expect(getToast()).toBeDefined()
})

test('a search that fails once its screen was left says nothing', async () => {
  let fail = () => {}
  const late = new Promise<Reply>((resolve) => {
    fail = () => resolve({ status: 404 })
  })
  // All requests share one promise, so nothing fails before the test says so.
  answerRequests({ '': () => late })
  const { unmount } = renderScreen('SearchScreen', SearchScreen)
  await press('travel')
  // The screen has to go before the failure comes; the other way round, a toast would be right.
  unmount()
  fail()
  await settle()
  expect(getToast()).toBeUndefined()
})

test('only a user is asked for earlier words', async () => {
  const { requests } = holdAnswers()
  // Without a session, opening the screen sends nothing, not even for the search history.
  renderScreen('SearchScreen', SearchScreen).unmount()
  expect(requests).toEqual([])
  // The tokens are held before the state says that the user is signed in, as that state may lead
  // to requests that need them.
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  renderScreen('SearchScreen', SearchScreen)
  await settle()
  expect(screen.getByRole('button', { name: 'new' })).toBeTruthy()
})
