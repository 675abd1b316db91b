/*
 * Lets a tester steer the sandbox: reset it, prepare answers, look at requests and codes, choose
 * the identity card and move the clock. The handlers work on the shared state and ask for no
 * signed-in user.
 */
import { tellOfClaim } from '../claims/news.ts'
import { statusOf } from '../claims/record.ts'
import { claims } from '../data/claims/claims.ts'
import { ok, plain, Refusal, type Routes } from '../feature.ts'
import { lastCodes } from '../codes.ts'
import { type CardName, cards, shown } from '../identityCards.ts'
import type { State } from '../state.ts'
import { received, type Steered, steered } from '../steering.ts'

/** A claim moves on with time. */
const claimStatuses = (state: State) => state.of(claims).map((claim) => statusOf(claim, state))

const routes: Routes = {
  'POST /sandbox/reset': (_, state) => {
    state.reset()
    return ok()
  },

  'POST /sandbox/answers': ({ body }, state) => {
    if (typeof body.path !== 'string') throw new Refusal(400, 'Say for which "path" the answer is.', [])
    // The default stands before the spread, so a "times" in the body replaces it.
    state.of(steered).push({ times: 1, ...body } as Steered)
    return ok()
  },

  'GET /sandbox/requests': (_, state) => plain(state.of(received)),

  'GET /sandbox/codes': (_, state) => plain(lastCodes(state)),

  'POST /sandbox/identity-card': ({ body }, state) => {
    const { card } = body
    // hasOwn is needed because inherited names such as "toString" would pass a plain "in" test.
    if (typeof card !== 'string' || !Object.hasOwn(cards, card)) {
      throw new Refusal(400, `Name a "card": ${Object.keys(cards).join(', ')}.`, [])
    }
    state.of(shown).card = card as CardName
    return ok()
  },

  'POST /sandbox/clock': ({ body }, state) => {
    const ahead = Number(body.ahead)
    if (!Number.isFinite(ahead)) throw new Refusal(400, 'Say how many milliseconds "ahead".', [])
    // Statuses depend on the clock, so they are taken before and after it moves and compared by
    // position. A claim is told of only if its status differs.
    const before = claimStatuses(state)
    state.setClockAhead(ahead)
    const after = claimStatuses(state)
    state.of(claims).forEach((claim, index) => {
      if (before[index] !== after[index]) tellOfClaim(claim, state)
    })
    return ok({ now: state.now() })
  },
}

export default routes
