import Constants from 'expo-constants'

import { createListeners } from '../listeners'
import { toLink } from '../webView/linkMessage'
import { isOpenable, isWebAddress, telephoneNumber } from './addresses'
import type { Links } from './types'

export { isWebAddress } from './addresses'
export type { Links } from './types'

const { subscribe, emit } = createListeners<string>()
// Read before anything changes the address bar.
const launchLink = location.pathname === '/' && !location.search ? undefined : location.href
// A partner's page may lead back to the app inside a frame of the app. Whoever shows that frame is to know the address.
if (launchLink && window.parent !== window) window.parent.postMessage(toLink(launchLink), location.origin)
// A link may carry what is nobody else's business, and opens once.
if (launchLink) history.replaceState(null, '', '/')
const hasDialler = /Android|iPhone|iPad/.test(navigator.userAgent)

// A phone hands a link of the app's own scheme back to the app.
const isOwn = (address: string) => address.startsWith(`${String(Constants.expoConfig?.scheme)}://`)

export const links: Links = {
  async open(address) {
    if (!isOpenable(address)) return false
    if (isOwn(address)) emit(address)
    else if (isWebAddress(address)) window.open(address, '_blank', 'noopener')
    else location.assign(address)
    return true
  },
  async dial(number) {
    if (hasDialler) location.assign(`tel:${telephoneNumber(number)}`)
    return hasDialler
  },
  openSettings: async () => false,
  getLaunchLink: async () => launchLink,
  subscribe,
}
