import { randomUUID } from 'node:crypto'

import type { WebSocket } from 'ws'

import { type Message, type MessageKind, messages } from './data/messages.ts'
import { type User, users } from './data/users.ts'
import type { State } from './state.ts'

type Data = Record<string, string>

/** Pages come with their looks. */
const LOOKS = `<meta charset="utf-8"><meta name="viewport" content="width=device-width"><style>
body { margin: 0; font: 14px/1.5 Montserrat, system-ui, sans-serif; color: #2d1d0d }
a { color: #c43c0a; font-weight: 600 }
button { height: 44px; padding: 0 20px; border: 0; border-radius: 33px; background: #ff8050; color: #fff; font: 600 14px Montserrat, system-ui, sans-serif }
</style>`

/** Phones that are reached at this moment, by what their app is known as. */
const reached = new WeakMap<State, Map<string, WebSocket>>()
const phonesOf = (state: State) => {
  const phones = reached.get(state) ?? new Map<string, WebSocket>()
  reached.set(state, phones)
  return phones
}

/** What was sent while a phone was out of reach. */
const waiting: Record<string, Data[]> = {}
/** The latest messages, whoever they were for. */
export const sent: { token: string; data: Data }[] = []

function deliver(token: string, event: 'arrived' | 'tapped', data: Data, state: State) {
  const phone = phonesOf(state).get(token)
  phone?.send(JSON.stringify({ event, data }))
  return !!phone
}

export function addPhone(token: string, socket: WebSocket, state: State) {
  phonesOf(state).set(token, socket)
  socket.on('close', () => {
    if (phonesOf(state).get(token) === socket) phonesOf(state).delete(token)
  })
  for (const data of state.of(waiting)[token] ?? []) deliver(token, 'arrived', data, state)
  delete state.of(waiting)[token]
}

function send(token: string, data: Data, state: State) {
  state.of(sent).unshift({ token, data })
  if (!deliver(token, 'arrived', data, state)) (state.of(waiting)[token] ??= []).push(data)
}

/** Sends a user a message of that kind; members given replace its own. */
export function tellUser(
  user: User,
  kind: MessageKind,
  state: State,
  members: Data = {},
  { title, summary, page, picture, script }: Message = messages[kind],
) {
  if (!user.deviceToken) return
  const language = user.language === 'en' ? 0 : 1
  const id = randomUUID()
  const data = {
    id,
    category: kind,
    nt: title[language],
    nm: summary[language],
    detailContent: LOOKS + page[language],
    ...(picture && { mediaUrl: `/resources/${picture}` }),
    ...(script && { jsCode: script }),
    link: `tavaro24://app/detail-noti/${id}`,
    ...members,
  }
  send(user.deviceToken, data, state)
}

export const tell = (userId: string, kind: MessageKind, state: State, message?: Message) => {
  const user = state.of(users).find(({ id }) => id === userId)
  if (user) tellUser(user, kind, state, {}, message)
}

/** The user presses the notification, wherever the app is. */
export function tap(id: unknown, state: State) {
  const message = state.of(sent).find(({ data }) => data.id === id)
  return !!message && deliver(message.token, 'tapped', message.data, state)
}
