import { insuredGenders } from '../data/enrolment/stages.ts'
import type { Journey } from '../data/journeys.ts'
import { policies, type Policy } from '../data/policies.ts'
import type { User } from '../data/users.ts'
import { refuse } from '../feature.ts'
import { ageOn } from '../gateway/quotes.ts'
import { isActive, offerOf, policiesOf } from '../policies.ts'
import type { State } from '../state.ts'
import { chosenRiders, dayOf } from './price.ts'

const MOTORBIKE = '7'
/** The rider for critical illnesses. */
const ILLNESS = '13'

const numbers = {
  mrcPlateNumber: [
    'REGISTRATION_NO_EXIST_SAME_PRODUCT(409019)',
    'CAR_REGISTRATION_NO_EXIST_SAME_PRODUCT(409027)',
  ],
  mrcEngineNumber: ['ENGINE_NO_EXIST_SAME_PRODUCT(409020)', 'CAR_ENGINE_NO_EXIST_SAME_PRODUCT(409028)'],
} as const

/** Those that were registered thirty years ago still have such plates. */
const isTooOld = (plate: unknown) => /^\d\d[A-Z]\d-\d{4}$/.test(String(plate))

/** Whether somebody's next birthday is one at which critical illnesses can be added. */
function mayAddIllness(birth: unknown, now: number) {
  const age = ageOn(new Date(now), birth) + 1
  return age >= 18 && age <= 50
}

/**
 * Refuses to insure the same vehicle twice, one that is too old, the same days of travelling, and whom a cover or a
 * rider isn't for.
 */
export function checkObstacles(journey: Journey, user: User, state: State) {
  const { answers, refPolicyNumber } = journey
  const { product, shelf } = offerOf(journey)
  const counts = (policy: Policy) => isActive(policy, state) && policy.number !== refPolicyNumber

  const sameProduct = state
    .of(policies)
    .filter((policy) => counts(policy) && offerOf(policy).product === product)
  for (const [field, [forMotorbike, forCar]] of Object.entries(numbers)) {
    if (answers[field] && sameProduct.some((policy) => policy.answers[field] === answers[field])) {
      throw refuse(409, shelf.subCategoryId === MOTORBIKE ? forMotorbike : forCar)
    }
  }

  const gender = insuredGenders[shelf.subCategoryId]
  if (gender && answers.insuredGender && answers.insuredGender !== gender) {
    throw refuse(405, 'PRODUCT_NOT_SUPPORTED_FOR_CURRENT_GENDER(405015)')
  }

  const birth = answers.insuredDateOfBirth
  if (birth && chosenRiders(answers).includes(ILLNESS) && !mayAddIllness(dayOf(birth), state.now())) {
    throw refuse(405, 'RIDER_VALIDATE_FAILED(405013)', [{ riderOpted: ILLNESS }])
  }

  if (shelf.subCategoryId === MOTORBIKE && isTooOld(answers.mrcPlateNumber)) {
    throw refuse(405, 'AGE_OF_THE_VEHICLE_IS_NOT_ALLOWED(405005)')
  }

  const departure = String(answers.travelDepartureDate ?? '')
  const arrival = String(answers.travelArrivalDate ?? '')
  const overlaps = ({ from, to }: Policy) => departure <= to && arrival >= from
  const trips = policiesOf(user, state).filter(
    (policy) => counts(policy) && offerOf(policy).shelf.price === 'trip',
  )
  if (shelf.price === 'trip' && trips.some(overlaps)) {
    throw refuse(409, 'TRAVEL_POLICY_BETWEEN_TIMELINE_EXISTED(409025)')
  }
}
