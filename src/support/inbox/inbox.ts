import { useSyncExternalStore } from 'react'

import { BACKGROUND_PUSH_NOTIFICATION, PUSH_NOTIFICATION_CHANNEL_DEFAULT } from '@/core/constants'
import { currentUserId } from '@/core/session'
import { RootStore } from '@/core/state'
import { parseJson } from '@/core/text'
import { setUnreadCount } from '@/core/unread'
import { createListeners } from '@/platform/listeners'
import { asyncStorage, onChangedElsewhere, storage } from '@/platform/storage'

/** What a sender put into a push message, and what this phone adds to it. */
export interface Message {
  id: string
  nt?: string
  /** For messages without `nt`. */
  title?: string
  nm?: string
  /** For messages without `nm`. */
  subDescription?: string
  category?: string
  mediaUrl?: string
  /** A page of HTML, and what runs in it. */
  detailContent?: string | null
  jsCode?: string | null
  isRead?: boolean
  receivedTime?: string
  [other: string]: unknown
}

type Messages = readonly Message[]

const NOBODY = 'guest'
const ownerNow = () => currentUserId() || NOBODY
const keyOf = (owner: string) => `${PUSH_NOTIFICATION_CHANNEL_DEFAULT}_${owner}`

/** Earlier versions had one inbox for everybody. It goes to the first who has none yet. */
function takeOverCommonInbox(owner: string) {
  const text = storage.get(PUSH_NOTIFICATION_CHANNEL_DEFAULT)
  if (!text) return undefined
  storage.set(keyOf(owner), text)
  storage.remove(PUSH_NOTIFICATION_CHANNEL_DEFAULT)
  return text
}

/** Nothing when the stored text is damaged; then it is left as it is. */
function load(owner: string): Messages | undefined {
  const text = storage.get(keyOf(owner)) || (owner === ownerNow() ? takeOverCommonInbox(owner) : undefined)
  const messages = parseJson(text || '[]')
  return Array.isArray(messages) ? messages : undefined
}

let held: { owner: string; messages: Messages | undefined } | undefined
const { subscribe, emit } = createListeners<void>()

function hold(owner: string, messages: Messages | undefined) {
  held = { owner, messages }
  setUnreadCount(messages?.filter(({ isRead }) => !isRead).length ?? 0)
  emit()
}

const messagesOf = (owner: string) => (held?.owner === owner ? held.messages : load(owner))

/** The one way in which an inbox changes: at once, and answered with whether it could. */
function change(owner: string, edit: (messages: Messages) => Messages) {
  const messages = messagesOf(owner)
  if (!messages) return false
  const next = edit(messages)
  if (next === messages) return true
  storage.set(keyOf(owner), JSON.stringify(next))
  if (held?.owner === owner) hold(owner, next)
  return true
}

/** A message that is known already is replaced in its place; others come first. */
const withMessage = (messages: Messages, message: Message) =>
  messages.some(({ id }) => id === message.id)
    ? messages.map((known) => (known.id === message.id ? message : known))
    : [message, ...messages]

const now = () => new Date().toISOString()

type Data = Readonly<Record<string, unknown>>
const hasId = (data: Data): data is Message => typeof data.id === 'string' && data.id !== ''

/** Takes in a message that has arrived, or whose notification was tapped. */
export function receiveMessage(data: Data) {
  if (hasId(data)) change(ownerNow(), (messages) => withMessage(messages, { ...data, receivedTime: now() }))
}

/** Whose message it is: by the time it is fetched, another user may have signed in. */
const OWNER = 'receivedFor'

/** Puts a message aside that arrives while the app isn't in front. */
export async function parkMessage(data: Data) {
  const parked = { ...data, receivedTime: now(), [OWNER]: ownerNow() }
  await asyncStorage.setItem(`${BACKGROUND_PUSH_NOTIFICATION}_${String(data.id)}`, JSON.stringify(parked))
}

function unpark(text: string) {
  const { [OWNER]: owner = ownerNow(), ...data } = JSON.parse(text) as Data
  if (!hasId(data)) return true
  return change(String(owner), (messages) => {
    const known = messages.find(({ id }) => id === data.id)
    // It was tapped meanwhile, and perhaps read.
    const isNews = !known?.receivedTime || known.receivedTime < (data.receivedTime ?? '')
    return isNews ? withMessage(messages, data) : messages
  })
}

/** Brings the messages that were put aside into their inboxes. */
export function fetchParkedMessages() {
  for (const key of storage.keys()) {
    if (!key.includes(BACKGROUND_PUSH_NOTIFICATION)) continue
    try {
      if (unpark(storage.get(key) || '{}')) storage.remove(key)
    } catch {
      // What can't be read stays where it is, and holds up no other.
    }
  }
}

const asRead = (message: Message) => (message.isRead ? message : { ...message, isRead: true })

const markWhere = (isMeant: (message: Message) => boolean) =>
  change(ownerNow(), (messages) =>
    messages.some((message) => isMeant(message) && !message.isRead)
      ? messages.map((message) => (isMeant(message) ? asRead(message) : message))
      : messages,
  )

export const markRead = (id: string) => markWhere((message) => message.id === id)
export const markAllRead = () => markWhere(() => true)
export const clearAllLocalNotifications = () => change(ownerNow(), () => [])

/** The inbox belongs to the present user of the phone. */
function follow() {
  const owner = ownerNow()
  if (held?.owner !== owner) hold(owner, load(owner))
}
follow()
RootStore.subscribe(follow)
onChangedElsewhere((key) => {
  if (held && key === keyOf(held.owner)) hold(held.owner, load(held.owner))
})

const none: Messages = []
const getMessages = () => held?.messages ?? none

/** The latest first. */
export const useMessages = () => useSyncExternalStore(subscribe, getMessages, getMessages)

export function useMessage(id: string) {
  const find = () => getMessages().find((message) => message.id === id)
  return useSyncExternalStore(subscribe, find, find)
}
