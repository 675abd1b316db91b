import { links } from '../links'
import { createListeners } from '../listeners'
import { storage } from '../storage'
import type { Push, PushData } from './types'

export type * from './types'

const TOKEN = 'pushToken'
const RETRY = 5000

let address = ''
let socket: WebSocket | undefined
let park: (data: PushData) => Promise<void> = async () => {}
const arrived = createListeners<PushData>()
const tapped = createListeners<PushData>()

function token() {
  const known = storage.get(TOKEN)
  if (known || !address) return known ?? ''
  const made = crypto.getRandomValues(new Uint32Array(4)).join('-')
  storage.set(TOKEN, made)
  return made
}

function receive(text: string) {
  const { event, data } = JSON.parse(text) as { event: string; data: PushData }
  if (event === 'tapped') {
    tapped.emit(data)
    if (data.link) void links.open(data.link)
  } else if (document.hidden) void park(data)
  else arrived.emit(data)
}

/** A browser has no push service of its own that the backend could use; a stand-in may send the messages. */
function connect() {
  if (!address || socket) return
  const opened = new WebSocket(`${address.replace(/^http/, 'ws')}?token=${token()}`)
  socket = opened
  opened.onmessage = ({ data }) => receive(String(data))
  opened.onclose = () => {
    if (socket !== opened) return
    socket = undefined
    setTimeout(connect, RETRY)
  }
}

export const push: Push = {
  configure(options) {
    ;({ address } = options)
  },
  getToken: async () => token(),
  async dropToken() {
    storage.remove(TOKEN)
    const last = socket
    socket = undefined
    last?.close()
    connect()
  },
  createChannel: async () => {},
  async subscribeToTopic() {
    connect()
    return !!address
  },
  onMessage: arrived.subscribe,
  onOpened: tapped.subscribe,
  setBackgroundHandler(handler) {
    park = handler
  },
}
