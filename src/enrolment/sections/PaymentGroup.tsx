/*
 * Draws one group of ways to pay as a flow of fields below its title. Above the cash group there
 * may be a notice asking for an agent code, with a link that goes back from the stage. The notice
 * depends on the form's `agentCode` and on the product of the journey.
 */
import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { Flow, Notice, Picture, SectionTitle, Stack, TextLink } from '@/components'
import { labelText } from '@/core/label'
import { ProductIdEnum } from '@/core/products'
import { Field, isEmpty, useFormValue } from '@/forms'
import { I18n, useLanguage } from '@/i18n'
import type { SectionProps } from '@/sections'

import { useJourney } from '../journey/state'
import { goBackFromStage } from '../journey/wayBack'
import { isReferralCode } from '../promotion/reward'

/** Ways to pay that belong together. Agents take cash only from those who have named them; a friend is none. */
export default function PaymentGroup({ group: { headline, fields } }: SectionProps) {
  useLanguage()
  const { carrierProductId } = useJourney()
  // An empty code and a referral code both give true. Reading it through the form lets the notice
  // follow the answer.
  const isWithoutAgent = useFormValue(({ get }) => {
    const code = get('agentCode')
    return isEmpty(code) || isReferralCode(code)
  })
  // All three conditions must hold: the cash group, no agent and a product other than
  // `LADY_FIRST`. The notice only tells; the fields below it are drawn either way.
  const asksForAgent =
    headline.id === 'paymentCash' && isWithoutAgent && carrierProductId !== ProductIdEnum.LADY_FIRST
  return (
    <>
      <SectionTitle title={labelText(headline.params)} note={labelText(headline.params, 'subText')} />
      <Stack>
        {asksForAgent && (
          <Notice icon={<Picture source={alertOctagonIcon} size={18} />}>
            {I18n.please}{' '}
            <TextLink decorationLine="underline" onPress={() => void goBackFromStage()}>
              {I18n.enterAgentCode}
            </TextLink>{' '}
            {I18n.toUseCashToAgentPaymentMethod}
          </Notice>
        )}
        <Flow isClose>
          {fields.map(({ id }) => (
            <Field key={id} id={id} />
          ))}
        </Flow>
      </Stack>
    </>
  )
}
