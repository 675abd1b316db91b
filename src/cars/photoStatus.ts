/*
 * Picks the icon for a photo's status: approved and revised have their own, while rejected,
 * missing and unknown ones share the camera for another try.
 */
import { retakeCamera, wrongRedIcon } from '@/assets/image/car-photo'
import { addedCompareIconImg } from '@/assets/image/icon'

/** What the insurer found of a photo. */
export const StatusPhotoEnum = { REVISED: 'REVISED', APPROVED: 'APPROVED', REJECTED: 'REJECTED' } as const

export function getIconOfPhoto(status: string | null | undefined) {
  if (status === StatusPhotoEnum.APPROVED) return addedCompareIconImg
  return status === StatusPhotoEnum.REVISED ? wrongRedIcon : retakeCamera
}
