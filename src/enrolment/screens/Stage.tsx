import '../firstFields'
import '../fields'
import '../sections'
import {
  healthDeclarationBannerImg,
  identityVerificationBannerImg,
  paymentHolderBannerImg,
  policyHolderBannerImg,
  reviewInformationBannerImg,
} from '@/assets/image/register-flow'
import { Button, ProgressStrip, Screen, type PictureHandle } from '@/components'
import { StageBanner } from '@/components/banners'
import { getFlowFieldTitle } from '@/core/journeyFields'
import { findBy } from '@/core/lists'
import { FormContext, useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, PlanService } from '@/plan'
import { Sections } from '@/sections'

import { EnrolmentHeader } from '../components/EnrolmentHeader'
import { WaysToPay } from '../components/WaysToPay'
import { RegisterFlowService } from '../journey/service'
import { mayContinue } from '../journey/stageCheck'
import { application, useJourney, useJourneyFields } from '../journey/state'
import { remindOfCode } from '../promotion/codes'

const banners: Record<string, PictureHandle> = {
  IDENTITY: identityVerificationBannerImg,
  UNDERWRITING: healthDeclarationBannerImg,
  VERIFY: reviewInformationBannerImg,
  REVIEW: reviewInformationBannerImg,
  PAYMENT: paymentHolderBannerImg,
  PAYMENT_WAITING: paymentHolderBannerImg,
}

function Stage() {
  useLanguage()
  const journey = useJourney()
  const { applicationStage, total = 0, stageNo = 0 } = journey
  const isPaid = applicationStage.startsWith('PAYMENT')
  const title = getFlowFieldTitle(findBy(useJourneyFields(), 'id', 'screenTitle'))
  const product = getProductName(PlanService.getPlanById(journey.carrierPlanId, journey.carrierProductId))
  const isReady = useFormValue((form) => mayContinue(journey, form), application)
  return (
    <FormContext value={application}>
      <Screen
        header={
          <>
            <EnrolmentHeader isHiddenBack={!journey.isBackAllowed && stageNo > 1} />
            {total > 0 && <ProgressStrip steps={total} current={stageNo} />}
          </>
        }
        banner={
          <StageBanner
            picture={banners[applicationStage] ?? policyHolderBannerImg}
            product={product}
            stage={title}
          />
        }
        foot={
          !isPaid && (
            <Button
              title={I18n.continue}
              disabled={!isReady}
              onPress={() => !remindOfCode() && RegisterFlowService.submitFormField()}
            />
          )
        }
      >
        {isPaid ? <WaysToPay /> : <Sections />}
      </Screen>
    </FormContext>
  )
}

/** Any stage of an application. Each begins anew, so that nothing of the one before remains. */
export default function StageScreen() {
  const { processId, currentStage } = useJourney()
  return <Stage key={`${processId}/${currentStage}`} />
}
