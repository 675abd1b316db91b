/*
 * Turns a refund into one of three labels: paid, waiting for bank details, or, for whatever is
 * left of steps 1 and 3, in progress.
 */
import { StateLabel } from '@/components'
import { I18n } from '@/i18n'

import { viewRefund, type RefundRecord } from './record'

/** How a refund stands, in a word. */
export function RefundStatus({ refund }: { refund: RefundRecord }) {
  const { isPaid, lacksAccount } = viewRefund(refund)
  if (isPaid) return <StateLabel state="done" title={I18n.completed} />
  if (lacksAccount) return <StateLabel state="waiting" sign="edit" title={I18n.provideBankInformation} />
  return <StateLabel state="waiting" title={I18n.inProgress} />
}
