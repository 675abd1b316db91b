import { OfflineSettingService } from '@/backend/settings'
import { askUser } from '@/core/questions'
import { media, type Frame } from '@/platform/media'

/** What a picture is cut to, by what it is for. Papers and things are kept whole. */
const frames = {
  account: { width: 300, height: 300 },
  thing: undefined,
} satisfies Record<string, Frame | undefined>

/** The path of a photo taken with the camera. Whoever has blocked the camera is told so. */
export async function takePhoto(frame?: Frame) {
  const photo = await media.takePhoto(frame)
  if (photo !== 'denied') return photo?.path
  OfflineSettingService.onChangePopupWarningAccessCamera(true)
  return undefined
}

/** Lets the user take a photo or choose one. Its path; nothing when they think better of it. */
export async function askPhoto(purpose: keyof typeof frames) {
  const source = await askUser('TakePictureMenuComponent')
  if (!source) return undefined
  const frame = frames[purpose]
  return source === 'camera' ? takePhoto(frame) : (await media.choosePhoto(frame))?.path
}
