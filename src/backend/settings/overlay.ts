import { writeSettings } from './state'

let holders = 0
const show = () => writeSettings({ isShowGlobalLoading: holders > 0 })

function hold() {
  holders += 1
  show()
  let isHeld = true
  return () => {
    if (!isHeld) return
    isHeld = false
    holders -= 1
    show()
  }
}

let release: (() => void) | undefined

/** The loading overlay covers the app for as long as anyone holds it. */
export const overlay = {
  hold,
  /** For steps that begin in one place and end in another; these share one hold. */
  set(isShown: boolean) {
    if (isShown) release ??= hold()
    else {
      release?.()
      release = undefined
    }
  },
}

/** Covers the app while a task runs, however it ends. */
export async function withOverlay<Result>(task: () => Promise<Result>): Promise<Result> {
  const letGo = hold()
  try {
    return await task()
  } finally {
    letGo()
  }
}
