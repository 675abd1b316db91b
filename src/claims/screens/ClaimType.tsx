/*
 * Lets the user choose what happened and begins a claim of that type. A claim that is already open
 * sets the first choice, and on the same policy it may have to give way, which needs the user's
 * consent. Consent is sought on choosing or on continuing, but the open claim is cancelled only on
 * continuing, just before the new one begins.
 */
import { useState } from 'react'

import { claimQuestionsBanner } from '@/assets/image/banner-claim'
import { OfflineSettingSelector } from '@/backend'
import { Button, Card, HtmlText, Notice, Screen, SelectField, Stack, Text } from '@/components'
import { StageBanner } from '@/components/banners'
import { labelText, type Label } from '@/core/label'
import { globalGoBack, useParams } from '@/core/navigation'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { leaveJourney } from '@/enrolment'
import { I18n, markWords, useLanguage } from '@/i18n'

import { ClaimHeader } from '../ClaimHeader'
import { beginClaim, cancelClaim } from '../journey/service'
import { currentClaim } from '../journey/state'

interface ClaimType extends Label {
  type: string
}

/** What happened to the insured person, which begins the claim. */
export default function ClaimTypeScreen() {
  useLanguage()
  const {
    policyId,
    memberInsuredId: memberId,
    productId,
    members,
  } = useParams<'ClaimQuestionStep1InitiateScreen'>()
  const all = useRootSelector(OfflineSettingSelector.claimTypeListSelector) as unknown as ClaimType[]
  // This product covers accidents alone as far as the list goes; the others are offered every
  // type.
  const types = productId === ProductIdEnum.PAD ? all.filter(({ type }) => type === 'accidentClaim') : all
  // The open claim is read once, when the screen is first drawn; later choices belong to the user.
  const [chosen, setChosen] = useState(() => (currentClaim().processId ? currentClaim().type : undefined))
  const [agreed, agree] = useState<string>()
  // Looked up again because the choice may not be on offer: an open 'maternity' claim is not among
  // the types of a product narrowed to 'accidentClaim'. Then nothing is selected and the button
  // stays disabled.
  const type = types.find((one) => one.type === chosen)?.type

  /** The claim that is open on this policy would have to go. */
  function replacesOpenClaim(next: string) {
    const open = currentClaim()
    // With member 11 and 'maternity' open on policy 5, member 12 replaces it even with the same
    // type. The same member and type do not, nor does a claim on another policy.
    return open.policyId === policyId && (open.memberId !== memberId || open.type !== next)
  }

  /** Whether its answers may go, which is asked once. */
  async function mayReplace(next: string) {
    // Consent holds for one type: after agreeing to 'maternity', continuing with it asks no more,
    // while switching to another type asks afresh.
    if (next !== agreed && !(await askUser('ChangeQuestionWarning'))) return false
    agree(next)
    return true
  }

  // On refusal the state is not touched, so the field goes on showing the former choice.
  async function choose(next: string) {
    if (!replacesOpenClaim(next) || (await mayReplace(next))) setChosen(next)
  }

  async function begin() {
    if (!type) return
    // With another member, the type of the open claim may have been left as it was.
    if (replacesOpenClaim(type) && !((await mayReplace(type)) && (await cancelClaim()))) return
    // Reached only if nothing had to go or the cancelling succeeded.
    await beginClaim({ memberId, policyId, type }, members ?? [])
  }

  const leave = () =>
    void leaveJourney(currentClaim().processId ? undefined : I18n.yourInformationHasNotBeenSaved)

  return (
    <Screen
      header={<ClaimHeader onBackPress={globalGoBack} onCancelPress={leave} />}
      banner={
        <StageBanner picture={claimQuestionsBanner} product={I18n.justNewClaim} stage={I18n.claimQuestions} />
      }
      foot={<Button title={I18n.continue} disabled={!type} onPress={begin} />}
    >
      <Stack isFirst>
        <Text look="body">{I18n.youNeedToAnswerTheFollowingQuestions}</Text>
        <Card isForm>
          <SelectField
            isOptional
            label={I18n.toStartCouldYouTellUsMoreAboutWhatHappened}
            value={type}
            onChange={choose}
            options={types.map((one) => ({ id: one.type, name: labelText(one) }))}
            hint={I18n.selectAnswer}
            title={I18n.whatHappened}
            below={
              <Notice>
                <HtmlText html={markWords(I18n.inCaseYouWantToClaimForDeathInsuredPerson, ['Death'])} />
              </Notice>
            }
          />
        </Card>
      </Stack>
    </Screen>
  )
}
