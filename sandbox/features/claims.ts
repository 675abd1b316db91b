/*
 * Runs the claims side of an insurance sandbox: it lists the policies that can be claimed on,
 * takes a claim through its form step by step, and shows what was submitted. The claims of all
 * users sit in one list in the state, and handlers narrow it to the signed-in user before they
 * look one up. A claim is open until its stage is COMPLETED: open claims can be filled in, moved
 * back or cancelled, submitted ones listed, described and given further documents. Form steps come
 * from the journey helpers, statuses and summaries from the record helpers.
 */
import { randomInt } from 'node:crypto'

import type { Field } from '../formFields.ts'
import { journeyOf, returnTo, stagesOf, submitStep } from '../claims/journey.ts'
import { describe, statusOf, summarize } from '../claims/record.ts'
import { type Claim, type ClaimFile, claims } from '../data/claims/claims.ts'
import { type ClaimType, claimTypes } from '../data/claims/questions.ts'
import { fromLocalTime, type Policy } from '../data/policies.ts'
import type { User } from '../data/users.ts'
import { ok, refuse, type Request, type Routes, texts } from '../feature.ts'
import { dropFile, keepFile } from '../files.ts'
import { findPolicy, isActive, offerOf, policiesOf } from '../policies.ts'
import { toPolicyRecord } from '../policyRecord.ts'
import { requireUser } from '../sessions.ts'
import type { State } from '../state.ts'

const CLAIMS_A_DAY = 3

/**
 * Filters into a new array, so a claim can only be added to or removed from state.of(claims)
 * itself, as start and cancel do.
 */
const claimsOf = ({ id }: User, state: State) => state.of(claims).filter(({ userId }) => userId === id)
const isOpen = ({ stage }: Claim) => stage !== 'COMPLETED'

/** The claim that a request is about, as long as it is not submitted. */
function openClaimOf(request: Request) {
  // The search covers only the user's own open claims, so somebody else's process ID and a
  // submitted claim get the same 404 as an unknown ID.
  const claim = claimsOf(requireUser(request), request.state).find(
    (each) => isOpen(each) && each.processId === request.body.processId,
  )
  if (!claim) throw refuse(404, 'INVALID_PROCESS_ID(404006)')
  return claim
}

function submittedClaimOf(request: Request) {
  // The counterpart of openClaimOf: it reads the ID from the path instead of the body and passes
  // over claims that are still being filled in.
  const claim = claimsOf(requireUser(request), request.state).find(
    (each) => !isOpen(each) && each.processId === request.params.processId,
  )
  if (!claim) throw refuse(404, 'INVALID_PROCESS_ID(404006)')
  return claim
}

/**
 * A shelf without any switches counts as claimable online, since the optional chain gives
 * undefined and its negation is true.
 */
const isClaimedOnline = (policy: Policy) => !offerOf(policy).shelf.switches?.includes('nonHealthProducts')

/**
 * The calendar day in the server's time zone: 23:59 and 00:01 are different days, though only two
 * minutes apart.
 */
const dayOf = (time: number) => new Date(time).toDateString()

/**
 * Counts submissions, not starts, so claims without submittedAt are left out. Today is taken from
 * state.now(), and moving the sandbox clock a day ahead therefore frees the policy for claims
 * again.
 */
const countToday = (policyId: number, user: User, state: State) =>
  claimsOf(user, state).filter(
    (claim) =>
      claim.policyId === policyId &&
      claim.submittedAt !== undefined &&
      dayOf(claim.submittedAt) === dayOf(state.now()),
  ).length

/**
 * Throws the first reason that applies, so the order decides which error the app gets. The start
 * date is tested before isActive, which gives a policy that hasn't begun its own code and not the
 * one for expired policies.
 */
function checkClaimable(policy: Policy, user: User, state: State) {
  if (policy.refusesClaims) throw refuse(...policy.refusesClaims)
  if (!isClaimedOnline(policy)) throw refuse(405, 'CLAIM_ONLINE_NOT_SUPPORTED(405010)')
  if (state.now() < fromLocalTime(policy.from)) throw refuse(405, 'POLICY_NOT_ACTIVATED_YET(405012)')
  if (!isActive(policy, state)) throw refuse(400, 'POLICY_NUMBER_EXPIRED_FOR_CLAIM(500056)')
  // With the limit at 3, counts of 0 to 2 pass and a fourth claim on the same day is refused.
  // Claims hold the policy number as a number, hence the conversion.
  if (countToday(Number(policy.number), user, state) >= CLAIMS_A_DAY)
    throw refuse(429, 'TOO_MANY_CLAIMED(429004)')
}

/**
 * Statuses by the category that the app filters its list with. A category without an entry here
 * leaves the list unfiltered.
 */
const categories: Record<string, string[]> = {
  reviewing: ['SUBMITTED', 'WAITING_DOCUMENT'],
  done: ['APPROVED', 'DONE'],
  rejected: ['REJECTED'],
}

