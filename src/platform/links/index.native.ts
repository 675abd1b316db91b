/*
 * Passes addresses and phone numbers to the system, which picks the app that takes them, and
 * reports the links that reach this app.
 */
import { Linking, Platform } from 'react-native'

import { succeeds } from '../succeeds'
import { isOpenable, telephoneNumber } from './addresses'
import type { Links } from './types'

export { isWebAddress } from './addresses'
export type { Links } from './types'

/**
 * With telprompt: an iPhone asks before it calls.
 */
const DIALLER = Platform.OS === 'ios' ? 'telprompt:' : 'tel:'

export const links: Links = {
  // A refused scheme answers false without the system being asked.
  open: async (address) => isOpenable(address) && succeeds(Linking.openURL(address)),
  dial: (number) => succeeds(Linking.openURL(DIALLER + telephoneNumber(number))),
  openSettings: () => succeeds(Linking.openSettings()),
  // A failure reads as a start without a link.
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
