import { ChipText } from '@/components'
import { I18n } from '@/i18n'
import { Colors, Tone } from '@/theme'

import { viewRefund, type RefundRecord } from './record'

/** How a refund stands, in a word. */
export function RefundStatus({ refund }: { refund: RefundRecord }) {
  const { isPaid, lacksAccount } = viewRefund(refund)
  const waiting = lacksAccount ? I18n.provideBankInformation : I18n.inProgress
  return (
    <ChipText
      isBold
      title={isPaid ? I18n.completed : waiting}
      textColor={Colors.White}
      backgroundColor={isPaid ? Colors.VidaLocal : Tone.link}
    />
  )
}
