/*
 * Puts the scan of the policy holder's card above the fields that the card can fill. Whether these
 * are open goes through useScannedFields, which gets a check of the application: the identity is
 * complete, or the user has begun to change it. If the entry 'inputManually' is hidden, the fields
 * appear only once they are open; otherwise ByHand wraps them and can open them too.
 */
import { OfflineSettingService } from '@/backend'
import { Card, SectionTitle } from '@/components'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { Field, isEmpty, useFormValue, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { ByHand } from '../components/ByHand'
import { application } from '../journey/state'
import { useScannedFields } from '../sections/capture'
import { IdentityCapture } from './IdentityCapture'
import { needsOnlyPictures, needsSelfie } from './known'

const TOLD_BY_CARD = [
  'policyHolderNationalId',
  'policyHolderNidDateOfIssue',
  'policyHolderFullName',
  'policyHolderDateOfBirth',
  'policyHolderGender',
]

/**
 * One side alone doesn't count as a card.
 */
const hasCard = (form: Form) =>
  !isEmpty(form.get('nationalIdFrontLink')) && !isEmpty(form.get('nationalIdBackLink'))

/** Whether the fields have something to show from the start. */
function isIdentified(form: Form) {
  // A field that the application doesn't have can't be missing: without an entry for the gender,
  // an empty gender still leaves the identity complete.
  const isTold = TOLD_BY_CARD.every((id) => !form.entry(id) || !isEmpty(form.get(id)))
  // The links of the card aren't asked for here, since with a selfie the card may be the one on
  // file and not in the form.
  if (needsSelfie()) return isTold && !isEmpty(form.get('selfieLink'))
  return isTold && (!needsOnlyPictures() || hasCard(form))
}

/**
 * Takes the place of the scan when the headline is read-only; it opens a popup and leaves the form
 * as it is.
 */
const askToChangeCard = () =>
  OfflineSettingService.showPopupChangeNIDMessage({
    isShow: true,
    title: I18n.itSeemsLikeYouWantToChangeYourNIDCitizenCardInformation,
    actionButtonText: I18n.stillChangeNIDCitizenCard,
  })

/** The user has entered some of it by hand, and left. */
const isBegun = (form: Form) => TOLD_BY_CARD.some((id) => id in form.changes())

/** Who the policy holder is: scanned from the identity card, or entered by hand. */
export default function IdentitySection({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const [isOpen, setOpen] = useScannedFields(() => isIdentified(application) || isBegun(application))
  const isScanned = useFormValue(hasCard)
  const byHand = application.entry('inputManually')
  const isByHandHidden = !!byHand?.params?.isHidden
  const byHandTitle = getFlowFieldTitle(byHand)

  // Built ahead of the choice below, because both ways of showing them use the same inputs.
  const inputs = fields.map(({ id }) => <Field key={id} id={id} />)
  return (
    <>
      <SectionTitle title={getFlowFieldTitle(headline)} />
      <Card isForm>
        <IdentityCapture
          title={getFlowFieldTitle(application.entry('nationalIdSubJourney'))}
          onLocked={headline.readonly ? askToChangeCard : undefined}
        />
        {isByHandHidden ? (
          isOpen && inputs
        ) : (
          <ByHand title={byHandTitle} isOpen={isOpen} setOpen={setOpen} isScanned={isScanned}>
            {inputs}
          </ByHand>
        )}
      </Card>
    </>
  )
}
