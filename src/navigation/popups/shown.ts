import { AuthenticationSelectors } from '@/core/session'
import { RootStore, type RootState } from '@/core/state'

import { popups as looks } from '../features'
import type { Stack } from '../routes'
import { popups, type PopupName } from './table'

const names = (Object.keys(popups) as PopupName[]).filter((name) => looks[name])

export const popupsShown = (stack: Stack, state: RootState) =>
  names.filter(
    (name) => !popups[name].isCover && popups[name].stacks.includes(stack) && popups[name].isShown(state),
  )

export const coverShown = (stack: Stack, state: RootState) =>
  names.findLast(
    (name) => popups[name].isCover && popups[name].stacks.includes(stack) && popups[name].isShown(state),
  )

/** A popup belongs to the session in which it was raised. */
export function closePopupsWithSession() {
  const isSignedIn = () => AuthenticationSelectors.isAuthenticatedSelector(RootStore.getState())
  let wasSignedIn = isSignedIn()
  return RootStore.subscribe(() => {
    if (isSignedIn() === wasSignedIn) return
    wasSignedIn = !wasSignedIn
    for (const { isShown, close } of Object.values(popups)) if (isShown(RootStore.getState())) close?.()
  })
}
