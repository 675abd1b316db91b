import { Linking, Platform } from 'react-native'

import { isOpenable, telephoneNumber } from './addresses'
import type { Links } from './types'

export { isWebAddress } from './addresses'
export type { Links } from './types'

const isDone = (action: Promise<unknown>) =>
  action.then(
    () => true,
    () => false,
  )

const DIALLER = Platform.OS === 'ios' ? 'telprompt:' : 'tel:'

export const links: Links = {
  open: async (address) => isOpenable(address) && isDone(Linking.openURL(address)),
  dial: (number) => isDone(Linking.openURL(DIALLER + telephoneNumber(number))),
  openSettings: () => isDone(Linking.openSettings()),
  getLaunchLink: () =>
    Linking.getInitialURL().then(
      (address) => address ?? undefined,
      () => undefined,
    ),
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
