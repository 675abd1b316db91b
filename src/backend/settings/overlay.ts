import { onSessionEnd } from '@/core/session'

import { writeSettings } from './state'

/** The loading overlay covers the app for as long as anyone holds it. */
const holders = new Set<symbol>()

function hold(holder: symbol, isHeld: boolean) {
  if (isHeld) holders.add(holder)
  else holders.delete(holder)
  writeSettings({ isShowGlobalLoading: holders.size > 0 })
}

const several = Symbol('several')

/** For steps that begin in one place and end in another; these share one hold. */
export const updateShowGlobalLoading = (isShown: boolean) => hold(several, isShown)

/** Covers the app while a task runs, however it ends. */
export async function withOverlay<Result>(task: () => Promise<Result>): Promise<Result> {
  const own = Symbol('task')
  hold(own, true)
  try {
    return await task()
  } finally {
    hold(own, false)
  }
}

// What still runs for a user who has left must not cover the sign-in.
onSessionEnd((end) => {
  if (end === 'lock') return
  holders.clear()
  hold(several, false)
})
