import { findBy } from '@/core/lists'
import { ScreenEnum, type RouteEntry } from '@/core/navigation'
import { coversShop, ProductIdEnum } from '@/core/products'
import { JourneyStartFromEnum } from '@/core/steps'

import { stageScreen } from './stageScreen'
import type { JourneyInfo } from './types'

/** What an answer leads to. */
export interface NextStep {
  /** Takes the place of all screens; without it the shown one stays. */
  opens?: RouteEntry
  /** Comes above the shown screen. */
  adds?: RouteEntry
  /** Whether to go on with what was begun earlier. */
  asksToResume?: { isNotShowStartOver: boolean }
  /** What is told above the screen. */
  tells?: { isAlreadyBought?: true; hasNewPremium?: true; isFree?: true }
}

const whole = (amount: unknown) => Number.parseInt(String(amount ?? ''), 10) || 0

export const hasNewSum = (journey: JourneyInfo) =>
  [
    journey.newMainProductPremium,
    journey.newMaturityBenefitAmt,
    journey.newRiderPremium,
    journey.newSumInsured,
  ].some(whole)

/** Whether a trip is told as it was and as it is. */
const tellsTrip = ({ newDestinationCountries, newDepartureDate, newArrivalDate }: JourneyInfo) =>
  !!(newDestinationCountries?.length || newDepartureDate || newArrivalDate)

/** The insurer's verdict on the photos of a car. Null says that it is awaited, nothing that there is none. */
const appraisalOf = ({ fields }: JourneyInfo) =>
  findBy(fields, 'id', 'verifyPropertyProgress')?.params?.appraisalStatus

const withoutNotices = (journey: JourneyInfo): JourneyInfo => ({ ...journey, popUpScreen: undefined })

interface Situation {
  journey: JourneyInfo
  /** The sum insured or the trip has changed, and the premium with it. */
  isChanged?: boolean
  /** Such a change must be agreed to. */
  mustAgree?: boolean
  /** The product tells a new premium above the next stage. */
  isToldAbove: boolean
}

/** The next stage, with what there is to tell about its price. */
function goOn({ journey, isChanged, mustAgree, isToldAbove }: Situation): NextStep {
  const { carrierProductId: productId, newDateOfBirth, oldDateOfBirth } = journey
  const isTripChanged = productId === ProductIdEnum.TRAVEL_EASY && tellsTrip(journey)
  const isCarDamage = productId === ProductIdEnum.PD_CAR
  if (isChanged && mustAgree && !isCarDamage) return { opens: { name: ScreenEnum.ChangeSumAssuredScreen } }

  const opens = stageScreen(journey)
  const told: NextStep = { opens: stageScreen(withoutNotices(journey)), tells: { hasNewPremium: true } }
  if (!whole(journey.newPremium)) return { opens }
  if (isChanged) {
    const isForOthers = journey.oldNumberOfPeople !== journey.newNumberOfPeople
    return isForOthers && coversShop(productId) ? told : { opens }
  }
  if (isCarDamage) return { opens }
  return newDateOfBirth || oldDateOfBirth || isTripChanged || isToldAbove
    ? told
    : { opens: { name: ScreenEnum.ChangedPremiumScreen } }
}

const { JourneyStartFromPlanDetail, JourneyStartFromList } = JourneyStartFromEnum
/** Where people choose a plan, which may be another than the one that they have begun to buy. */
const CHOICES: readonly string[] = [JourneyStartFromPlanDetail, JourneyStartFromList]

function afterChoice(journey: JourneyInfo, isToldAbove: boolean): NextStep {
  const isCarDamage = journey.carrierProductId === ProductIdEnum.PD_CAR
  if (journey.isInprogressApp) {
    const appraisal = appraisalOf(journey)
    const isNotShowStartOver = isCarDamage && (appraisal === null || appraisal === 'REVISED')
    return { asksToResume: { isNotShowStartOver } }
  }
  if (journey.allowToBuyMore && !isCarDamage) return { tells: { isAlreadyBought: true } }
  return goOn({ journey, isToldAbove })
}

function afterSubmit(journey: JourneyInfo, isToldAbove: boolean): NextStep {
  const next = goOn({ journey, isChanged: hasNewSum(journey), isToldAbove })
  const isFree = !!journey.isFreePremium && journey.applicationStage === 'PAYMENT'
  return isFree ? { ...next, tells: { ...next.tells, isFree } } : next
}

/**
 * What an answer leads to. `from` is the step that was answered, "submit" or "move", or else where a start came from.
 */
export function nextStep(journey: JourneyInfo, from: string, isToldAbove = false): NextStep {
  if (from === 'submit') return afterSubmit(journey, isToldAbove)
  const quiet = withoutNotices(journey)
  if (from === 'move') return goOn({ journey: quiet, isChanged: journey.travelInfoChanged, isToldAbove })
  if (CHOICES.includes(from)) return afterChoice(quiet, isToldAbove)
  if (journey.carrierProductId === ProductIdEnum.PD_CAR && appraisalOf(journey) === 'APPROVED')
    return { adds: { name: ScreenEnum.PropertyInformationIsVerified } }
  return goOn({ journey: quiet, isChanged: hasNewSum(journey), mustAgree: true, isToldAbove })
}
