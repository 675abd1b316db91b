/*
 * Presses the wishlist heart against a played backend and checks three things: the requests sent,
 * the toast and whether the heart is pressed. The backend keeps its own list and answers each
 * successful change with the whole of it. Signing in and loading the list must come before the
 * heart is shown, except for the guest.
 */
import { fireEvent, screen } from '@testing-library/react'

import { answerRequests, tokenOf, type SentRequest } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { settle } from '@/components/testing/screens'
import { AuthenticationActions, endSession, holdTokens } from '@/core/session'
import { openQuestions } from '@/core/questions'
import { RootStore } from '@/core/state'
import { getToast, hideToast } from '@/core/toast'
import { I18n } from '@/i18n'

import { PlanService } from './service'
import type { PlanKey } from './types'
import { WishHeart } from './WishHeart'

const gold = { planId: '1', productId: 'A' }
/**
 * From two plans on, these include plan id "1" of product B, which shares its plan id with `gold`
 * but must not count as the same wish.
 */
const others = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ planId: `${index}`, productId: 'B' }))

/** Plays the backend, and notes in what order it was asked to change something. */
function holdWishes(wishList: PlanKey[], status?: number) {
  const changes: string[] = []
  answerRequests({
    'wish-list': ({ method, body }: SentRequest) => {
      if (method === 'GET') return { body: { data: { wishList } } }
      // Noted before the status is looked at, so refused changes are listed too. Loading the list
      // succeeds whatever the status.
      changes.push(method)
      if (status) return { status, body: { error: { code: status } } }
      const { planId, productId } = body as PlanKey
      // Taking the plan out first keeps a repeated POST from listing it twice.
      const rest = wishList.filter((wish) => wish.planId !== planId || wish.productId !== productId)
      wishList = method === 'POST' ? [...rest, { planId, productId }] : rest
      return { body: { data: { wishList } } }
    },
  })
  return changes
}

const heart = () => screen.getByRole('button')
const isActive = () => heart().getAttribute('aria-pressed') === 'true'

async function showHeart() {
  holdTokens({ accessToken: tokenOf('7'), refreshToken: 'renewal' })
  RootStore.dispatch(AuthenticationActions.updateIsAuthenticated({ isAuthenticated: true }))
  await PlanService.getWishlist()
  renderInApp(<WishHeart plan={gold} />)
}

beforeEach(() => {
  I18n.setLanguage('en')
  hideToast()
})
// Ends the session so that the guest test doesn't start signed in.
afterEach(() => endSession('clear'))

test.each<[string, PlanKey[], number | undefined, string[], string | undefined, boolean]>([
  ['adds the plan', [], undefined, ['POST'], 'Added to Wishlist', true],
  ['takes it off', [gold], undefined, ['DELETE'], 'Policy removed from Wishlist', false],
  ['tells of nothing that was not done', [], 503, ['POST'], undefined, false],
  ['leaves what could not be taken off', [gold], 503, ['DELETE'], undefined, true],
  ['adds no twenty-first', others(20), undefined, [], 'Exceed the allowed amount, max 20', false],
  [
    'still takes one of twenty off',
    [gold, ...others(19)],
    undefined,
    ['DELETE'],
    'Policy removed from Wishlist',
    false,
  ],
])('a press %s', async (_, wishes, status, expected, toast, isActiveAfterwards) => {
  const changes = holdWishes(wishes, status)
  await showHeart()
  fireEvent.click(heart())
  // The second press comes while the first is still under way and must not send anything, hence
  // one change at most in each case.
  fireEvent.click(heart())
  await settle()
  expect(changes).toEqual(expected)
  expect(getToast()?.text1).toBe(toast)
  expect(isActive()).toBe(isActiveAfterwards)
})

test('a plan that was taken off can be had back, but not before it has gone', async () => {
  const changes = holdWishes([gold])
  await showHeart()
  fireEvent.click(heart())
  // The toast with its undo waits for the backend's answer; undoing then sends a POST after the
  // DELETE.
  expect(getToast()).toBeUndefined()
  await settle()
  getToast()?.props?.onUndoCallback?.()
  await settle()
  expect(changes).toEqual(['DELETE', 'POST'])
  expect(isActive()).toBe(true)
})

test('a guest is asked to sign in', () => {
  const changes = holdWishes([])
  // Rendered without `showHeart`, so nobody is signed in and the press opens the question instead
  // of sending a change.
  renderInApp(<WishHeart plan={gold} />)
  fireEvent.click(heart())
  expect(openQuestions()).toEqual(['WarningGuest'])
  expect(changes).toEqual([])
})
