import type { Capture } from '@/platform/identityCheck'

import type { CardData } from '../journey/uploads'
import type { Gender } from './reading'

export type Picture = 'front' | 'back' | 'selfie'

/** What a scan has found out so far. It ends with the scan, so no picture is ever used for anything else. */
export interface Scan {
  pictures: Partial<Record<Picture, Capture>>
  match?: unknown
  gender?: Gender
  uploaded: Partial<Record<Picture, CardData & { s3Link?: string }>>
}

/** A step of a scan; without a yes the scan ends there, and the user knows why. */
export type Step = (scan: Scan) => Promise<boolean> | boolean
