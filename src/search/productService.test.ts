/*
 * Checks SearchProductService against prepared answers: answerRequests sets what the backend
 * replies, and the outcome is read from the store through the selectors. Guests and signed-in
 * users are tested apart, because their keywords are kept in different places.
 */
import { waitFor } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests, tokenOf } from '@/backend/testing'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { RootStore, type RootState } from '@/core/state'

import { SearchProductService } from './productService'
import { RecentSearchSelector, SearchResultsSelectors, UserRecentSearchSelector } from './state'

const read = <Value>(selector: (state: RootState) => Value) => selector(RootStore.getState())
const found = () => read(SearchResultsSelectors.searchResultsSelector).map(({ planId }) => planId)
const { searchProduct, deleteSearch } = SearchProductService

// The store is shared by the tests, so each starts from an ended session. The last test relies on
// this: it expects no guest keywords although the one before leaves three.
beforeEach(() => {
  answerRequests({})
  endSession('clear')
})

const plan = (planId: string, premium: number, productId = 'A') => ({ planId, productId, premium })

test('finds plans, the dearest first and without hidden products', async () => {
  // Plan 4 is the dearest, but its product B is excluded, so plan 2 leads.
  OfflineSettingService.setRemoteConfig({ excludeProductsForBrowse: { _value: '[{"productId":"B"}]' } })
  const data = [plan('1', 100), plan('2', 300), plan('3', 200), plan('4', 400, 'B')]
  answerRequests({ 'search?query=R%26D': { body: { data } } })
  await searchProduct('R&D')
  expect(found()).toEqual(['2', '3', '1'])
  // A failing status, data that is no list, and a list with an unreadable plan all reject before
  // anything is saved.
  for (const fault of [{ status: 503 }, { body: { data: {} } }, { body: { data: [{}] } }]) {
    answerRequests({ search: fault })
    await expect(searchProduct('other')).rejects.toBeDefined()
  }
  expect(found()).toEqual(['2', '3', '1'])
})

test("keeps a guest's last four keywords, each once", async () => {
  answerRequests({ search: { body: { data: [] } } })
  // After 'abcde' the list is e, d, c, b, with a pushed out; the second c moves to the front
  // instead of being added again.
  for (const keyword of 'abcdec') await searchProduct(keyword)
  expect(read(RecentSearchSelector.recentSearchSelector)).toEqual(['c', 'e', 'd', 'b'])
  await deleteSearch('e')
  expect(read(RecentSearchSelector.recentSearchSelector)).toEqual(['c', 'd', 'b'])
})

test("leaves a user's keywords to the backend", async () => {
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  answerRequests({
    'search-history': { body: { data: { keywords: ['old', 'new'] } } },
    search: { body: { data: [] } },
  })
  await searchProduct('new')
  // The search starts the history read without awaiting it, hence waitFor. The backend puts the
  // latest last, and the list is reversed for display.
  await waitFor(() => expect(read(UserRecentSearchSelector.userRecentSearchSelector)).toEqual(['new', 'old']))
  expect(read(RecentSearchSelector.recentSearchSelector)).toEqual([])
  // Deleting doesn't touch the user's list directly: an answer with data starts another history
  // read, so the shorter history has to be prepared as well.
  answerRequests({
    'search-history': { body: { data: { keywords: ['new'] } } },
    'search?keyword=old': { body: { data: true } },
  })
  await deleteSearch('old')
  await waitFor(() => expect(read(UserRecentSearchSelector.userRecentSearchSelector)).toEqual(['new']))
  answerRequests({})
  endSession('clear')
  expect(read(UserRecentSearchSelector.userRecentSearchSelector)).toEqual([])
})
