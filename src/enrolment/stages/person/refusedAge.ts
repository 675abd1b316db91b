import { currentRouteName, globalGoBack, globalNavigate, ScreenEnum } from '@/core/navigation'

import { RegisterFlowService } from '../../journey/service'

/** To correct the birthday, or to insure somebody else. */
type Wish = 'edit' | 'again'

let answer: ((wish?: Wish) => void) | undefined

/** Tells that the product doesn't take somebody of that age; no answer from whoever leaves the application. */
export function askAfterRefusedAge() {
  globalNavigate(ScreenEnum.RequiredAgeScreen)
  return new Promise<Wish | undefined>((resolve) => {
    answer = resolve
  })
}

/** The page is gone: where the stage is there again, its question is, too. */
export function leaveRefusedAge() {
  answer?.(currentRouteName() === ScreenEnum.PolicyHolder ? 'edit' : undefined)
  answer = undefined
}

/** Where the age was read from a card, the choice lies one stage back. */
export function insureAnother() {
  if (!answer) return void RegisterFlowService.backCurrentProcess()
  answer('again')
  answer = undefined
  return globalGoBack()
}
