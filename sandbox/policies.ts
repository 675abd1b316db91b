import { findOffer, type Offer } from './data/catalogue/plans.ts'
import { type Answers, fromLocalTime, type Person, policies, type Policy } from './data/policies.ts'
import type { User } from './data/users.ts'
import { refuse } from './feature.ts'
import type { State } from './state.ts'

const HOUR = 3_600_000
/** How long before and after its end a policy can be renewed. */
const RENEWAL_WINDOW = 30 * 24 * HOUR

export const offerOf = ({ planId }: { planId: string }): Offer => {
  const offer = findOffer(planId)
  if (!offer) throw refuse(404, 'PRODUCT_NOT_FOUND(404007)')
  return offer
}

export const policiesOf = ({ id }: User, state: State) =>
  state.of(policies).filter(({ userId }) => userId === id)

const nextNumber = (state: State) =>
  String(Math.max(...state.of(policies).map(({ number }) => Number(number))) + 1)

/** Issues a policy under a number of its own. */
export function addPolicy(told: Omit<Policy, 'number'>, state: State) {
  const policy: Policy = { number: nextNumber(state), ...told }
  state.of(policies).push(policy)
  return policy
}

/** The number under which the insurer and the customer know a policy. */
export const carrierNumberOf = (policy: Policy) => `${offerOf(policy).product.insurer}-${policy.number}`

/** A policy of the user by either of its numbers. */
export function findPolicy(number: unknown, user: User, state: State) {
  const found = policiesOf(user, state).find(
    (policy) => policy.number === number || carrierNumberOf(policy) === number,
  )
  if (!found) throw refuse(404, 'POLICY_NOT_EXISTED(404018)')
  return found
}

/** The first moment of the day that was chosen for a policy to begin, if any was. */
export const chosenBegin = ({ effectiveDate }: Answers) =>
  effectiveDate ? fromLocalTime(`${String(effectiveDate).slice(0, 10)}T00:00:00`) : undefined

/**
 * When the policy of an application begins: at once, on the day that was chosen, or after the one that it renews. Its
 * price is that day's.
 */
export function beginOf(
  { refPolicyNumber, answers = {} }: { refPolicyNumber?: string; answers?: Answers },
  state: State,
) {
  const renewed = state.of(policies).find(({ number }) => number === refPolicyNumber)
  return Math.max(state.now(), chosenBegin(answers) ?? 0, renewed ? fromLocalTime(renewed.to) : 0)
}

export const isActive = ({ to, isCancelled }: Policy, state: State) =>
  !isCancelled && state.now() < fromLocalTime(to)

/** Whether a policy can be renewed now, and how many hours are left for it. Trips are not renewed. */
export function renewalOf(policy: Policy, state: State) {
  if (policy.isCancelled || offerOf(policy).shelf.price === 'trip') return undefined
  const renewals = state.of(policies).filter(({ renewedFrom }) => renewedFrom === policy.number)
  if (renewals.some(({ isCancelled }) => !isCancelled)) {
    return { status: 'POLICY_RENEWED', hoursLeft: 0 }
  }
  const untilEnd = fromLocalTime(policy.to) - state.now()
  if (untilEnd > RENEWAL_WINDOW) return { status: 'RENEW_DATE_NOT_ARRIVE', hoursLeft: 0 }
  const hoursLeft = Math.floor((untilEnd + RENEWAL_WINDOW) / HOUR)
  return hoursLeft > 0 ? { status: 'RENEWABLE', hoursLeft } : { status: 'RENEW_PERIOD_EXPIRE', hoursLeft: 0 }
}

/** A member of a policy; members are known by numbers of their own. */
export const toMember = (person: Person, memberRole: 'PO' | 'INSURED', id: number) => ({
  id,
  memberRole,
  relation: person.relation,
  name: person.name,
  customerName: person.name,
  dob: person.dateOfBirth,
  gender: person.gender,
  nid: person.nationalId,
  nidIssuedDate: person.nationalIdIssued,
  passport: person.passport,
  phone: person.phone,
  email: person.email,
  address: person.address,
  permanentAddress: person.address,
  ...person.business,
})

/** What lists tell of the plan of a policy or an application. */
export const toPlanPart = ({ plan, product }: Offer) => ({
  carrierProductId: product.id,
  carrierPlanId: plan.planId,
  insurerId: product.insurer,
  category: plan.categoryId,
  subCategory: plan.subCategoryId,
  product: {
    productId: product.id,
    productNameVi: plan.productNameVi,
    productNameEn: plan.productNameEn,
    categoryNameEn: plan.categoryNameEn,
    planNameEn: plan.planNameEn,
    insurerKey: product.insurer,
    premium: plan.premium,
  },
})
