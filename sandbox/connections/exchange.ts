import type { WebSocket } from 'ws'

import { CONSULTANT, isProved, NONCE, REALM, talks } from '../exchange.ts'
import type { Connection } from '../sockets.ts'
import type { State } from '../state.ts'

/** Who can be reached, by extension and by the name that a telephone gives itself. */
type Lines = Map<string, WebSocket>
const linesOf = new WeakMap<State, Lines>()

const header = (message: string, name: string) =>
  new RegExp(`^${name}: *(.*)$`, 'im').exec(message)?.[1]?.trim() ?? ''
const userIn = (address: string) => /sip:([^@;>]+)@/.exec(address)?.[1] ?? ''

/** Answers a request itself, with further headers. */
function answer(request: string, status: string, ...headers: string[]) {
  const copied = request.match(/^(Via|From|Call-ID|CSeq):.*$/gim) ?? []
  const to = `To: ${header(request, 'To').replace(/;tag=.*/, '')};tag=sandbox`
  return [`SIP/2.0 ${status}`, ...copied, to, ...headers, 'Content-Length: 0', '', ''].join('\r\n')
}

/** A telephone exchange: knows who is there, and passes on what they tell each other. */
const exchange: Connection = (socket, _, state) => {
  const lines: Lines = linesOf.get(state) ?? new Map()
  linesOf.set(state, lines)
  /** Where the answers to what was passed on go, by the mark that was added to it. */
  const own = (mark: string) => `via ${mark}`

  function register(request: string) {
    if (!isProved(header(request, 'Authorization'), state)) {
      const challenge = `WWW-Authenticate: Digest realm="${REALM}", nonce="${NONCE}", algorithm=MD5`
      // Whoever has tried once gets no second chance.
      const isWrong = header(request, 'Authorization') !== ''
      return answer(request, isWrong ? '403 Forbidden' : '401 Unauthorized', ...(isWrong ? [] : [challenge]))
    }
    const contact = header(request, 'Contact')
    const isLeaving = /expires=0/.test(contact) || header(request, 'Expires') === '0'
    for (const name of [userIn(header(request, 'To')), userIn(contact)]) {
      if (isLeaving) lines.delete(name)
      else lines.set(name, socket)
    }
    return answer(request, '200 OK', `Contact: ${contact.replace(/;expires=\d+/, '')};expires=600`)
  }

  function passOn(request: string) {
    const [first = ''] = request.split('\r\n')
    const callee = lines.get(userIn(first))
    if (!callee) return first.startsWith('ACK') ? undefined : answer(request, '480 Temporarily Unavailable')
    const mark = `z9hG4bK-${/branch=([^;\s]+)/.exec(request)?.[1]}`
    lines.set(own(mark), socket)
    callee.send(request.replace('\r\n', `\r\nVia: SIP/2.0/WS sandbox;branch=${mark}\r\n`))
    if (first.startsWith(`INVITE sip:${CONSULTANT}`)) {
      about.set(header(request, 'Call-ID'), header(request, 'X-TAV-process-id'))
    }
    return undefined
  }

  function passBack(response: string) {
    const mark = /branch=([^;\s]+)/.exec(header(response, 'Via'))?.[1] ?? ''
    lines.get(own(mark))?.send(response.replace(/\r\nVia:.*/i, ''))
    const processId = about.get(header(response, 'Call-ID'))
    if (processId && /^SIP\/2.0 200[\s\S]*^CSeq: \d+ INVITE/m.test(response)) state.of(talks).push(processId)
  }

  socket.on('message', (data) => {
    const message = String(data)
    if (message.startsWith('SIP/2.0')) passBack(message)
    else {
      const reply = message.startsWith('REGISTER') ? register(message) : passOn(message)
      if (reply) socket.send(reply)
    }
  })
  socket.on('close', () => {
    for (const [name, line] of lines) if (line === socket) lines.delete(name)
  })
}

/** Which application a call is about, by the id of the call. */
const about = new Map<string, string>()

export default exchange
