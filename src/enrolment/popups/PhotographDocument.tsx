/*
 * Shows a dialog before a photograph is taken, in one form for the first try and another for a
 * repeat. Going on answers true, while cancelling and closing both end in onClose without an
 * answer.
 */
import { warningKycImg } from '@/assets/image/journey'
import { renewScanNid } from '@/assets/image/renewal'
import { MessageDialog } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

const documents = {
  nationalId: { title: 'docCaptureTitle', text: 'docCaptureDescription' },
  registration: { title: 'docCaptureTitleMRC', text: 'docCaptureDescriptionMRC' },
} as const
const sides = { front: 'docCaptureFrontSide', back: 'docCaptureBackSide' } as const

/** Says which side of a document the camera is to see next. */
export default function PhotographDocument({
  visible,
  input: { document, side, isAgain },
  onAnswer,
  onClose,
}: QuestionProps<'PhotographDocument'>) {
  useLanguage()
  const { title, text } = documents[document]
  // Document and side in one name, joined by a colon. On the first try it is the title. On a
  // repeat the title says that the picture is invalid, so the name moves into the text, below the
  // request to try again.
  const name = `${I18n[title]}: ${I18n[sides[side]]}`
  return (
    <MessageDialog
      visible={visible}
      picture={isAgain ? warningKycImg : renewScanNid}
      title={isAgain ? I18n.thePictureIsInvalid : name}
      text={isAgain ? `${I18n.pleaseTryScanYourNIDAgain}<br>${name}` : I18n[text]}
      answers={[
        { title: isAgain ? I18n.tryAgain : I18n.takePhoto, onPress: () => onAnswer(true) },
        { title: I18n.cancel, onPress: onClose },
      ]}
      onClose={onClose}
    />
  )
}
