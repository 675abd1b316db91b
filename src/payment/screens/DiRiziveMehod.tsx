/*
 * Shows a form for a card holder's name and a card number, with a picture of the card that follows
 * the typing. Both values live in this screen's state: the fields write them and the picture reads
 * them. The journey supplies the progress figures and the plan whose product name stands in the
 * banner.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { DiRiziveCardBackgroundImg } from '@/assets/image/payment'
import { bankIconImg, feCardLogoImg } from '@/assets/image/payment-logo'
import { paymentHolderBannerImg } from '@/assets/image/register-flow'
import { Card, Consent, Picture, ProgressStrip, Screen, Text, TextField, VerifyOTO } from '@/components'
import { StageBanner } from '@/components/banners'
import { EnrolmentHeader, useJourney } from '@/enrolment'
import { I18n, useLanguage } from '@/i18n'
import { getProductName, PlanService } from '@/plan'
import { fit, SCREEN_WIDTH, Sizes } from '@/theme'

/**
 * Puts a space after four digits only if something follows, so there is none at the end: 1234
 * stays 1234, 12345 becomes 1234 5, and sixteen digits become four groups.
 */
const inGroups = (digits: string) => digits.replace(/(\d{4})(?=.)/g, '$1 ')

/**
 * The background comes first among the children, so the logos and words are drawn over it. The
 * styles are defined further down, which works because they are read on rendering, after the
 * module has loaded.
 */
const DiRiziveCard = ({ name, cardNumber }: { name: string; cardNumber: string }) => (
  <View style={styles.card}>
    <Picture source={DiRiziveCardBackgroundImg} contentFit="cover" style={styles.ground} />
    <View style={styles.row}>
      <Picture source={bankIconImg} size={40} />
      <Picture source={feCardLogoImg} width={80} height={32} />
    </View>
    <View>
      <Text look="amount" white>
        {name}
      </Text>
      <Text look="body" white>
        {inGroups(cardNumber)}
      </Text>
    </View>
  </View>
)

/** The card's data; nothing is charged here yet. */
export default function DiRiziveMehodScreen() {
  useLanguage()
  const [name, setName] = useState('')
  // Held without spaces, at most 16 characters by the field's limit. The grouping is done for the
  // picture alone and doesn't reach the field.
  const [cardNumber, setCardNumber] = useState('')
  const [isSaved, setIsSaved] = useState(false)
  // The defaults cover missing values only. The || 1 in the progress strip also turns a 0 into 1,
  // so the strip gets at least one step and a current one.
  const { total = 1, stageNo = 1, isBackAllowed, carrierPlanId, carrierProductId } = useJourney()
  const product = getProductName(PlanService.getPlanById(carrierPlanId, carrierProductId))
  return (
    <Screen
      header={
        <>
          <EnrolmentHeader isHiddenBack={!isBackAllowed} />
          <ProgressStrip steps={total || 1} current={stageNo || 1} />
        </>
      }
      banner={
        <StageBanner picture={paymentHolderBannerImg} product={product} stage={I18n.payWithDiRiziveCard} />
      }
      style={styles.page}
    >
      <Text look="body">{I18n.paymentMethodDescription}</Text>
      <DiRiziveCard name={name} cardNumber={cardNumber} />
      <Card isForm>
        <TextField
          isOptional
          kind="personName"
          label={I18n.cardHolderName}
          hint={I18n.enterCardHolderName}
          value={name}
          onChange={setName}
        />
        <TextField
          isOptional
          kind="digits"
          maxLength={16}
          label={I18n.cardNumber}
          hint={I18n.enterCardNumber}
          value={cardNumber}
          onChange={setCardNumber}
        />
        <Consent name={I18n.saveThisCardInformation} isAccepted={isSaved} onChange={setIsSaved} />
        <VerifyOTO />
      </Card>
    </Screen>
  )
}

/**
 * The screen's width less one Medium margin on either side, worked out once on loading.
 */
const CARD_WIDTH = SCREEN_WIDTH - 2 * Sizes.Medium

/**
 * The background repeats the card's size and must change with it. The height follows from the
 * width, so a card 300 wide is 171 high, and the hidden overflow cuts the picture to the round
 * corners.
 */
const styles = StyleSheet.create({
  page: { gap: Sizes.Medium, paddingTop: Sizes.Medium },
  card: {
    width: CARD_WIDTH,
    height: CARD_WIDTH * 0.57,
    justifyContent: 'space-between',
    padding: Sizes.Medium,
    borderRadius: fit(12),
    overflow: 'hidden',
  },
  ground: { ...StyleSheet.absoluteFill, width: CARD_WIDTH, height: CARD_WIDTH * 0.57 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
})