const routes: Routes = {
  'GET /claim/policies': (request, state) => {
    const user = requireUser(request)
    const claimable = policiesOf(user, state).filter(
      (policy) => isActive(policy, state) && isClaimedOnline(policy),
    )
    return ok({
      policies: claimable.map((policy) => {
        // Holder and members are taken out of the record because they go out as one list, the
        // holder first.
        const { policyHolder, insuredMembers, ...record } = toPolicyRecord(policy, state)
        return {
          ...record,
          policyNumber: record.carrierPolicyNumber,
          listPolicyMember: [policyHolder, ...insuredMembers],
          todaySubmittedClaims: countToday(record.policyId, user, state),
        }
      }),
    })
  },

  'POST /claim/validate': (request, state) => {
    const user = requireUser(request)
    const policy = findPolicy(texts(request, 'policyId').policyId, user, state)
    checkClaimable(policy, user, state)
    const begun = claimsOf(user, state).find(
      (each) => isOpen(each) && each.policyId === Number(policy.number),
    )
    // If a claim on this policy is still open, its member, type and process ID go along, so that
    // it can be taken up again.
    if (!begun) return ok({ claimable: true })
    const { policyId, memberId, type, processId } = begun
    return ok({ claimable: true, policyId, memberId, claimType: type, processId })
  },

  'POST /claim/start': (request, state) => {
    const user = requireUser(request)
    const policyId = Number(request.body.policyId)
    const memberId = Number(request.body.memberId)
    const type = request.body.type as ClaimType
    if (!(type in claimTypes)) throw refuse(400, 'INVALID_ENUM_VALUE(400012)')
    if (!user.kycCompleted) throw refuse(400, 'KYC_NOT_COMPLETE(400030)')
    checkClaimable(findPolicy(String(policyId), user, state), user, state)

    const all = state.of(claims)
    const begun = claimsOf(user, state).find((each) => isOpen(each) && each.policyId === policyId)
    // The same member and type take up the open claim with its answers. Any other choice replaces
    // it: an open claim for member 1 is removed when one for member 2 is started.
    if (begun?.memberId === memberId && begun.type === type) return ok(journeyOf(begun, state))

    // A policy has one claim at a time that is still being filled in.
    if (begun) all.splice(all.indexOf(begun), 1)
    // randomInt leaves out its upper bound, so policy 1100001 gets an ID from 1100001-1000 to
    // 1100001-9999.
    const claim: Claim = {
      processId: `${policyId}-${randomInt(1000, 10_000)}`,
      userId: user.id,
      policyId,
      memberId,
      type,
      stage: stagesOf({ type })[0] ?? 'QUESTIONNAIRES',
      answers: {},
      documents: {},
    }
    // Worked out before the push, so a failure here keeps the new claim out of the list.
    const journey = journeyOf(claim, state)
    all.push(claim)
    return ok(journey)
  },

  'POST /claim/submit-form': (request, state) => {
    const claim = openClaimOf(request)
    submitStep(claim, (request.body.fields ?? []) as Field[], state)
    return ok(journeyOf(claim, state))
  },

  'POST /claim/move-stage': (request, state) => {
    const claim = openClaimOf(request)
    returnTo(texts(request, 'taskDefinitionKey').taskDefinitionKey, claim)
    return ok(journeyOf(claim, state))
  },

  'POST /claim/cancel': (request, state) => {
    const all = state.of(claims)
    // openClaimOf throws when nothing is found, so splice isn't reached with an index of -1, which
    // would remove the last claim in the list.
    all.splice(all.indexOf(openClaimOf(request)), 1)
    return ok()
  },

  'POST /claim/documents': (request, state) => {
    requireUser(request)
    const images = request.files.filter(({ field }) => field === 'images')
    if (images.length === 0) throw refuse(400, 'INVALID_FILE(400013)')
    return ok({ uploadedFilenames: images.map((image) => keepFile(image, state)) })
  },

  'DELETE /claim/documents': (request, state) => {
    requireUser(request)
    const names = (request.body.filenames ?? []) as string[]
    // The filter does the deleting as it goes: dropFile is called for each name, and its result
    // decides whether the name is reported.
    return ok({ deletedFilenames: names.filter((name) => dropFile(name, state)) })
  },

  'GET /claim': (request, state) => {
    const wanted = categories[request.query.claimStatusCategory ?? '']
    const shown = claimsOf(requireUser(request), state)
      .filter((claim) => !isOpen(claim) && (!wanted || wanted.includes(statusOf(claim, state))))
      .toSorted((one, other) => (other.submittedAt ?? 0) - (one.submittedAt ?? 0))
    return ok({ claimList: shown.map((claim) => summarize(claim, state)) })
  },

  'GET /claim/details/:processId': (request, state) => ok(describe(submittedClaimOf(request), state)),

  'POST /claim/details/:processId/documents': (request, state) => {
    const claim = submittedClaimOf(request)
    // Merges by key: files sent for a key replace those kept under it, and other keys stay as they
    // are.
    Object.assign(claim.documents, request.body.claimDocuments as Record<string, ClaimFile[]>)
    // The new values are worked out before any is assigned, so summarize still sees the old
    // objection when it tells whether the claim has an ID. Afterwards the objection is gone and
    // the time for a decision runs anew from now.
    Object.assign(claim, {
      isNumbered: !!summarize(claim, state).claimId,
      objection: undefined,
      remark: undefined,
      completedAt: state.now(),
    })
    return ok()
  },
}

export default routes
