import type { SectionEntry } from '@/sections'
import type { Process } from '@/stages'

type Amount = number | string | null

/** An entry of a form, as the backend sends it. */
export type JourneyField = SectionEntry

/** The application for a policy, as the backend tells it. */
export interface JourneyInfo extends Process {
  carrierProductCategory?: string
  carrierProductSubCategory?: string
  isRenewJourney?: boolean
  /** The policy that is renewed. */
  refPolicyNumber?: string

  /** Answered to a start: this application was begun earlier. */
  isInprogressApp?: boolean
  /** Answered to a start: the user holds such a policy already. */
  allowToBuyMore?: boolean
  stagePercent?: Amount
  /** What the insured persons are to the policy holder. */
  relations?: string[]

  /** What is to be told before the next stage; an empty list counts, too. */
  popUpScreen?: string[] | null
  isFreePremium?: boolean

  newPremium?: Amount
  oldPremium?: Amount
  newMainProductPremium?: Amount
  oldMainProductPremium?: Amount
  newRiderPremium?: Amount
  oldRiderPremium?: Amount
  newSumInsured?: Amount
  oldSumInsured?: Amount
  newMaturityBenefitAmt?: Amount
  oldMaturityBenefitAmt?: Amount
  newDateOfBirth?: string | null
  oldDateOfBirth?: string | null
  newGender?: string | null
  oldGender?: string | null
  newAge?: number
  newNumberOfPeople?: number
  oldNumberOfPeople?: number
  newDestinationCountries?: string[]
  oldDestinationCountries?: string[]
  newDepartureDate?: string
  oldDepartureDate?: string
  newArrivalDate?: string
  oldArrivalDate?: string
  travelInfoChanged?: boolean

  insuredPeriod?: string
  /** What a shop has for those who work there: the rider, its package and the number of people. */
  policyRaiderId?: string
  productElementCode?: string
  numberOfEmployees?: number
}
