/*
 * Has the user photograph the invoice, uploads the photo and keeps its link in the application as
 * scanPaymentInvoice. The page closes only after the upload has given a link, because the link is
 * the answer itself.
 */
import { sampleInvoiceImg } from '@/assets/image/phone-screen'
import { takePhoto } from '@/components'
import { globalGoBack } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { application } from '../journey/state'
import { uploadPhotoCSP } from '../journey/uploads'
import { sendPhoto } from '../photos/send'
import { GuidePage } from './GuidePage'

async function photographInvoice() {
  const path = await takePhoto()
  // A missing path skips the upload; a missing path or link leaves the answer as it was and the
  // page open.
  const link = path && (await sendPhoto(uploadPhotoCSP, 'invoice', path))
  if (!link) return
  application.put({ scanPaymentInvoice: link })
  globalGoBack()
}

/** The invoice of the phone whose screen is to be insured. */
export default function InvoiceGuide() {
  useLanguage()
  const words = I18n.propertyInformationCrackedScreen
  return (
    <GuidePage
      title={words.paymentInvoicePhoto}
      picture={sampleInvoiceImg}
      note={words.billCaptureNote}
      action="takePhoto"
      permission={['pleaseAllowCameraAccessToTakePhotoOfVehicle', 'allowCameraAccess']}
      onPress={photographInvoice}
    />
  )
}
