/*
 * Answers how far the app may use the camera, the photos or the microphone, and asks the user for
 * it. Both ways look the kind up in one table, and the system's answer is folded into one of four
 * statuses.
 */
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker'

import type { PermissionKind, Permissions, PermissionStatus } from './types'

export type { PermissionKind, Permissions, PermissionStatus } from './types'

type Answer = Pick<MediaLibraryPermissionResponse, 'granted' | 'canAskAgain' | 'accessPrivileges'>
interface Question {
  check: () => Promise<Answer>
  request: () => Promise<Answer>
}

const questions: Record<PermissionKind, Question> = {
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  photos: { check: getMediaLibraryPermissionsAsync, request: requestMediaLibraryPermissionsAsync },
  // The package is large, and only calls need it.
  microphone: {
    check: async () => (await import('expo-audio')).getRecordingPermissionsAsync(),
    request: async () => (await import('expo-audio')).requestRecordingPermissionsAsync(),
  },
}

/**
 * Limited access to photos comes with `granted` set, so it is told apart inside that branch.
 */
function statusOf({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

/**
 * A promise that rejects, as when the import fails, becomes 'blocked' instead of reaching the
 * caller.
 */
const ask = (answer: Promise<Answer>): Promise<PermissionStatus> => answer.then(statusOf, () => 'blocked')

export const permissions: Permissions = {
  check: (kind) => ask(questions[kind].check()),
  request: (kind) => ask(questions[kind].request()),
}
