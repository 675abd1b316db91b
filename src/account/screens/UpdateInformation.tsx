/*
 * Lets users bring their own data up to date by scanning the identity card and completing the
 * fields. The form starts from the stored profile; the scanned card is kept beside it, and
 * saveProfile receives both. Saving leads to goOn and cancelling to leave, and both choose the
 * next screen by the route's flags. The email is handled apart from the form, by
 * EmailVerification, and saving doesn't wait for it.
 */
import { useState } from 'react'

import { identityVerificationBannerImg } from '@/assets/image/register-flow'
import { EmailVerification } from '@/auth'
import { GeneralInformationSelectors, GeneralInformationService } from '@/backend'
import { Button, Card, HtmlText, Screen, SectionTitle, Text, TextField } from '@/components'
import { StageBanner } from '@/components/banners'
import { lastBegun } from '@/core/begun'
import { globalGoBack, globalNavigate, ScreenEnum, useParams } from '@/core/navigation'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { askUser } from '@/core/questions'
import { RootStore, useRootSelector } from '@/core/state'
import { steps } from '@/core/steps'
import { EnrolmentHeader, type Card as IdentityCard } from '@/enrolment'
import { Field, FormContext, isComplete, useFormValue, useOwnForm } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { navigationToPlanDetail, PlanSelectors } from '@/plan'

import { CardScan } from '../information/CardScan'
import { profileFields, SHOWN } from '../information/fields'
import { entriesFrom, linksIn } from '../information/profile'
import { saveProfile } from '../information/save'

/**
 * Fills in where a function is required but there is nothing to do: a failed reload of the user
 * data, and a field that can't be edited.
 */
const nothing = () => {}

/** Users who had to prove their identity first return to the products: they had wanted to change nothing. */
async function leave(isToProve: boolean, isRenewFromJourney: boolean) {
  // Read straight from the store, since hooks can't be used outside a component.
  const plan = PlanSelectors.specificPlanSelector(RootStore.getState())
  // All three must hold: the identity had to be proved, a purchase was begun last, and its plan is
  // still in the store. Otherwise the user is asked before the entries are given up.
  if (isToProve && lastBegun()?.kind === 'purchase' && plan) {
    const { planId, productId, subCategoryId, insurerKey } = plan
    return navigationToPlanDetail({ planId, productId, subCategoryId, insurerKey, isBrowsing: true })
  }
  if (!(await askUser('AccountUpdateCancelAlert'))) return
  // The flag goes back along with the user, so the review still shows itself as part of the
  // renewal.
  globalNavigate(ScreenEnum.ReviewYourInformation, { isRenewFromJourney })
}

/**
 * Renewal is looked at first and wins even if the identity had to be proved as well. Only users
 * who had to prove it reach goOnAfterIdentity; when that reports that it led nowhere, they get the
 * same success page as everybody else.
 */
async function goOn(isToProve: boolean, isRenewFromJourney: boolean) {
  if (isRenewFromJourney) globalNavigate(ScreenEnum.SuccessfullyVerifiedYourIdentity)
  else if (!isToProve || !(await steps.goOnAfterIdentity())) {
    globalNavigate(ScreenEnum.AccountUpdateSuccessful)
  }
}

/** The user's own data: read from the identity card, and completed by hand. */
export default function UpdateInformation() {
  useLanguage()
  const {
    isKYCJourney = false,
    isSaleKYCJourney = false,
    isRenewFromJourney = false,
  } = useParams<'AccountUpdateInformation'>()
  const profile = useRootSelector(GeneralInformationSelectors.userProfileSelector)
  // The sale flag has its effect here alone, through the field rules that profileFields returns
  // for it.
  const form = useOwnForm(() => entriesFrom(profile ?? {}), profileFields(isSaleKYCJourney))
  const [card, setCard] = useState<IdentityCard>()
  // The fields are drawn only when there is something to fill them from: a card scanned just now,
  // or an identity check completed earlier. Comparing with true makes a missing profile count as
  // not completed.
  const isKnown = !!card || profile?.kycCompleted === true
  // Only chooses the heading above the scan; it has no say in whether the user can save.
  const hasPictures = isRenewFromJourney || !!card || !!linksIn(profile)
  // The hook stands before isKnown on purpose: after it, the && would skip the hook on some
  // renders, which React doesn't allow.
  const isReady = useFormValue(isComplete, form) && isKnown

  // If saving fails the user stays on this page, with the form and the scanned card still held
  // here for another try.
  async function save() {
    if (await saveProfile(form, card)) await goOn(isKYCJourney, isRenewFromJourney)
  }

  const button = (
    <Button
      title={isRenewFromJourney ? I18n.continue : I18n.updateProfileAccount}
      disabled={!isReady}
      onPress={save}
    />
  )
  return (
    <FormContext value={form}>
      <Screen
        header={
          <EnrolmentHeader
            isHiddenBack={isKYCJourney}
            onBackPress={globalGoBack}
            onCancelPress={() => void leave(isKYCJourney, isRenewFromJourney)}
          />
        }
        banner={<StageBanner picture={identityVerificationBannerImg} stage={I18n.personalInformation} />}
        foot={button}
      >
        <SectionTitle
          isFirst
          title={hasPictures ? I18n.scanNIDCitizenCard : I18n.scanNIDCitizenCardToUpdateInfo}
          note={isRenewFromJourney ? I18n.updateInformationRenewal : I18n.updateInformation}
        />
        <Card isForm>
          <CardScan card={card} onScanned={setCard} />
          {isKnown && SHOWN.map((id) => <Field key={id} id={id} />)}
        </Card>
        <SectionTitle title={I18n.contactInformation} />
        <Card isForm>
          {isRenewFromJourney && <Phone number={profile?.mobileNumber} />}
          <EmailVerification
            email={profile?.email ?? ''}
            isVerified={profile?.emailVerified === true}
            setEmail={(email) => email && void GeneralInformationService.getUserData().catch(nothing)}
          />
        </Card>
      </Screen>
    </FormContext>
  )
}

/** Users who renew a policy are reached at the number that they sign in with. */
const Phone = ({ number }: { number: string | undefined }) => (
  <>
    <HtmlText look="body" html={I18n.pleaseEnterTheContactInformationOfTheInsuredPerson} />
    <TextField
      label={I18n.mobilePhone}
      value={fmtPhoneNumberNot84(number) ?? ''}
      onChange={nothing}
      isOptional
      isReadOnly
    />
    <Text look="note" tone="success">
      {I18n.phoneNumberSuccessFullyVerified}
    </Text>
  </>
)
