import { randomInt } from 'node:crypto'

import { findOffer } from '../data/catalogue/plans.ts'
import type { PriceRule } from '../data/catalogue/product.ts'
import { type Journey, journeys } from '../data/journeys.ts'
import { type Answers, inDays, type Policy } from '../data/policies.ts'
import type { User } from '../data/users.ts'
import { refuse } from '../feature.ts'
import { checkStep } from '../formFields.ts'
import { beginOf, isActive, offerOf, policiesOf, toPlanPart } from '../policies.ts'
import type { State } from '../state.ts'
import { fillIn, missingIn, type SentField, toForm } from './form.ts'
import { acceptNewSum, newSum } from './appraisals.ts'
import { changesOf } from './changes.ts'
import { askAnew } from './corrections.ts'
import { dueDateOf, nameLastDay } from './deadline.ts'
import { amountDue } from './discounts.ts'
import { checkObstacles } from './obstacles.ts'
import { answersOf, holderAnswers, relationsOf, settlePeople } from './people.ts'
import { priceOf } from './price.ts'
import { applicationStageOf, codeOf, factsOf, progressOf, stageOf, stagesFor } from './stage.ts'

export function journeysOf(user: User, state: State) {
  const own = state.of(journeys).filter(({ userId }) => userId === user.id)
  for (const journey of own) {
    // Those that the sandbox starts with are made complete as soon as somebody looks at them.
    if (!journey.price) {
      journey.answers = { ...holderAnswers(user), mrcOwnerFullName: user.name, ...journey.answers }
      settlePrice(journey, state)
    }
    nameLastDay(journey, state)
  }
  return own
}

export function findJourney(processId: unknown, user: User, state: State) {
  const journey = journeysOf(user, state).find((each) => each.processId === String(processId))
  if (!journey) throw refuse(404, 'INVALID_PROCESS_ID(404006)')
  return journey
}

export function removeJourney(journey: Journey, state: State) {
  const all = state.of(journeys)
  all.splice(all.indexOf(journey), 1)
}

// How the app sees it

/** An application with the form of its stage. */
export function toJourneyInfo(journey: Journey, news: object = {}) {
  const { plan, product } = offerOf(journey)
  const { processId, step, isWaiting, refPolicyNumber, answers } = journey
  const tasks = stagesFor(journey).map(({ task }) => `${codeOf(journey)}_${task}`)
  const previousStage = isWaiting ? tasks[step] : tasks[step - 1]
  return {
    processId,
    applicationStage: applicationStageOf(journey),
    currentStage: isWaiting ? `${tasks[step]}Waiting` : tasks[step],
    previousStage: previousStage ?? '',
    isBackAllowed: !!previousStage,
    total: tasks.length,
    stageNo: step + 1,
    stagePercent: String(progressOf(journey).percent),
    carrierId: product.insurer,
    carrierProductId: product.id,
    carrierPlanId: plan.planId,
    productCode: codeOf(journey),
    productVersion: '1.0',
    carrierProductCategory: plan.categoryId,
    carrierProductSubCategory: plan.subCategoryId,
    isRenewJourney: !!refPolicyNumber,
    refPolicyNumber,
    relations: relationsOf(journey),
    insuredPeriod: answers.insuredPeriod,
    numberOfEmployees: answers.numberOfEmployees ?? answers.groupSize,
    policyRaiderId: answers.policyRaiderId,
    productElementCode: answers.productElementCode,
    fields: toForm(journey),
    ...news,
  }
}

/** The sum insured is told once the customer has got beyond the first step. */
const sumInsuredOf = ({ step, answers }: Journey) => (step > 0 ? answers.sumInsured : '')

/** An application in the profile, which the home screen shows. */
export const toOpenApplication = (journey: Journey) => {
  const { plan, product } = offerOf(journey)
  return {
    processId: journey.processId,
    planId: plan.planId,
    productId: product.id,
    insurerKey: product.insurer,
    category: plan.categoryId,
    subCategory: plan.subCategoryId,
    sumInsured: sumInsuredOf(journey),
    insuredRelations: relationsOf(journey),
    percent: progressOf(journey).percent,
    isRenewPolicy: !!journey.refPolicyNumber,
    refPolicyNumber: journey.refPolicyNumber,
  }
}

/** An application among the policies. */
export const toProposalRecord = (journey: Journey) => {
  const [en, vi] = stageOf(journey).title
  return {
    ...toPlanPart(offerOf(journey)),
    proposalNumber: journey.processId,
    currentProcessStage: progressOf(journey).number,
    currentScreenTitle: { en: { text: en }, vi: { text: vi } },
    isRenewPolicy: !!journey.refPolicyNumber,
    refPolicyNumber: journey.refPolicyNumber,
    sumInsured: sumInsuredOf(journey),
    premium: journey.answers.premium,
    insuredMembers: relationsOf(journey).map((relation) => ({ relation })),
    ...(journey.isFromAgent && { source: 'AGENT_APP', agentPublishDate: dueDateOf(journey) }),
    ...journey.told,
  }
}

