import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { isEmpty, type Form } from '@/forms'
import type { Step } from '@/stages'
import { EventNameTrackEnum, EventPropsTrackEnum as Property, setCTCustomEvent } from '@/tracking'

import { consentIds } from '../../journey/corrections'
import { RegisterFlowService } from '../../journey/service'
import { application } from '../../journey/state'
import type { JourneyInfo } from '../../journey/types'
import { aboutPurchase } from '../reports'

/** One that was never answered, nor came with an answer, holds nothing back. */
function isRefused(form: Form, id: string) {
  const isAgreed = form.get(id)
  const wasAnswered = id in form.changes() || !isEmpty(form.entry(id)?.value)
  return !isAgreed && wasAnswered
}

/** Whether all is agreed to, and nothing that was begun waits for its end. */
export const mayCheckOut = (_: JourneyInfo, form: Form) =>
  consentIds.every((id) => !isRefused(form, id)) && form.ids().every((id) => !form.state(id).isHeld)

/** The insurer signs up customers who come to this stage: nothing can be changed after it. */
export const isRegistration = ({ currentStage }: JourneyInfo) =>
  checkGeneralSetting(GeneralSettingPropertyEnum.StageSpecialProductLife, currentStage)

/** Whether the product is sold by agents of one partner, and none is named. */
export function isAgentMissing({ carrierProductId }: JourneyInfo) {
  const { ProductsOnlyForZUZIvuro } = GeneralSettingPropertyEnum
  return (
    checkGeneralSetting(ProductsOnlyForZUZIvuro, carrierProductId) &&
    !!application.entry('agentCode') &&
    isEmpty(application.get('agentCode'))
  )
}

export const hasAgent: Step<JourneyInfo> = (journey) => {
  if (!isAgentMissing(journey)) return true
  void askUser('PopupWarningInputZUZIvuro')
  return false
}

export const isSure: Step<JourneyInfo> = async (journey) => {
  const isFinal = isRegistration(journey)
  const isSigned = journey.carrierProductId === ProductIdEnum.TERM_LIFE
  if (!isFinal && !isSigned) return true
  return !!(await askUser('ReviewESignConfirmModal', { isRegistration: !isSigned }))
}

/** Sends the review, and tells how that went. */
export async function checkOut() {
  const about = aboutPurchase()
  const { data, error } = await RegisterFlowService.submitFormField()
  setCTCustomEvent(EventNameTrackEnum.CheckoutInitiated, {
    ...about,
    ...(!data && { [Property.FailureReason]: error?.error?.message ?? null }),
  })
}
