/*
 * Draws one person of a claim under review: a card head with picture, name and note, then a row
 * for each of the group's fields that is filled in. The one component serves either of two people,
 * and finds out which by the name field that has a value.
 */
import { GeneralInformationSelectors } from '@/backend'
import { Card, Picture, SectionTitle } from '@/components'
import { CardHead, CardPart } from '@/components/cards'
import { getPersonImage } from '@/components/pictures/people'
import { labelText, masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { isEmpty, useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { ReviewRows } from '@/review'
import type { SectionProps } from '@/sections'

const NAMES = ['claimantName', 'insuredPersonName']

/** Who claims, or for whom. */
export function Person({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const relations = useRootSelector(GeneralInformationSelectors.relationshipSelector)
  const relation = useFormValue(({ get }) => get('policyHolderRelation'))
  // An empty field is left out here, so the rows below and the search for a name work on the same
  // list.
  const told = useFormValue((form) => fields.flatMap(({ id }) => (isEmpty(form.get(id)) ? [] : [id])))
  const nameId = told.find((id) => NAMES.includes(id))
  // Hooks have to run on every render, so a missing name is read as '' and the head is left out.
  const name = useFormValue(({ get }) => (nameId ? get(nameId) : ''))
  const isClaimant = nameId === 'claimantName'
  // Without a name this reads the insured person's gender, which then goes unseen.
  const gender = useFormValue(({ get }) => get(isClaimant ? 'claimantGender' : 'insuredPersonGender'))
  return (
    <>
      <SectionTitle title={labelText(headline.params)} />
      <Card isList>
        {name ? (
          <CardPart>
            <CardHead
              start={<Picture source={getPersonImage(gender)} size={32} />}
              title={name}
              note={isClaimant ? I18n.me : masterText(findBy(relations, 'Id', relation))}
            />
          </CardPart>
        ) : null}
        <ReviewRows isLabelBold ids={told} />
      </Card>
    </>
  )
}
