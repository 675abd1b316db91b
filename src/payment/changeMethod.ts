import { askUser } from '@/core/questions'
import { RegisterFlowService } from '@/enrolment'

/** Back to the ways to pay, if that is what the user wants. */
export async function changeMethod() {
  if (await askUser('EnrolmentCancelConfirmationChangePaymentMethodModal'))
    await RegisterFlowService.backCurrentProcess()
}