// Its steps

/** Prices that depend on a period of the customer's choice, which they tell in their own way. */
const choosesPeriod = new Set<PriceRule>(['trip', 'loan', 'investment'])
/** Its period is told in years. */
const CAR_DAMAGE = 'XE_PD'

/** Prices the policy, if anybody insures such a customer. Its forms, its bill and the policy itself tell this price. */
function settlePrice(journey: Journey, state: State) {
  const { answers } = journey
  const offer = offerOf(journey)
  // What somebody else costs is told once their birthday is known.
  if (journey.price?.dateOfBirth && !answers.insuredDateOfBirth) return journey.price
  const price = priceOf(offer, answers, beginOf(journey, state))
  if (!price) return undefined

  journey.price = price
  Object.assign(answers, { premium: price.premium, sumInsured: price.sumInsured })
  const months = offer.product.id === CAR_DAMAGE ? 12 : 1
  if (!choosesPeriod.has(offer.shelf.price)) answers.insuredPeriod = String(price.period / months)
  return price
}

const refuseCustomer = ({ processId }: Journey) => refuse(409, 'AGE_NOT_ALLOW_ERROR(409013)', { processId })

/** What has changed since the customer saw the price last; told once. */
function takeChanges(journey: Journey, state: State) {
  const { before, answers, price } = journey
  if (!before || !price) return {}
  delete journey.before
  const earlier = { ...answers, ...before }
  const seen = priceOf(offerOf(journey), earlier, beginOf(journey, state))
  return seen ? changesOf(journey, { answers: earlier, price: seen }, { answers, price }) : {}
}

/** The names under which a start tells what was asked before the quote, by field. */
const toldAtStart: Record<string, string> = {
  insuredDateOfBirth: 'dateOfBirth',
  insuredGender: 'gender',
  riderDetailsList: 'riderDetailsList',
  annualPremium: 'annualPremium',
  insuredPeriod: 'insuredPeriod',
  maritalStatus: 'maritalStatus',
  numberOfChildren: 'numberOfChildren',
  travelType: 'travelType',
  travelReturnOrOneway: 'returnOrOneWay',
  numberOfInsuredMember: 'numberOfPeople',
  numberOfAdultMember: 'numberOfAdults',
  numberOfChildrenMember: 'numberOfChildren',
  destinationCountry: 'destinationCountries',
  travelDepartureDate: 'departureDate',
  travelArrivalDate: 'arrivalDate',
  mrcBrandCar: 'make',
  mrcModelCodeCar: 'model',
  yearOfManufacturer: 'manufactureYear',
  mrcNumberOfSeats: 'numberOfSeats',
  estimateValueOfVehicle: 'estimatedValue',
  purposeOfUsingVehicle: 'purposeOfUsingVehicle',
  pickupOrMinivan: 'pickupOrMinivan',
  engineType: 'engineType',
  registeredBusinessType: 'registeredBusinessType',
  equatedMonthlyInstallment: 'emiOption',
  creditCompany: 'creditCompany',
  agentCode: 'referralCode',
  groupSize: 'GroupSize',
  numberOfEmployees: 'numberofEmployees',
  policyRaiderId: 'riderId',
  productElementCode: 'riderPlanId',
}

const upTo = (count: number) => Array.from({ length: Math.max(0, count) }, (_, place) => place + 1)

/** Which places for further people are taken at first. On a trip of a family the children begin at the second. */
function firstMembers(subCategoryId: string, { travelType, ...answers }: Answers) {
  if (travelType === '3') {
    const partner = upTo(Number(answers.numberOfAdultMember) - 1)
    return [...partner, ...upTo(Number(answers.numberOfChildrenMember)).map((place) => place + 1)]
  }
  if (subCategoryId === '28') return upTo(Number(answers.numberOfEmployees) || 0)
  const hasMembers = travelType === '2' || ['5', '12'].includes(subCategoryId)
  return hasMembers ? upTo((Number(answers.numberOfInsuredMember) || 3) - 1) : []
}

const renewalAnswers = (policy: Policy, state: State) => ({ ...factsOf(policy), ...answersOf(policy, state) })

export const renewalPremium = (policy: Policy, state: State) =>
  priceOf(offerOf(policy), renewalAnswers(policy, state), beginOf({ refPolicyNumber: policy.number }, state))
    ?.premium

/**
 * Begins to buy a plan. Whoever has begun to buy it before goes on with that application; the app asks whether they
 * want to.
 */
