import { globalNavigate, ScreenEnum } from '@/core/navigation'

let answer = (_isReady: boolean) => {}

/** Shows how a selfie succeeds; answers whether the user is ready to take it. */
export function showSelfieGuide() {
  answer(false)
  globalNavigate(ScreenEnum.GuideSelfieScreen)
  return new Promise<boolean>((resolve) => {
    answer = resolve
  })
}

export const leaveSelfieGuide = (isReady: boolean) => answer(isReady)
