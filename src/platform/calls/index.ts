import { UA, WebSocketInterface } from 'jssip'
import type { RTCSession } from 'jssip/lib/RTCSession'
import type { RTCSessionEvent } from 'jssip/lib/UA'

import { background } from './background'
import { onPageEnd } from './pageEnd'
import { sound } from './sound'
import type { Line, LineEvent, LineOptions } from './types'

export type * from './types'

export const hasLoudspeaker = sound.canBeLoud

const media = { mediaConstraints: { audio: true, video: false } }
const BUSY = { status_code: 486 }

export function openLine({ extension, password, address, domain, notice, onEvent }: LineOptions): Line {
  const host = domain || new URL(address).host
  const agent = new UA({
    sockets: [new WebSocketInterface(address)],
    uri: `sip:${extension}@${host}`,
    password,
    session_timers: false,
  })
  let latest: RTCSession | undefined
  let waiting: (() => void) | undefined
  let started: Promise<void> | undefined
  let isClosed = false
  let isMuted = false

  async function startSound() {
    await background.prepare()
    // The user may have gone meanwhile.
    if (!isClosed) sound.start()
  }

  function mute() {
    if (isMuted) latest?.mute({ audio: true })
    else latest?.unmute({ audio: true })
  }

  function follow(session: RTCSession) {
    latest = session
    const tell = (event: LineEvent) => () => {
      if (session !== latest) return
      if (event === 'answered') mute()
      onEvent(event)
    }
    if (session.connection) sound.play(session.connection)
    else session.on('peerconnection', ({ peerconnection }) => sound.play(peerconnection))
    session.on('progress', tell('ringing'))
    session.on('accepted', tell('answered'))
    session.on('ended', tell('ended'))
    session.on('failed', tell('ended'))
    const letGo = background.hold(notice)
    session.on('ended', letGo)
    session.on('failed', letGo)
  }

  agent.on('newRTCSession', ({ originator, session }: RTCSessionEvent) => {
    if (String(originator) !== 'remote') return
    // The exchange may call back. Nobody else is let in, and nobody who hasn't called.
    if (!latest || latest.isEnded() || latest.isEstablished()) return session.terminate(BUSY)
    follow(session)
    session.answer(media)
  })
  agent.on('registered', () => {
    waiting?.()
    waiting = undefined
  })
  const lose = () => {
    waiting = undefined
    // A talk goes on without the exchange.
    if (!latest?.isEstablished()) onEvent('lost')
  }
  agent.on('registrationFailed', lose)
  agent.on('disconnected', lose)
  agent.start()
  const forgetPage = onPageEnd(() => agent.terminateSessions())

  return {
    async call(number, headers) {
      started ??= startSound()
      await started
      const dial = () => {
        latest = undefined
        agent.terminateSessions()
        // A line break would begin another header.
        const extraHeaders = headers.map((header) => header.replace(/[\r\n]+/g, ' '))
        follow(agent.call(`sip:${number}@${host}`, { ...media, extraHeaders }))
        onEvent('created')
      }
      if (agent.isRegistered()) dial()
      else {
        waiting = dial
        if (agent.isConnected()) agent.register()
      }
    },
    hangUp() {
      waiting = undefined
      agent.terminateSessions()
    },
    setMuted(next) {
      isMuted = next
      mute()
    },
    setLoud: sound.setLoud,
    close() {
      forgetPage()
      isClosed = true
      latest = undefined
      agent.stop()
      sound.stop()
    },
  }
}
