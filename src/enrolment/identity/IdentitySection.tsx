import { StyleSheet, View } from 'react-native'

import { OfflineSettingService } from '@/backend'
import { Button, Card, Link, SectionTitle, SeparateLine, Text } from '@/components'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore } from '@/core/state'
import { Field, isEmpty, useFormValue, type Form } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { getEventsTrackByPlan, PlanSelectors } from '@/plan'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

import type { SectionProps } from '@/sections'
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

const hasCard = (form: Form) =>
  !isEmpty(form.get('nationalIdFrontLink')) && !isEmpty(form.get('nationalIdBackLink'))

/** Whether the fields have something to show from the start. */
function isIdentified(form: Form) {
  const isTold = TOLD_BY_CARD.every((id) => !form.entry(id) || !isEmpty(form.get(id)))
  if (needsSelfie()) return isTold && !isEmpty(form.get('selfieLink'))
  return isTold && (!needsOnlyPictures() || hasCard(form))
}

function reportPictures() {
  const state = RootStore.getState()
  setCTCustomEvent(EventNameTrackEnum.AssetPicturesInserted, {
    [EventPropsTrackEnum.Identity]: AuthenticationSelectors.userIdSelector(state),
    ...getEventsTrackByPlan(PlanSelectors.specificPlanSelector(state)),
  })
}

const askToChangeCard = () =>
  OfflineSettingService.showPopupChangeNIDMessage({
    isShow: true,
    title: I18n.itSeemsLikeYouWantToChangeYourNIDCitizenCardInformation,
    actionButtonText: I18n.stillChangeNIDCitizenCard,
  })

/** Who the policy holder is: scanned from the identity card, or entered by hand. */
export default function IdentitySection({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const [isOpen, setOpen] = useScannedFields(() => isIdentified(application))
  const isScanned = useFormValue(hasCard)
  const byHand = application.entry('inputManually')
  const isByHandHidden = !!byHand?.params?.isHidden
  const byHandTitle = getFlowFieldTitle(byHand)

  function open() {
    setOpen(true)
    reportPictures()
  }

  return (
    <>
      <SectionTitle title={getFlowFieldTitle(headline)} />
      <Card isForm>
        <IdentityCapture
          title={getFlowFieldTitle(application.entry('nationalIdSubJourney'))}
          onLocked={headline.readonly ? askToChangeCard : undefined}
          onDone={open}
        />
        {!isByHandHidden && !isScanned && <SeparateLine title={I18n.or} />}
        {!isByHandHidden && !isOpen && (
          <Button look="second" title={byHandTitle} onPress={() => setOpen(true)} />
        )}
        {!isByHandHidden && isOpen && (
          <View style={styles.head}>
            <Text look="name" style={styles.title}>
              {byHandTitle}
            </Text>
            <Link title={I18n.hide} onPress={() => setOpen(false)} />
          </View>
        )}
        {isOpen && fields.map(({ id }) => <Field key={id} id={id} />)}
      </Card>
    </>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
})
