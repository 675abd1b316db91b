/*
 * Holds the buyer back after too many wrong agent passwords, until a countdown has run out. While
 * seconds are left, the text shows them and the retry button is disabled; at zero the text goes
 * and the button works. Changing the method or going home is possible all the while.
 */
import { failedPaymentImg } from '@/assets/image/payment'
import { showRefusal } from '@/backend'
import { NoticePage, useCountdown } from '@/components'
import { globalGoBack, resetToHome, useParams } from '@/core/navigation'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { fmtSecToTime } from '@/core/periods'
import { I18n, useLanguage } from '@/i18n'

import { changeMethod } from '../changeMethod'
import { PaymentService } from '../service'

/**
 * In seconds, so the wait is 15 minutes.
 */
const LOCK = 900

export default function ExceededPasswordAgent() {
  useLanguage()
  const agent = useParams<'ExceededPasswordAgentScreen'>()
  const { secondsLeft } = useCountdown(LOCK)

  async function tryAgain() {
    const answer = await PaymentService.generateAgentOtp(agent)
    // Going back puts the password screen in focus again, and that sets its count of wrong tries
    // to zero. A refusal leaves the buyer here.
    if (answer.data) globalGoBack()
    else showRefusal(answer)
  }

  return (
    <NoticePage
      picture={failedPaymentImg}
      title={I18n.exceededPasswordAgent}
      text={
        secondsLeft ? `${I18n.pleaseTryAgainAfter} ${fmtSecToTime(secondsLeft)} ${I18n.minutes}` : undefined
      }
      answers={[
        { title: I18n.tryAgain, disabled: secondsLeft > 0, onPress: tryAgain },
        {
          title: I18n.changePaymentMethod,
          onPress: () => void changeMethod(agent.billId, PaymentMethodEnum.CashToAgent),
        },
        { title: `← ${I18n.backToHomeScreen}`, onPress: resetToHome, look: 'plain' },
      ]}
    />
  )
}
