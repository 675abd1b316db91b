/*
 * Shows a PDF in a modal, passing the whole `input` as its source; only a document still in
 * preparation gets an error handler, which tells that it is to come.
 */
import { tellThatDocumentIsToCome } from '@/backend'
import { PDFReviewModal } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n } from '@/i18n'

export default function Document({ visible, input, onClose }: QuestionProps<'PopupDocument'>) {
  return (
    <PDFReviewModal
      modalVisible={visible}
      pdfSourceUrl={input}
      title={input.title}
      note={input.note}
      messageLoadFailed={I18n.loadFlieFailed}
      onError={input.isInPreparation ? tellThatDocumentIsToCome : undefined}
      onDismissModal={onClose}
    />
  )
}
