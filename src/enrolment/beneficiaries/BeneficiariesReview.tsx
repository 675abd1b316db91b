/*
 * Lists the named beneficiaries for review, each under a numbered heading with their relation. The
 * count kept in the form decides how many of the section's groups are shown, and the resulting
 * places lead to both the relations and the ids of the rows.
 */
import { Card, ItemHeading, Rows, SectionTitle } from '@/components'
import { CardPart } from '@/components/cards'
import { fieldIdOf } from '@/core/fieldId'
import { labelText } from '@/core/label'
import { useFormValue } from '@/forms'
import { useLanguage } from '@/i18n'
import { ReviewRows } from '@/review'
import { divideSection, type SectionProps } from '@/sections'

import { relationName } from './people'

const KINDS = [
  'beneficiaryFullName',
  'beneficiaryDateOfBirth',
  'beneficiaryGender',
  'beneficiaryNationalId',
  'beneficiaryBirthCertificate',
  'beneficiaryCompensationRatio',
  'beneficiaryPermanentCurrentAddress',
]

/** Who receives the benefit, and how much of it. */
export default function BeneficiariesReview({ group }: SectionProps) {
  useLanguage()
  // A value that is missing or not a number becomes 0, and the section then draws nothing.
  const count = useFormValue((form) => Number(form.get<unknown>('beneficiaries')) || 0)
  // Only the positions are kept: a count of 2 gives places 0 and 1. Slicing also means there are
  // never more places than groups in the section.
  const places = divideSection(group.fields)
    .groups.slice(0, count)
    .map((_, place) => place)
  const relations = useFormValue((form) => places.map((place) => relationName(form, place)))
  // Stands below the hooks, since React needs them to run in the same order on each render.
  if (!places.length) return null
  return (
    <>
      <SectionTitle title={labelText(group.headline.params)} />
      <Card isList>
        <Rows>
          {places.map((place) => (
            <CardPart key={place}>
              <ItemHeading title={`#${place + 1} - ${relations[place] ?? ''}`} />
              <ReviewRows isNumbered ids={KINDS.map((kind) => fieldIdOf(kind, place))} />
            </CardPart>
          ))}
        </Rows>
      </Card>
    </>
  )
}
