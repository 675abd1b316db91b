/*
 * Answers for the browser, where only the microphone is really asked about and the other kinds
 * count as granted at once. A check reads the state, while a request opens the microphone for a
 * moment.
 */
import type { PermissionKind, Permissions, PermissionStatus } from './types'

export type { PermissionKind, Permissions, PermissionStatus } from './types'

const statuses: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
}

// Pictures come through the file dialog, which asks nobody.
const needsNone = (kind: PermissionKind) => kind !== 'microphone'

export const permissions: Permissions = {
  async check(kind) {
    if (needsNone(kind)) return 'granted'
    try {
      const { state } = await navigator.permissions.query({ name: 'microphone' })
      return statuses[state]
    } catch {
      // A browser that can't tell lands here; 'denied' still lets the caller ask.
      return 'denied'
    }
  },
  async request(kind) {
    if (needsNone(kind)) return 'granted'
    try {
      const sound = await navigator.mediaDevices.getUserMedia({ audio: true })
      // The stream was opened only for the answer; running tracks would keep the microphone in
      // use.
      for (const track of sound.getTracks()) track.stop()
      return 'granted'
    } catch {
      return 'blocked'
    }
  },
}
