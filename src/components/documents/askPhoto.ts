import { OfflineSettingService } from '@/backend/settings'
import { askUser } from '@/core/questions'
import { I18n } from '@/i18n'
import { showSystemAlert } from '@/platform/alert'
import { media, type Frame, type NoPhoto, type PickedFile } from '@/platform/media'

/** What a picture is cut to, by what it is for. Papers and things are kept whole. */
const frames = {
  account: { width: 300, height: 300 },
  thing: undefined,
} satisfies Record<string, Frame | undefined>

const reasons: Record<NoPhoto, () => void> = {
  denied: () => OfflineSettingService.onChangePopupWarningAccessCamera(true),
  noPicture: () => showSystemAlert(I18n.thePictureIsInvalid, I18n.ok),
}

/** The photo that was taken or chosen. Where there can't be one, the user is told why. */
export function receivePhoto(photo: PickedFile | NoPhoto | undefined) {
  if (typeof photo !== 'string') return photo
  reasons[photo]()
  return undefined
}

/** The path of a photo taken with the camera. */
export const takePhoto = async (frame?: Frame) => receivePhoto(await media.takePhoto(frame))?.path

/** Lets the user take a photo or choose one. Its path; nothing when they think better of it. */
export async function askPhoto(purpose: keyof typeof frames) {
  const source = await askUser('TakePictureMenuComponent')
  if (!source) return undefined
  const frame = frames[purpose]
  return source === 'camera' ? takePhoto(frame) : receivePhoto(await media.choosePhoto(frame))?.path
}
