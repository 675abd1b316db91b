import { PDFReviewModal } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n } from '@/i18n'
import { showSystemAlert } from '@/platform/alert'

const tellToWait = () =>
  showSystemAlert(I18n.yourDocumentsAreBeingPreparedPleaseHelpToTryAgainInFewMinutes, I18n.ok)

export default function Document({ visible, input, onClose }: QuestionProps<'PopupDocument'>) {
  return (
    <PDFReviewModal
      modalVisible={visible}
      pdfSourceUrl={input}
      isHospitalList={input.isHospitalList}
      messageLoadFailed={I18n.loadFlieFailed}
      onError={input.isInPreparation ? tellToWait : undefined}
      onDismissModal={onClose}
    />
  )
}
