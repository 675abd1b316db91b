import { OfflineSettingService } from '@/backend/settings'
import { IDLE_15_MINUTES_IN_MILISECOND, IDLE_30_DAYS_IN_MILISECOND } from '@/core/constants'
import { endSession, type SessionEnd } from '@/core/session'
import { storage } from '@/platform/storage'

/** When the app was left, in milliseconds. The phone may end the app before its user is back. */
const LEFT_AT = 'LEFT_AT'

let lastTouch = Date.now()

function endAfter(idle: number, short: SessionEnd) {
  if (idle < IDLE_15_MINUTES_IN_MILISECOND || !OfflineSettingService.getUserDidLogin()) return
  OfflineSettingService.setShowMenuCamera(false)
  endSession(idle < IDLE_30_DAYS_IN_MILISECOND ? short : 'clear')
}

/** Whoever signs in begins anew, however long they looked around before. */
export function restartIdleClock() {
  lastTouch = Date.now()
}

/** A touch after a long rest leads to the sign-in screens. */
export function noteTouch() {
  const idle = Date.now() - lastTouch
  restartIdleClock()
  endAfter(idle, 'expire')
}

export const noteLeaving = () => storage.set(LEFT_AT, String(Date.now()))

/** Whoever comes back after a long absence confirms the mPIN over the screen they left. */
export function noteReturn() {
  restartIdleClock()
  const leftAt = storage.get(LEFT_AT)
  if (leftAt === undefined) return
  storage.remove(LEFT_AT)
  endAfter(Date.now() - Number(leftAt), 'lock')
}
