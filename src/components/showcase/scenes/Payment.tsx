/*
 * Draws the payment step of a purchase: a deadline notice, the price summary, the online methods
 * and the cash methods. It stands at step 5 of 5, one further than the Review scene, which shows 4
 * of 5. The component keeps no state, and pressing a method calls the shared handler that does
 * nothing, so no choice is remembered.
 */
import { alertOctagonIcon } from '@/assets/image/alert-octagon'
import { alertCircleRectangle } from '@/assets/image/refund'
import { creditCardImg } from '@/assets/image/wallet'
import { paymentHolderBannerImg } from '@/assets/image/register-flow'
import { fmtDong } from '@/core/amount'
import { fill, I18n } from '@/i18n'

import { StageBanner } from '../../banners'
import { Card } from '../../Card'
import { PaymentTile } from '../../cards'
import { PaymentMethodExtendCard } from '../../cards/PaymentMethodExtendCard'
import { Flow } from '../../Flow'
import { Header, HeaderAction } from '../../Header'
import { Notice } from '../../Notice'
import { Picture } from '../../Picture'
import { getPaymentMethodImage } from '../../pictures/paymentMethods'
import { ProgressStrip } from '../../ProgressStrip'
import { ItemHeading, ItemRow, Total } from '../../rows'
import { Screen } from '../../Screen'
import { SectionTitle } from '../../SectionTitle'
import { Stack } from '../../Stack'
import { Text } from '../../Text'
import { TextLink } from '../../TextLink'
import { nothing, samples } from '../samples'

/** The ways to pay for what was reviewed. */
export function Payment() {
  // The same product name labels the banner, the first price row and the extended method card.
  const { carProduct } = samples()
  // Each pair holds the method name, used for the picture and as the React key, and then the title
  // to show. Without "as const" the pairs would widen to string arrays, and the literal method
  // names would be lost to getPaymentMethodImage. The list is built inside the component, so the
  // I18n titles are read again on each render.
  const online = [
    ['payoo', I18n.payoo],
    ['momoGw', I18n.momo],
    ['vpTransfer', I18n.bankTransfer],
    ['smpGw', 'SmartPay'],
  ] as const
  // The total is written out, not added up: 480,700 for the product and 50,000 for the rider make
  // 530,700, so a change to one row means changing the total too. JSX drops the line breaks
  // between its lines, hence the explicit '\n' before the deadline and the ' ' on both sides of
  // the link. The cashAgent tile is disabled, while the notice above it links to entering an agent
  // code.
  return (
    <Screen
      header={
        <>
          <Header end={<HeaderAction title={I18n.cancelVi} onPress={nothing} />} />
          <ProgressStrip steps={5} current={5} />
        </>
      }
      banner={<StageBanner picture={paymentHolderBannerImg} product={carProduct} stage={I18n.payment} />}
    >
      <Notice isFirst icon={<Picture source={alertCircleRectangle} size={18} />}>
        {I18n.pleaseCompleteYourPaymentBefore}
        {'\n'}
        <Text semibold>23:54 - 30/06/2025</Text>
        {I18n.otherwiseYourProgressWillBeCancelled}
      </Notice>
      <SectionTitle title={I18n.paymentSummary} />
      <Card>
        <Total label={I18n.totalPremium} value={fmtDong(530700)}>
          <ItemRow
            label={carProduct}
            value={fmtDong(480700)}
            note={I18n.propertyInformationCrackedScreen.vatIncluded}
          />
          <ItemHeading title={fill(I18n.ridersTitleAdded, { '{%s%}': 1 })} />
          <ItemRow
            label={I18n.driverAndPassengerAccidentInsurance}
            value={fmtDong(50000)}
            note={fill(I18n.forNSeats, { '{n}': 5 })}
          />
        </Total>
      </Card>
      <SectionTitle title={I18n.onlinePayment} note={I18n.payooMethodDesctiption} />
      <Flow isClose>
        {online.map(([method, title]) => (
          <PaymentTile key={method} picture={getPaymentMethodImage(method)} title={title} onPress={nothing} />
        ))}
      </Flow>
      <SectionTitle title="PaymentMethodExtendCard" />
      <PaymentMethodExtendCard
        picture={creditCardImg}
        title={carProduct}
        description={I18n.payooMethodDesctiption}
        onPress={nothing}
      />
      <SectionTitle title={I18n.payWithCash} note={I18n.payWithCashMethodDesctiption} />
      <Stack>
        <Notice icon={<Picture source={alertOctagonIcon} size={18} />}>
          {I18n.please}{' '}
          <TextLink decorationLine="underline" onPress={nothing}>
            {I18n.enterAgentCode}
          </TextLink>{' '}
          {I18n.toUseCashToAgentPaymentMethod}
        </Notice>
        <Flow isClose>
          <PaymentTile picture={getPaymentMethodImage('cash')} title={I18n.cash} onPress={nothing} />
          <PaymentTile
            picture={getPaymentMethodImage('cashAgent')}
            title={I18n.cashToAgent}
            disabled
            onPress={nothing}
          />
        </Flow>
      </Stack>
    </Screen>
  )
}
