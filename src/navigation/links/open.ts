import { AuthenticationSelectors, getSession, onSessionEnd } from '@/core/session'
import { RootStore } from '@/core/state'

import { stackShown } from '../stackShown'
import { readAddress } from './address'
import { linking, type LinkParams } from './table'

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

/** Follows the last link that came while no user was signed in. */
let waiting: (() => void) | undefined

// What waits for one user is none of the next one's.
onSessionEnd((end) => {
  if (end === 'clear') waiting = undefined
})

/** Whether the screens that guests see can be reached: the re-login may lie over them. */
function isAmongGuests() {
  const state = RootStore.getState()
  return stackShown(state) === 'signedOut' && !AuthenticationSelectors.isShowEndSessionSelector(state)
}

export function openLink(address: string) {
  const { params, guest, signedIn } = find(address) ?? {}
  if (!params) return
  if (guest && isAmongGuests()) guest(params)
  else if (signedIn && getSession() === 'signedIn') signedIn(params)
  else if (signedIn) waiting = () => signedIn(params)
}

export function openWaitingLink() {
  if (!waiting || getSession() !== 'signedIn') return
  waiting()
  waiting = undefined
}
