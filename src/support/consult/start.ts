/*
 * Starts a consultation about the purchase in the open application, either by a call in the app or
 * by the phone's dialler. A remote setting picks the way; both ways get the same purchase data,
 * talk to the gateway first and keep its answer in the application. The overlay spans the whole
 * run, up to the call screen or the dialler.
 */
import {
  GeneralInformationSelectors,
  getProductConfig,
  OfflineSettingSelector,
  showSystemError,
  withOverlay,
} from '@/backend'
import { contactHotline } from '@/core/constants'
import { callNumber } from '@/core/links'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { application, currentJourney } from '@/enrolment'

import { announce, isKnownExtension, makeExtension, type GatewayAnswer, type Purchase } from './gateway'

const RESPONSE = 'contactWithTel4Response'

/**
 * Missing values become empty texts, so the gateway gets all four members in any case. The product
 * name is the Vietnamese one, whatever language the app shows.
 */
function currentPurchase(): Purchase {
  const { processId, carrierProductId, carrierId } = currentJourney()
  return {
    process_id: String(processId ?? ''),
    product_id: carrierProductId ?? '',
    product_name: getProductConfig(carrierProductId)?.name?.vi ?? '',
    insurer_name: carrierId ?? '',
  }
}

/** The application tells later how the call centre was reached. */
function keep(answer: GatewayAnswer) {
  // JSON.stringify leaves out members that are undefined, so isTold, which matters only to the
  // screen, isn't stored.
  const told = JSON.stringify({ ...answer, isTold: undefined })
  if (application.entry(RESPONSE)) application.put({ [RESPONSE]: told })
}

/** The phone calls, when the app can't. */
async function callByPhone(purchase: Purchase) {
  const state = RootStore.getState()
  const { mobileNumber } = GeneralInformationSelectors.userProfileSelector(state) ?? {}
  // Awaited so that the announcement precedes the call, but its answer is only kept, not checked:
  // a gateway error still leads to dialling.
  keep(await announce(fmtPhoneNumberNot84(mobileNumber) ?? '', purchase))
  const { tel4VNHotLine } = OfflineSettingSelector.hotlineConfigsSelector(state)
  await callNumber(tel4VNHotLine || contactHotline)
}

/**
 * The user id serves as the extension, so without a user nothing happens. An extension that exists
 * already is as good as a new one and opens the call screen; another error is shown here unless a
 * dialog has told of it.
 */
async function callInApp(purchase: Purchase) {
  const extension = currentUserId()
  if (!extension) return
  const answer = await makeExtension(extension)
  keep(answer)
  if (!answer.error || isKnownExtension(answer)) {
    globalNavigate(ScreenEnum.Tel4VnDialCallScreen, { ...purchase, extension })
  } else if (!answer.isTold) showSystemError()
}

/** Brings the customer of the open application together with a consultant. */
export async function startConsult() {
  const isByPhone = OfflineSettingSelector.isVoIPBackupSolutionSelector(RootStore.getState())
  const call = isByPhone ? callByPhone : callInApp
  // What can't be sent has had its toast.
  await withOverlay(() => call(currentPurchase())).catch(() => {})
}
