/*
 * Checks the password that the agent passes on to the buyer. Submitting has three outcomes:
 * success or money found leads on, a failure that isn't a refusal is shown, and a wrong password
 * uses up a try until the fifth opens the lock screen. Resending merges the new answer into the
 * bill and restarts the wait. Coming back into focus clears the tries and restarts the wait too.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { cashToAgentLogoImg } from '@/assets/image/payment-logo'
import { isRefusal, showRefusal } from '@/backend'
import {
  Button,
  Card,
  Consent,
  HtmlText,
  ResendLink,
  Screen,
  SectionTitle,
  Text,
  TextField,
  useCountdown,
} from '@/components'
import { globalNavigate, resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { showSuccess } from '@/core/toast'
import { EnrolmentHeader, useJourney } from '@/enrolment'
import { bold, fill, I18n, useLanguage } from '@/i18n'

import { AgentIsCharge, PaymentInformation } from '../components/cards'
import { MethodNote } from '../components/guide'
import { lookForMoney } from '../money'
import { PaymentService } from '../service'

const MOST_TRIES = 5
const RESEND_WAIT = 120

function Resend({ onPress }: { onPress: () => void }) {
  const { secondsLeft } = useCountdown(RESEND_WAIT)
  // Swaps the place {0} for {1} and leaves it unfilled, as the seconds go to ResendLink
  // separately.
  const title = secondsLeft ? fill(I18n.otpWasAvailableIn, { '{0}': '{1}' }) : I18n.resendPaymentOTP
  return <ResendLink title={title} secondsLeft={secondsLeft} onPress={onPress} />
}

/** The agent tells the buyer the password once the money has changed hands. */
export default function VerifyAgentPassword() {
  useLanguage()
  const { data: given } = useParams<'VerifyAgentPasswordScreen'>()
  // A copy in state, because a resend can bring new data for the same bill.
  const [data, setData] = useState(given)
  const [isConfirmed, setIsConfirmed] = useState(false)
  const [password, setPassword] = useState('')
  const [wrongTries, setWrongTries] = useState(0)
  const [isWrong, setIsWrong] = useState(false)
  // Used as the key of Resend: a new number mounts it afresh, which starts its countdown again
  // from 120.
  const [waits, setWaits] = useState(0)
  const { isBackAllowed } = useJourney()

  // Each look at the page begins anew.
  useFocusEffect(
    useCallback(() => {
      setWrongTries(0)
      setIsWrong(false)
      // The callback is made once and would go on seeing the first value, so it counts up from the
      // current one. Being made once also keeps the effect from running on each rendering.
      setWaits((waits) => waits + 1)
    }, []),
  )

  async function submit() {
    const answer = await PaymentService.verifyAgentOtp({ agentEmail: data.agentEmail, otpCode: password })
    if (answer.data?.success) return resetNavigation(ScreenEnum.CashToAgentIsProcessingScreen, { data })
    // A right password whose answer got lost is refused the next time.
    if (await lookForMoney(data.billId ?? '', PaymentMethodEnum.CashToAgent)) return undefined
    // Only who was told no has used up a try.
    if (!answer.data && !(answer.error && isRefusal(answer))) return showRefusal(answer)
    // Reached by a refusal, or by an answer with data but no success. Other failures have returned
    // above, with the password still in its field and the count unchanged.
    setPassword('')
    setWrongTries(wrongTries + 1)
    setIsWrong(true)
    // The state still holds the old count in this call, hence the + 1: with four wrong tries
    // before, 4 + 1 reaches the limit.
    if (wrongTries + 1 === MOST_TRIES)
      globalNavigate(ScreenEnum.ExceededPasswordAgentScreen, {
        billId: data.billId,
        agentCode: data.agentCode,
      })
  }

  async function resend() {
    const answer = await PaymentService.generateAgentOtp({ billId: data.billId, agentCode: data.agentCode })
    if (!answer.data) return showRefusal(answer)
    // The answer's fields win, but the known amount stays if the answer brings none.
    setData({ ...data, ...answer.data, cashAmount: answer.data.cashAmount ?? data.cashAmount })
    if (answer.data.isSuccess) showSuccess(I18n.resentOtp)
    // The wait starts again after any answer with data, while a refusal above leaves the link as
    // it was.
    setWaits(waits + 1)
  }

  // After the first wrong password this is 5 - 1, so the error speaks of 4 attempts.
  const triesLeft = `${MOST_TRIES - wrongTries} ${I18n.attempts}`
  return (
    <Screen
      header={<EnrolmentHeader isSupport isHiddenBack={!isBackAllowed} />}
      foot={
        <Button title={I18n.continue} disabled={!isConfirmed || !password} onPress={() => void submit()} />
      }
    >
      <MethodNote logo={cashToAgentLogoImg} title={I18n.cashToAgent} note={I18n.cashAgentNote} />
      <SectionTitle title={I18n.paymentInformation} />
      <PaymentInformation title={I18n.totalAmount} amount={data.cashAmount} extraData={data} />
      <AgentIsCharge name={data.agentName} code={data.agentCode} />
      <SectionTitle title={I18n.paymentOTP} />
      <Card isForm>
        <HtmlText
          look="body"
          html={`${I18n.thePasswordHasBeenSentToEmail} ${bold(data.agentEmail ?? '--')}`}
        />
        <TextField
          kind="oneTimeCode"
          maxLength={6}
          label={I18n.paymentOTP}
          hint={I18n.enterPaymentOTP}
          value={password}
          onChange={(text) => {
            // Typing removes the error but not the used try, which stays counted until the screen
            // is focused again.
            setPassword(text)
            setIsWrong(false)
          }}
          error={isWrong ? fill(I18n.wrongOTPYouHaveAttemptsRemain, { '{0}': triesLeft }) : undefined}
        />
        {!isWrong && <Text look="note">{I18n.otpWasSentToTheAgentInCharge}</Text>}
        <Resend key={waits} onPress={() => void resend()} />
        <Consent
          name={I18n.iConfirmThatIHavePaidEnoughAmountToTheAgent}
          isAccepted={isConfirmed}
          onChange={setIsConfirmed}
        />
      </Card>
    </Screen>
  )
}
