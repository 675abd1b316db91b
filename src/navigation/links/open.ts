import { currentRouteName, ScreenEnum } from '@/core/navigation'
import { AuthenticationSelectors, getSession, onSessionEnd } from '@/core/session'
import { RootStore } from '@/core/state'

import { stackShown } from '../stackShown'
import { readAddress } from './address'
import { linking, type Link, type LinkParams } from './table'

/** The values of a pattern's parameters, when the parts fit it. */
function match(pattern: string, parts: readonly string[]): LinkParams | undefined {
  const places = pattern.split('/')
  if (places.length !== parts.length) return undefined
  if (!places.every((place, index) => place.startsWith(':') || place === parts[index])) return undefined
  return Object.fromEntries(
    places.flatMap((place, index) => (place.startsWith(':') ? [[place.slice(1), parts[index] ?? '']] : [])),
  )
}

const pick = (query: LinkParams, names: readonly string[] = []) =>
  Object.fromEntries(names.flatMap((name) => (query[name] === undefined ? [] : [[name, query[name]]])))

function find(address: string) {
  const read = readAddress(address)
  if (!read) return undefined
  for (const link of linking) {
    const params = match(link.path, read.parts)
    if (params) return { ...link, params: { ...pick(read.query, link.query), ...params } }
  }
  return undefined
}

/** The last link that came while no user was signed in. */
let waiting: (Link & { params: LinkParams }) | undefined

// What is one user's own is none of the next one's.
onSessionEnd((end) => {
  if (end === 'clear' && !waiting?.isForAll) waiting = undefined
})

/** Whether the screens that guests see can be reached: the re-login may lie over them, or come in a moment. */
function isAmongGuests() {
  const state = RootStore.getState()
  const isStarting = getSession() === 'locked' && currentRouteName() === ScreenEnum.AppIndicatorLoading
  const isLocked = isStarting || AuthenticationSelectors.isShowEndSessionSelector(state)
  return stackShown(state) === 'signedOut' && !isLocked
}

export function openLink(address: string) {
  const link = find(address)
  if (!link) return
  const { params, guest, signedIn } = link
  if (guest && isAmongGuests()) guest(params)
  else if (signedIn && getSession() === 'signedIn') signedIn(params)
  else if (signedIn) waiting = link
}

/** Once somebody has signed in, or looks around as a guest. */
export function openWaitingLink() {
  const isGuestIn = isAmongGuests() && currentRouteName() === ScreenEnum.Home
  const open = getSession() === 'signedIn' ? waiting?.signedIn : isGuestIn ? waiting?.guest : undefined
  if (!waiting || !open) return
  const { params } = waiting
  waiting = undefined
  open(params)
}
