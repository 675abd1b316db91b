import { getProductConfig, OfflineSettingService, withOverlay } from '@/backend'
import { toDay } from '@/core/day'
import { isAdultAge } from '@/core/insured'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { I18n } from '@/i18n'

import { askInsuredAge } from '../journey/insuredAge'
import { application, currentJourney } from '../journey/state'
import { isSamePerson } from './card'
import { needsOnlyPictures, profile } from './known'
import { birthdayOn, genderOn, type Gender } from './reading'
import type { Scan, Step } from './scan'

/** The profile tells the birthday of a user who was identified before, the card that of others. */
function birthdayOf({ pictures: { front } }: Scan) {
  const isKnown = !front || (needsOnlyPictures() && profile()?.kycCompleted)
  return isKnown ? toDay(profile()?.dateOfBirth) : birthdayOn(front.reading)
}

export const checkAge: Step = async (scan) => {
  const travelType = application.get('travelType')
  const trip = travelType ? { VIZEdedadIderazAdiz: travelType } : {}
  const answer = await withOverlay(() => askInsuredAge(birthdayOf(scan), trip))
  if (!answer) return false
  const { verdict, years } = answer
  if (verdict === 'unclear') OfflineSettingService.showSomethingWrong(true)
  else if (verdict === 'refused' || !isAdultAge(years)) globalNavigate(ScreenEnum.RequiredAgeScreen)
  else return true
  return false
}

const profileGender = (): Gender | undefined => {
  const gender = profile()?.gender
  return gender ? (gender === 'Male' ? 'M' : 'F') : undefined
}

const forOthersOnly = { F: 'thisProductIsAppliedForWoman', M: 'thisProductIsAppliedForAdam' } as const

/** What a card doesn't tell is taken from the product's own rule, the form or the profile. */
export const checkGender: Step = (scan) => {
  const { front } = scan.pictures
  const told = front ? genderOn(front.reading) : profileGender()
  const required = application.entry('policyHolderGender')
    ? getProductConfig(currentJourney().carrierProductId)?.requireGender
    : undefined
  if (required && told && told !== required) {
    void askUser('IdentityRefused', { title: I18n[forOthersOnly[required]] })
    return false
  }
  const known = (application.get('policyHolderGender') || profileGender()) as Gender | undefined
  const { isReadOnly } = application.state('policyHolderGender')
  scan.gender = told ?? required ?? known ?? (isReadOnly ? 'M' : undefined)
  return true
}

/** Whoever was identified before may have a new card, but not another person's. */
export const isSameHolder: Step = ({ uploaded: { front } }) => {
  const known = profile()
  if (!front || !known?.kycCompleted || known.customerModel?.nationalId === front.nationalId) return true
  const isSame = isSamePerson(known, { name: front.fullName, dateOfBirth: front.dateOfBirth })
  if (!isSame) globalNavigate(ScreenEnum.NidScreenNotMatch)
  return isSame
}

/** Whoever renews with a card of another number has to be the person who was insured so far. */
export const isSameInsured: Step = ({ uploaded: { front } }) => {
  const { get, entry } = application
  if (!front || !currentJourney().isRenewJourney || !entry('previousPolicyHolderNid')) return true
  if (front.nationalId && get('previousPolicyHolderNid') === front.nationalId) return true
  const isSame = isSamePerson(
    { name: get('insuredFullName'), dateOfBirth: get('insuredDateOfBirth') },
    { name: front.fullName, dateOfBirth: front.dateOfBirth },
  )
  if (!isSame) globalNavigate(ScreenEnum.NewNIDNotMatchOldNID)
  return isSame
}
