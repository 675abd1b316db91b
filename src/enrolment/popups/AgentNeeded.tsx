/*
 * Tells the user that this product needs the code of a partner's agent. Nothing is entered here:
 * the one button closes the dialog, and since the question is typed void, the asker learns nothing
 * from it.
 */
import { diRizivePartnerImg } from '@/assets/image/partner'
import { MessageDialog } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { I18n, useLanguage } from '@/i18n'

/** Some products are sold by the partner's agents only. */
export default function AgentNeeded({ visible, onClose }: QuestionProps<'PopupWarningInputZUZIvuro'>) {
  useLanguage()
  return (
    <MessageDialog
      visible={visible}
      picture={diRizivePartnerImg}
      title={I18n.youNeedToInputDIRizivesAgentCode}
      text={I18n.kindlyProvideTheAgentCodeBecauseThisProductRequiresGuidanceFromAnDIRiziveAgent}
      answers={[{ title: I18n.okIGotIt, onPress: onClose }]}
    />
  )
}
