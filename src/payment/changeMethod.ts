import { askUser } from '@/core/questions'

import { leaveBill } from './money'

/** Back to the ways to pay, if that is what the user wants. */
export async function changeMethod(billId = '', paymentMethod: string) {
  if (await askUser('EnrolmentCancelConfirmationChangePaymentMethodModal'))
    await leaveBill(billId, paymentMethod)
}
