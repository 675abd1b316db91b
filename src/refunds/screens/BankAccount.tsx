/*
 * Collects the bank account for a refund in one shared form and sends it after a held press and a
 * confirmation. The form is opened from the refund once, its fields are drawn from the ids it
 * reports, and submitting hands its values to the service. Only a result with data clears the form
 * and moves on to the success page.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { alertCircleRectangle, bankRefundIcon } from '@/assets/image/refund'
import {
  Card,
  Header,
  HoldButton,
  HtmlText,
  Notice,
  PageTitle,
  Picture,
  Screen,
  Stack,
  SupportPill,
  Text,
} from '@/components'
import { ScreenEnum, useParams, useReplace } from '@/core/navigation'
import { askUser } from '@/core/questions'
import { Field, FormContext, isComplete, useFormValue } from '@/forms'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { accountForm, accountOf, openAccountForm } from '../accountFields'
import { RefundFlowService } from '../service'
import { useRefund } from '../state'

/** Asks for the account to which a refund goes. It can be told only once. */
export default function InputRefundBankInformationScreen() {
  useLanguage()
  const { refund: given, policy } = useParams<'InputBankRefundInformationScreen'>()
  // The stored copy wins over the one passed in the route, so the form opens with the latest known
  // details.
  const refund = useRefund(given)
  const replace = useReplace()
  // The state's initializer serves to open the form during the first render, before the hooks
  // below read it; an effect would run only after that render. The state itself is not used.
  useState(() => openAccountForm(refund))
  const ids = useFormValue(({ ids: idsOf }) => idsOf(), accountForm)
  const isReady = useFormValue(isComplete, accountForm)

  async function submit() {
    // A no ends here, with the form untouched and nothing sent.
    if (!(await askUser('PopupConfirmBankRefund'))) return
    const { data } = await RefundFlowService.updateCrmRefund(refund, accountOf(accountForm.values()))
    // Without data the service has already reacted, by telling of the failure or by leading to the
    // refund's page, so nothing is added here.
    if (!data) return
    // Forgotten only once the account was taken, so that a failed try keeps what was typed.
    accountForm.forget(refund.ebaoPolicyNo ?? '')
    // No way leads back to a form that was sent for good.
    replace(ScreenEnum.UpdateRefundBankSuccessfullyScreen, { refund: data, policy })
  }

  // The holder's name fills the place marked {1}; without a name that place stays empty.
  const holder = fill(I18n.bankAccountInformationForHolderDetails, { '{1}': refund.policyHolder ?? '' })
  return (
    <FormContext value={accountForm}>
      <Screen
        header={<Header end={<SupportPill />} />}
        foot={<HoldButton title={I18n.bankRefundSubmit} disabled={!isReady} onHeld={submit} />}
      >
        <PageTitle title={I18n.bankAccountInformation} />
        <Stack>
          <Notice icon={<Picture source={bankRefundIcon} size={32} />}>
            {I18n.bankAccountInformationForHolder}
            <Text semibold>{holder}</Text>
          </Notice>
          <Card isForm>
            {ids.map((id) => (
              <Field key={id} id={id} />
            ))}
          </Card>
        </Stack>
        <View style={styles.note}>
          <Picture source={alertCircleRectangle} size={20} />
          <Text look="label" tone="danger">{`${I18n.noteColon}:`}</Text>
        </View>
        <HtmlText
          look="note"
          tone="danger"
          html={markWords(
            I18n.bankAccountInformationCantNotChangeDesc,
            [I18n.bankAccountInformationCantNotChange],
            { ignoresCase: true },
          )}
        />
      </Screen>
    </FormContext>
  )
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight, marginTop: Sizes.Medium },
})
