import { defineState, type RootState } from '@/core/state'
import { parseJson } from '@/core/text'

import { selectList } from '../masterData/state'
import type { MasterRecord } from '../masterData/types'
import { remoteDocument } from '../settings/remoteValues'

export interface UserProfile {
  name: string
  gender: 'Male' | 'Female' | ''
  dateOfBirth: string
  /** The number the user signs in with. */
  mobileNumber: string
  email: string
  emailVerified: boolean
  /** Path of the picture in the resource store. */
  profileImage: string
  /** The identity has been verified. */
  kycCompleted: boolean
  customerModel?: {
    nationalId?: string
    dateOfIssue?: string
    address?: { addressLine1?: string; ward?: string; district?: string; city?: string }
    occupation?: string
    otherOccupation?: string
    jobTitle?: string
    nationalIdFrontLink?: string
    nationalIdBackLink?: string
  }
}

/** An application that the user has begun and not finished. */
export interface OpenApplication {
  processId: number | string
  planId: string
  productId: string
  insurerKey: string
  category: string
  subCategory: string
  /** Empty as long as it is not known. */
  sumInsured: number | string
  insuredRelations: string[]
  percent: number
  isRenewPolicy?: boolean
  refPolicyNumber?: string
}

export interface GeneralInformation {
  userProfile: UserProfile | null
  policies: OpenApplication[] | null | undefined
  /** What brought the user to install the app, as JSON. */
  appsflyerConversionData: string
}

const initial: GeneralInformation = {
  userProfile: null,
  policies: null,
  appsflyerConversionData: '',
}

const generalInformation = defineState({
  name: 'generalInformation',
  initial,
  user: ['userProfile', 'policies'],
})
const { field } = generalInformation
export const { write: writeGeneralInformation } = generalInformation

/** The occupation that the user words. */
export const ID_OTHER_OPTION_OCCUPATION = '17'

export const GeneralInformationSelectors = {
  userProfileSelector: field('userProfile'),
  phoneSeletor: (state: RootState) => field('userProfile')(state)?.mobileNumber,
  policiesSelector: field('policies'),
  appsflyerConversionDataSelector: field('appsflyerConversionData'),
  /** The code of the friend by whose link the app was installed, as the attribution service wrote it. */
  referralCodeSelector(state: RootState) {
    const installation = parseJson(field('appsflyerConversionData')(state))
    return (installation as { data?: { referralCode?: string } } | undefined)?.data?.referralCode || undefined
  },

  relationshipSelector: selectList('relations'),
  relationshipBeneficiarySelector: selectList('relationsBeneficiary'),
  waitingPeriodGroupRelationSelector: selectList('waitingPeriodGroupRelation'),
  annualAmountSelector: selectList('annualAmount'),
  carrierListSelector: selectList('carriersMaster'),
  ridersSelector: selectList('riders'),
  emiMasterSelector: selectList('emiMaster'),
  insuredPeriodBillingProtectionSelector: selectList('insuredPeriodBillingProtection'),
  insuredPeriodSelector: remoteDocument<MasterRecord[]>('insuredPeriodJson'),
  carsSelector: selectList('cars'),
  pdCarsSelector: selectList('pdCars'),
}
