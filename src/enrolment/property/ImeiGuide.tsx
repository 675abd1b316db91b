/*
 * Guides the user to a picture of the phone's own screen and reads the IMEI from it. The page
 * hands its press to readNumber, which lets the user choose a picture, has the text reader go over
 * it and puts the number it finds under propertyImei in the application. The picture is sent off
 * last, after the page has been left.
 */
import { imeiGuideCaptureImg } from '@/assets/image/phone-screen'
import { withOverlay } from '@/backend'
import { receivePhoto } from '@/components'
import { getImeiNumberFromFullText } from '@/core/imei'
import { globalGoBack } from '@/core/navigation'
import { showToast, ToastEnum, ToastPositionEnum } from '@/core/toast'
import { I18n, markWords, useLanguage } from '@/i18n'
import { media } from '@/platform/media'
import { textReader } from '@/platform/textReader'

import { application } from '../journey/state'
import { uploadPhotoCSP } from '../journey/uploads'
import { sendPhoto } from '../photos/send'
import { GuidePage } from './GuidePage'

const tellThatNoneWasRead = () =>
  showToast({ type: ToastEnum.ErrorSystem, position: ToastPositionEnum.Top, text1: I18n.scanIMEIError })

/** The strip with the number. */
const STRIP = { width: 500, height: 150 }

async function readNumber() {
  const picture = receivePhoto(await media.choosePhoto(STRIP))
  if (!picture) return
  const blocks = await withOverlay(() => textReader.read(picture.path))
  // Without a text result the page stays open and no picture is sent, so the user can choose
  // another.
  if (!blocks) {
    tellThatNoneWasRead()
    return
  }
  const imei = getImeiNumberFromFullText(blocks)
  if (imei) application.put({ propertyImei: imei })
  else tellThatNoneWasRead()
  // Leaves the page with or without a number, and before the upload, so the user doesn't wait for
  // it.
  globalGoBack()
  // The insurer likes to see it either way.
  await sendPhoto(uploadPhotoCSP, 'imei', picture.path)
}

/** The number of the phone, from a picture of its own screen. */
export default function ImeiGuide() {
  useLanguage()
  const words = I18n.propertyInformationCrackedScreen
  return (
    <GuidePage
      title={words.instructionsForTakingScreenshotsOfPhonesWithIMEINumber}
      picture={imeiGuideCaptureImg}
      note={markWords(words.imeiCaptureNote, Object.values(words.textHighLight), {
        ignoresCase: true,
      }).replaceAll('*#06#', '<code>*#06#</code>')}
      action="selectPhoto"
      permission={['pleaseAllowPhotoGalleryAccessToSelectPhoto', 'allowPhotoGalleryAccess']}
      onPress={readNumber}
    />
  )
}
