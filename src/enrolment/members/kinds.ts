/*
 * Holds the wording, pictures and limits for each way in which a policy insures people together.
 * The kinds build on one another by spreading, and membersKind picks one by product first and by
 * trip type second. The member screens then read the chosen kind instead of testing products
 * themselves.
 */
import {
  backgroundButtonProcessFamilyInfo,
  backgroundButtonProcessInfo,
  employeesInformationBG,
  employeesInformationIcon,
  familyAccidentInformationBG,
  familyAccidentInformationLogo,
} from '@/assets/image/members'
import { travelFamilyIcon, travelGroupIcon } from '@/assets/image/travel'
import type { PictureHandle } from '@/components'
import { ProductIdEnum } from '@/core/products'
import { TravelTypeEnum } from '@/core/travel'
import type { TextKey } from '@/i18n'

/** How a policy speaks of the people whom it insures together. */
export interface MembersKind {
  /** Besides the policy holder. */
  most: number
  picture: PictureHandle
  /** Lies behind the way to their list. */
  background: PictureHandle
  /** Heads their list while it is filled in, and when it is read. */
  title: TextKey
  readTitle: TextKey
  listTitle: TextKey
  listText: TextKey
  personTitle: TextKey
  columnTitle: TextKey
  /** What they are known by. */
  paper: 'passport' | 'nationalId'
  /**
   * MembersTable turns the first line break in this text into a space, to fit its head.
   */
  paperTitle: TextKey
  /**
   * Follows the birthday of the person at place 0 in MembersTable.
   */
  holder: TextKey
  /** Adults and children have places of their own. */
  isFamily?: true
}

/**
 * The base of the other kinds: a change here reaches each of them that doesn't override the value.
 * With most at 9, ten people can be insured, the policy holder included.
 */
const trip = {
  most: 9,
  picture: travelGroupIcon,
  background: backgroundButtonProcessInfo,
  title: 'groupMembersInformationTitle',
  readTitle: 'groupMembersInformationTitle',
  listTitle: 'memberList',
  listText: 'pleaseCompleteMemberSProfileOfYourTrip',
  personTitle: 'insuredPersonInformation',
  columnTitle: 'membersInformation',
  paper: 'passport',
  paperTitle: 'passportNo',
  holder: 'policyHolder',
} as const satisfies MembersKind

const familyTrip: MembersKind = {
  ...trip,
  most: 4,
  picture: travelFamilyIcon,
  background: backgroundButtonProcessFamilyInfo,
  readTitle: 'familyMembersInformationTitle',
  isFamily: true,
}

/**
 * Keeps the limit of 9 from trip and sets no isFamily, so groupsOf leaves its people in one
 * undivided list.
 */
const household: MembersKind = {
  ...trip,
  picture: familyAccidentInformationLogo,
  background: familyAccidentInformationBG,
  title: 'familyMembersInformationTitle',
  readTitle: 'familyMembersInformationTitle',
  listText: 'pleaseCompleteMemberSProfileFamily',
  paper: 'nationalId',
  paperTitle: 'familyNIDCitizenCard',
  holder: 'policyHolderWithoutInsured',
}

/**
 * Takes its paper, the national id, from household and not from trip.
 */
const employees: MembersKind = {
  ...household,
  most: 20,
  picture: employeesInformationIcon,
  background: employeesInformationBG,
  title: 'employeesInformation',
  readTitle: 'employeesInformationReviewDetail',
  listTitle: 'employeesList',
  listText: 'employeesMemberListDesc',
  personTitle: 'insuredPersonInformationEnterLine',
  columnTitle: 'employeesInformationSEPReview',
  paperTitle: 'nidCitizenCardSEP',
  holder: 'policyHolder',
}

const byProduct: Partial<Record<string, MembersKind>> = {
  [ProductIdEnum.FAMILY_ACCIDENT]: household,
  [ProductIdEnum.SELF_EMPLOYEE_PROTECTION]: employees,
}
const byTrip: Partial<Record<string, MembersKind>> = {
  [TravelTypeEnum.GROUP]: trip,
  [TravelTypeEnum.INDIVIDUAL]: familyTrip,
  [TravelTypeEnum.FAMILY]: familyTrip,
}

/**
 * The product wins over the trip: SELF_EMPLOYEE_PROTECTION gives employees whatever the travel
 * type. If neither is known, or both are left out, the result is household.
 */
export const membersKind = (productId = '', travelType = '') =>
  byProduct[productId] ?? byTrip[travelType] ?? household
