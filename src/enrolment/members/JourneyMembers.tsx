/*
 * Collects the insured people from the open application and hands them, in groups, to
 * `MemberCards` to be read. The values are picked inside `useFormValue`, with the application
 * named as the form.
 */
import { getNameJsonById } from '@/core/choices'
import { PersonCoverOptionEnum } from '@/core/insured'
import { labelText } from '@/core/label'
import { useFormValue, type Form } from '@/forms'

import { insuredPlaces } from '../journey/members'
import { application } from '../journey/state'
import { groupsOf } from './groups'
import { MemberCards } from './MemberCards'
import { useMembersKind } from './useMembersKind'

/**
 * An entry that is missing has no options to look in; the chosen value is turned into words
 * through those of its own field.
 */
const relationWordsAt = ({ get, entry }: Pick<Form, 'get' | 'entry'>, id: string) =>
  labelText(getNameJsonById(entry(id)?.options, get(id)))

/**
 * The holder has no relation field to read: place 0 gets `FieldMe`, by which `MemberCard` knows
 * the holder.
 */
const memberAt = (form: Pick<Form, 'get' | 'entry'>, place: number) => ({
  name: form.get(`insuredFullName_${place}`),
  dateOfBirth: form.get(`insuredMemberDob_${place}`),
  gender: form.get(`insuredGender_${place}`),
  passport: form.get(`insuredPassportNumber_${place}`),
  nationalId: form.get(`insuredNationalId_${place}`),
  relation: place === 0 ? PersonCoverOptionEnum.FieldMe : form.get(`policyHolderRelation_${place}`),
  relationWords: place === 0 ? undefined : relationWordsAt(form, `policyHolderRelation_${place}`),
})

/** Everybody whom the open application insures. */
export default function RenderMemberListTravelScreen() {
  const kind = useMembersKind()
  // A family counts within each group, so the child at place 2 is number 1; elsewhere place 2 is
  // number 3.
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