export function startJourney(user: User, told: Answers, state: State, renewed?: Policy) {
  const refPolicyNumber = renewed?.number
  const offer = findOffer(String(told.planId), String(told.productId))
  if (!offer) throw refuse(404, 'PRODUCT_NOT_FOUND(404007)')
  if (user.refusedUntilProved && !user.kycCompleted) throw refuse(400, user.refusedUntilProved)

  const open = journeysOf(user, state).find(
    (journey) => journey.planId === offer.plan.planId && journey.refPolicyNumber === refPolicyNumber,
  )
  if (open)
    return toJourneyInfo(open, {
      ...takeChanges(open, state),
      ...newSum(open, state),
      ...freeOf(open, state),
      isInprogressApp: true,
    })

  const answers: Answers = {
    ...holderAnswers(user),
    mrcOwnerFullName: user.name,
    ...(renewed && renewalAnswers(renewed, state)),
  }
  for (const [field, name] of Object.entries(toldAtStart)) answers[field] = told[name] ?? answers[field]
  if (Array.isArray(told.promotionCodes)) answers.promotionCodelist = told.promotionCodes.join(',')

  const members = firstMembers(offer.shelf.subCategoryId, answers)
  if (members.length > 0) answers.numberOfInsuredMember = String(members.length + 1)

  const journey: Journey = {
    processId: String(randomInt(100_000, 1_000_000)),
    userId: user.id,
    planId: offer.plan.planId,
    refPolicyNumber,
    step: 0,
    isWaiting: false,
    answers,
    members,
  }
  checkObstacles(journey, user, state)
  // Where nobody insures such a customer, the app cancels the application that it is told of.
  state.of(journeys).push(journey)
  const price = settlePrice(journey, state)
  if (!price) throw refuseCustomer(journey)
  const owned = policiesOf(user, state).some(
    (policy) => offerOf(policy).product.id === offer.product.id && isActive(policy, state),
  )
  return toJourneyInfo(journey, {
    isInprogressApp: false,
    allowToBuyMore: owned && !refPolicyNumber,
    ...(renewed &&
      renewed.premium !== price.premium && { oldPremium: renewed.premium, newPremium: price.premium }),
  })
}

/** At the payment, whether there is anything to pay. */
function freeOf(journey: Journey, state: State) {
  const isFreePremium = applicationStageOf(journey).startsWith('PAYMENT') && amountDue(journey, state) === 0
  return isFreePremium ? { isFreePremium } : {}
}

/** The insurer reads from an invoice whose a motorbike is, or what a phone was worth, and when it was bought. */
function readInvoice(answers: Answers) {
  if (answers.inputManually === 'purchaseInvoice') answers.mrcOwnerFullName = answers.invoiceOwnerFullName
  if (!answers.scanPaymentInvoice) return
  answers.propertyValue ??= '12000000'
  answers.propertyPurchaseDate ??= inDays(-20)
}

/** Takes what was entered, as long as nothing speaks against it, and goes on to the next stage. */
export function submitStage(known: Journey, sent: SentField[], user: User, state: State) {
  const journey = structuredClone(known)
  const { answers, processId } = journey
  checkStep(toForm(journey), sent)
  fillIn(journey, sent)
  if (applicationStageOf(journey) === 'VERIFY') acceptNewSum(journey)
  const fields = missingIn(journey)
  if (fields.length > 0)
    throw refuse(400, 'MISSING_REQUIRED_FIELDS_OF_JOURNEY(400003)', { processId, fields })
  settlePeople(journey, user, known.answers, state)
  askAnew(journey, known.answers)
  readInvoice(answers)
  checkObstacles(journey, user, state)
  const price = settlePrice(journey, state)
  if (!price) throw refuseCustomer(journey)
  const changes = known.price ? changesOf(journey, { ...known, price: known.price }, { answers, price }) : {}

  // A child who turns out to be of age is asked for a card, on the same stage.
  const isComplete = missingIn(journey).length === 0
  if (journey.step + 1 === stagesFor(journey).length) journey.isWaiting = true
  else if (isComplete) journey.step += 1
  if (answers.effectiveDate !== known.answers.effectiveDate) answers.expirePaymentDate = null
  nameLastDay(journey, state)
  // The next stage of a family begins with what it pays.
  const isForFamily =
    applicationStageOf(journey) === 'UNDERWRITING' && offerOf(journey).shelf.price === 'family'
  answers.reviewInsuredPremiumTotal = isForFamily && 'newPremium' in changes ? price.premium : null
  Object.assign(known, journey)

  return toJourneyInfo(known, {
    ...(!answers.reviewInsuredPremiumTotal && changes),
    ...freeOf(known, state),
  })
}

/** Goes back to an earlier stage, by its name. */
export function moveTo(journey: Journey, task: unknown, state: State) {
  const last = journey.isWaiting ? journey.step : journey.step - 1
  const step = stagesFor(journey).findIndex((stage) => `${codeOf(journey)}_${stage.task}` === task)
  if (step < 0 || step > last) throw refuse(400, 'INVALID_TARGET_STATE_MOVE(400010)')
  Object.assign(journey, { step, isWaiting: false })
  return toJourneyInfo(journey, freeOf(journey, state))
}
