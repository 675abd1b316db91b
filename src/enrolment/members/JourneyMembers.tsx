import { PersonCoverOptionEnum } from '@/core/insured'
import { useFormValue, type Form } from '@/forms'

import { insuredPlaces } from '../journey/members'
import { application } from '../journey/state'
import { groupsOf } from './groups'
import { MemberCards } from './MemberCards'
import { useMembersKind } from './useMembersKind'

const memberAt = ({ get }: Pick<Form, 'get'>, place: number) => ({
  name: get(`insuredFullName_${place}`),
  dateOfBirth: get(`insuredMemberDob_${place}`),
  gender: get(`insuredGender_${place}`),
  passport: get(`insuredPassportNumber_${place}`),
  nationalId: get(`insuredNationalId_${place}`),
  relation: place === 0 ? PersonCoverOptionEnum.FieldMe : get(`policyHolderRelation_${place}`),
})

/** Everybody whom the open application insures. */
export default function RenderMemberListTravelScreen() {
  const kind = useMembersKind()
  const groups = useFormValue(
    (form) =>
      groupsOf(kind, insuredPlaces(form)).map(({ members, ...group }) => ({
        ...group,
        members: members.map((place, index) => ({
          ...memberAt(form, place),
          number: kind.isFamily ? index + 1 : place + 1,
        })),
      })),
    application,
  )
  return <MemberCards kind={kind} groups={groups} />
}
