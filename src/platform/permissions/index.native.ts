import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker'
import { PermissionsAndroid, Platform } from 'react-native'

import type { PermissionKind, Permissions, PermissionStatus } from './types'

export type { PermissionKind, Permissions, PermissionStatus } from './types'

type Answer = Pick<MediaLibraryPermissionResponse, 'granted' | 'canAskAgain' | 'accessPrivileges'>
interface Question {
  check: () => Promise<Answer>
  request: () => Promise<Answer>
}

const RECORD_AUDIO = PermissionsAndroid.PERMISSIONS.RECORD_AUDIO
const GRANTED = { granted: true, canAskAgain: false }

// iOS asks by itself when a call first records sound.
const iosMicrophone: Question = { check: async () => GRANTED, request: async () => GRANTED }

const androidMicrophone: Question = {
  check: async () => ({ granted: await PermissionsAndroid.check(RECORD_AUDIO), canAskAgain: true }),
  async request() {
    const result = await PermissionsAndroid.request(RECORD_AUDIO)
    return { granted: result === 'granted', canAskAgain: result === 'denied' }
  },
}

const questions: Record<PermissionKind, Question> = {
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  photos: { check: getMediaLibraryPermissionsAsync, request: requestMediaLibraryPermissionsAsync },
  microphone: Platform.OS === 'ios' ? iosMicrophone : androidMicrophone,
}

function statusOf({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus {
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

const ask = (answer: Promise<Answer>): Promise<PermissionStatus> => answer.then(statusOf, () => 'blocked')

export const permissions: Permissions = {
  check: (kind) => ask(questions[kind].check()),
  request: (kind) => ask(questions[kind].request()),
}
