/*
 * Takes the buyer from the cash-to-agent guide to the screen where the agent's password is typed.
 * The bill comes with the route or, when the route has none, is asked for once after mounting. It
 * is kept in state, so the agent's card appears as soon as there is a bill. The proceed button
 * asks the service for a password for that bill and hands bill and answer on as one record.
 */
import { useState } from 'react'

import { cashToAgentBannerImg } from '@/assets/image/cash-to-agent-method'
import { cashToAgentLogoImg } from '@/assets/image/payment-logo'
import { showRefusal } from '@/backend'
import { Button, Screen } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { PaymentMethodEnum } from '@/core/paymentMethods'
import { showWarning } from '@/core/toast'
import { EnrolmentHeader, useJourney } from '@/enrolment'
import { I18n, useLanguage } from '@/i18n'

import { askForBill } from '../methods'
import { AgentIsCharge } from '../components/cards'
import { MethodNote, NumberedSteps, WidePicture } from '../components/guide'
import { PaymentService } from '../service'

const tellToWait = () => showWarning(I18n.otpHasBeenSentToYourEmailPleaseTryAgainAfter2Minutes)

/** An agent collects the money; a password that only the agent gets confirms it. */
export default function CashToAgentMethod() {
  useLanguage()
  const { billGenarateResponse } = useParams<'CashToAgentMethodScreen'>()
  const [bill, setBill] = useState(billGenarateResponse)
  const { isBackAllowed } = useJourney()

  const findBill = async () => {
    const found = await askForBill(PaymentMethodEnum.CashToAgent)
    setBill(found)
    return found
  }
  // A bill from the route is used as it is, so no second one is asked for.
  useEffectOnce(() => void (bill ?? findBill()))

  async function proceed() {
    // Pressing before the first request has ended asks again. The returned bill is used because
    // the state seen by this call is still the old one.
    const due = bill ?? (await findBill())
    if (!due) return
    const answer = await PaymentService.generateAgentOtp({ billId: due.billId, agentCode: due.agentCode })
    if (!answer.data) return showRefusal(answer)
    // An answer with data but without success still goes on to the password screen, after the
    // warning.
    if (!answer.data.isSuccess) tellToWait()
    // Fields of the answer win over those of the bill. Without a cashAmount in the answer, a bill
    // of 500000 gives cashAmount 500000, while an answered 0 is kept.
    const data = { ...due, ...answer.data, cashAmount: answer.data.cashAmount ?? due.paymentAmount }
    resetNavigation(ScreenEnum.VerifyAgentPasswordScreen, { data })
  }

  return (
    <Screen
      header={<EnrolmentHeader isHiddenBack={!isBackAllowed} />}
      foot={<Button title={I18n.proceed} onPress={() => void proceed()} />}
    >
      <MethodNote logo={cashToAgentLogoImg} title={I18n.cashToAgent} note={I18n.cashAgentNote} />
      <WidePicture source={cashToAgentBannerImg} />
      <NumberedSteps
        title={I18n.followOurInstuctionCashToAgent}
        steps={[
          [I18n.getAgentPasswordFromTheAgent, I18n.agentPassword],
          [I18n.sendTotalAmountToTheAgentAndConfirmOnTheApp, I18n.totalAmount, I18n.confirm, 'xác nhận'],
          [I18n.receiveYourPolicyWithin48Hours, I18n.hours48],
        ]}
      />
      {bill && <AgentIsCharge name={bill.agentName} code={bill.agentCode} />}
    </Screen>
  )
}
