import { OfflineSettingService } from '@/backend/settings'
import { IDLE_15_MINUTES_IN_MILISECOND, IDLE_30_DAYS_IN_MILISECOND } from '@/core/constants'
import { answerQuestion } from '@/core/questions'
import { endSession, getSession, type SessionEnd } from '@/core/session'
import { isInInnerPage } from '@/platform/innerPage'

let lastTouch = Date.now()
/** Unknown while the app is in front. */
let leftAt: number | undefined

function endAfter(idle: number, short: SessionEnd) {
  if (idle < IDLE_15_MINUTES_IN_MILISECOND || getSession() === 'guest') return
  answerQuestion('TakePictureMenuComponent', undefined)
  if (idle >= IDLE_30_DAYS_IN_MILISECOND) endSession('clear')
  // The re-login greets a known user; anybody else signs in by phone.
  else endSession(OfflineSettingService.getUserDidLogin() ? short : 'expire')
}

/** A user who signs in begins anew, however long they looked around before. */
export function restartIdleClock() {
  lastTouch = Date.now()
}

/** A talk is use, also while the phone lies at the ear or shows another app. */
export function noteUse() {
  restartIdleClock()
  if (leftAt !== undefined) leftAt = lastTouch
}

/**
 * A touch after a long rest leads to the sign-in screens. A user busy in a page within the app comes back as from
 * another app.
 */
export function noteTouch() {
  const idle = Date.now() - lastTouch
  restartIdleClock()
  endAfter(idle, isInInnerPage() ? 'lock' : 'expire')
}

export function noteLeaving() {
  leftAt = Date.now()
}

/** A user who comes back after a long absence confirms the mPIN over the screen they left. */
export function noteReturn() {
  restartIdleClock()
  if (leftAt === undefined) return
  const absence = Date.now() - leftAt
  leftAt = undefined
  endAfter(absence, 'lock')
}
