/*
 * Adds rows to the review: a notice about covered locations and the buttons by which a renewing
 * user corrects information or calls the hotline. For the button rows the field's value decides
 * whether they show, and the same field gives the label.
 */
import { Link, type SignName } from '@/components'
import { CardPart } from '@/components/cards'
import { labelText } from '@/core/label'
import { callHotline } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { Field, useForm } from '@/forms'
import { addReviewRows, type ReviewRow } from '@/review'
import type { SectionEntry } from '@/sections'

import { RegisterFlowService } from '../journey/service'

const button = (sign: SignName, press: (entry: SectionEntry | undefined) => unknown) =>
  function ReviewButton({ id }: { id: string }) {
    const entry = useForm().entry(id) as SectionEntry | undefined
    return (
      <CardPart>
        <Link sign={sign} title={labelText(entry?.params)} onPress={() => void press(entry)} />
      </CardPart>
    )
  }

/**
 * Takes the boolean and the text alike; a missing value hides the row.
 */
const isOn: ReviewRow['isShown'] = (value) => String(value) === 'true'

const Notice = ({ id }: { id: string }) => (
  <CardPart>
    <Field id={id} />
  </CardPart>
)

addReviewRows({ coveredLocationWarning: { View: Notice } })

// Users who renew a policy can put right what it says; where they can't, the hotline can.
addReviewRows({
  isEditablePolicyHolderInformation: {
    isShown: isOn,
    View: button('edit', () =>
      globalNavigate(ScreenEnum.ReviewYourInformation, { isRenewFromJourney: true }),
    ),
  },
  isEditableInsuredInformation: {
    isShown: isOn,
    View: button('edit', (entry) => RegisterFlowService.moveStage(entry?.params?.editScreenPrefix ?? '')),
  },
  contactHotlineForUpdateInsuredInformation: {
    // The hotline stands in only where editing is expressly off; if that field is missing, this
    // button stays hidden.
    isShown: (value, around) => isOn(value, around) && around.get('isEditableInsuredInformation') === 'false',
    View: button('help', callHotline),
  },
})
