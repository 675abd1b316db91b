import { getReasonErrorMessage } from '../errors/firstReason'
import { navigationToLogIn } from '@/core/navigation'
import { AuthenticationSelectors, endSession, currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { showWarning } from '@/core/toast'
import { I18n } from '@/i18n'

import { EndPointEnum } from '../endPoints'
import { BackEndErrorEnum } from '../errors/reasons'
import { OfflineSettingService } from '../settings'
import type { HttpFailure } from './result'

const SERVER_FAULTS = [500, 502]

const isKnownUser = () => !!currentUserId()

function askForConsent() {
  navigationToLogIn()
  if (isKnownUser()) endSession('clear')
  // Last, since popups go with the session in which they were raised.
  OfflineSettingService.setPopupDecreeConsent(true)
}

function expireSession() {
  if (!isKnownUser()) return
  endSession('expire')
  showWarning(I18n.expiredSession)
}

/** A dialog tells of a fault, but where the re-login lies over it, the caller must tell. */
function tellFault() {
  const isCovered = AuthenticationSelectors.isShowEndSessionSelector(RootStore.getState())
  if (!isCovered) OfflineSettingService.showSomethingWrong(true)
  return !isCovered
}

/**
 * What the whole app does about a failed answer before the caller hears of it. Only the backend itself may end
 * the session, so `backendAddress` is absent for answers of other hosts.
 */
export function reactTo(failure: HttpFailure, backendAddress: string | undefined, isQuiet?: boolean) {
  if (!isQuiet && SERVER_FAULTS.includes(failure.status)) failure.isTold = tellFault()
  if (failure.status !== 400 || !backendAddress) return
  if (getReasonErrorMessage(failure.error?.error?.errors) === BackEndErrorEnum.APP_USAGE_CONSENT)
    askForConsent()
  else if (backendAddress.includes(EndPointEnum.RefreshToken)) expireSession()
}
