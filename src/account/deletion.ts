import { ask, codeOf, reactToFailure, RefusalCode } from '@/backend'
import { AuthenticationService } from '@/auth'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { showWarning } from '@/core/toast'
import { I18n } from '@/i18n'

/** Has a code sent to whoever really wants to leave. Nothing is gone before that code has come back. */
export async function startDeletion() {
  if (!(await askUser('DeleteAccountAlert'))) return
  const answer = await ask(AuthenticationService.deleteAccount)
  if (answer.data?.isDeleteAvailable) globalNavigate(ScreenEnum.DeleteAccountVerifyOTPPhoneNumber)
  else if (codeOf(answer) === RefusalCode.TooMany) {
    showWarning(I18n.otpHasBeenSentPleaseTryAgainInFewMinutes)
  } else if (!answer.data) reactToFailure(answer)
}
