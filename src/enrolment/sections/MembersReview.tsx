/*
 * Lists the insured people on one card, to be read and not changed. Each person is put together
 * from the answers that share the place number of a group's headline, and a single switch in the
 * foot opens or closes the details of them all.
 */
import { useState } from 'react'

import { Card, Rows, SectionTitle } from '@/components'
import { FootBar } from '@/components/cards'
import { readFieldId } from '@/core/fieldId'
import { labelText, parseLabel } from '@/core/label'
import { useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { PersonCard } from '@/review'
import { divideSection, type SectionProps } from '@/sections'

/** Everybody who is insured besides the policy holder. */
export default function MembersReview({ group }: SectionProps) {
  useLanguage()
  const [isOpen, setOpen] = useState(false)
  // `flatMap` filters and converts in one go: an empty list adds nobody, an object adds one
  // person. Three groups of which two are used give two cards.
  const people = useFormValue(({ get }) =>
    divideSection(group.fields).groups.flatMap(({ headline: { id, params, value } }) => {
      // The headline carries only the relation; the name, birth date, gender and card number are
      // looked up by place, as in `insuredFullName_2`. An id without a place counts as 0.
      const { place = 0 } = readFieldId(id)
      if (!params?.isUsed) return []
      return {
        id,
        name: get(`insuredFullName_${place}`),
        dateOfBirth: get(`insuredMemberDob_${place}`),
        gender: get(`insuredGender_${place}`),
        nationalId: get(`insuredNationalId_${place}`),
        relation: parseLabel(value as string | null),
      }
    }),
  )
  return (
    <>
      <SectionTitle title={labelText(group.headline.params)} />
      <Card
        isList
        foot={
          <FootBar
            title={isOpen ? I18n.hideMemberDetail : I18n.showMemberDetail}
            isOpen={isOpen}
            onPress={() => setOpen(!isOpen)}
          />
        }
      >
        <Rows>
          {people.map(({ id, relation, ...person }) => (
            <PersonCard key={id} {...person} relation={labelText(relation)} isOpen={isOpen} />
          ))}
        </Rows>
      </Card>
    </>
  )
}
