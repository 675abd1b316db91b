/*
 * Runs the quote hook against requests that stay open until the test answers them, so answers can
 * arrive late, out of order or as failures. The number of members tells the requests apart and
 * sets the price: 4 members cost 400.
 */
import { act, renderHook, waitFor } from '@testing-library/react'

import { answerRequests } from '@/backend/testing'
import { AuthenticationActions } from '@/core/session'
import { RootStore } from '@/core/state'

import { usePlanQuote } from './usePlanQuote'

// `void` drops what the dispatch returns, so the test runner gets nothing back from the hook.
beforeEach(() => void RootStore.dispatch(AuthenticationActions.setUserApp('gateway token')))

/**
 * Makes a new object at each call, so rendering again with 3 members shows that an equal request
 * isn't sent twice.
 */
const requestFor = (NoOfMembers: number) => ({ CarrierProductId: '10007', NoOfMembers })
const renderQuote = () =>
  renderHook(({ members }) => usePlanQuote(requestFor(members)), { initialProps: { members: 3 } })

/** Answers each request when its turn is called. */
function answerByHand() {
  const answers: Record<string, (status?: number) => void> = {}
  const requests = answerRequests({
    loadProductPlan: ({ url }) =>
      new Promise((answer) => {
        const members = new URL(url).searchParams.get('NoOfMembers') ?? ''
        // Asking again for the same number replaces the stored function, so after a retry
        // `answers['4']` settles the newer request.
        answers[members] = (status) => answer({ status, body: [{ Premium: Number(members) * 100 }] })
      }),
  })
  return { answers, requests }
}

test('a slow price for three members does not replace the one for four', async () => {
  const { answers, requests } = answerByHand()
  const { result, rerender } = renderQuote()
  rerender({ members: 3 })
  await waitFor(() => expect(requests).toHaveLength(1))
  rerender({ members: 4 })
  await waitFor(() => expect(requests).toHaveLength(2))
  act(() => answers['4']?.())
  await waitFor(() => expect(result.current).toMatchObject({ state: 'priced', plan: { Premium: 400 } }))
  // The awaited `act` lets the late answer run through before the price is checked.
  await act(async () => answers['3']?.())
  expect(result.current.plan?.Premium).toBe(400)
})

test('without an answer the page keeps its plan, but has no price, until it is asked again', async () => {
  const { answers, requests } = answerByHand()
  const { result, rerender } = renderQuote()
  await waitFor(() => expect(requests).toHaveLength(1))
  act(() => answers['3']?.())
  await waitFor(() => expect(result.current.state).toBe('priced'))

  rerender({ members: 4 })
  expect(result.current).toMatchObject({ state: 'asking', plan: { Premium: 300 } })
  await waitFor(() => expect(requests).toHaveLength(2))
  act(() => answers['4']?.(404))
  await waitFor(() => expect(result.current).toMatchObject({ state: 'failed', plan: { Premium: 300 } }))

  act(() => result.current.retry())
  expect(result.current.state).toBe('asking')
  await waitFor(() => expect(requests).toHaveLength(3))
  act(() => answers['4']?.())
  await waitFor(() => expect(result.current).toMatchObject({ state: 'priced', plan: { Premium: 400 } }))
})
