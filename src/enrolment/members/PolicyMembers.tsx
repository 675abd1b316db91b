/*
 * Shows the insured people of a policy from the route parameters, without reading a form. Members
 * are renamed to the fields that MemberCards gets, grouped by trip type and age, and passed on
 * with the matching kind.
 */
import { checkGeneralSetting } from '@/backend'
import { isAdult } from '@/core/insured'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { useParams } from '@/core/navigation'
import { TravelTypeEnum } from '@/core/travel'
import { useLanguage } from '@/i18n'

import { adultsAndChildren } from './groups'
import { membersKind } from './kinds'
import { MemberCards } from './MemberCards'

/** Everybody whom a bought policy insures. */
export default function MemberListTravelPoliciesScreen() {
  useLanguage()
  const { travelPolicyType, insuredTravelMembers, productId } = useParams<'MemberListTravelPoliciesScreen'>()
  const members = insuredTravelMembers.map(({ customerName, name, dob, nid, ...member }, index) => ({
    ...member,
    name: customerName || name,
    dateOfBirth: dob,
    nationalId: nid,
    number: index + 1,
  }))
  const groups =
    travelPolicyType === TravelTypeEnum.GROUP
      ? [{ members }]
      : adultsAndChildren(members, ({ dateOfBirth }) => !isAdult(dateOfBirth))
  const isTrip =
    !productId || checkGeneralSetting(GeneralSettingPropertyEnum.ProductShowInforCardTrip, productId)
  // A trip without a type is told as a family's. For a product that isn't a trip the type is
  // dropped, so membersKind goes by the product or falls back to household.
  const kind = membersKind(productId, isTrip ? travelPolicyType || TravelTypeEnum.FAMILY : undefined)
  return <MemberCards kind={kind} groups={groups} />
}
