/*
 * Draws a card that lists three kinds of help on the road and ends in a picture for the hotline.
 * With onCall that picture becomes a button; without it the same picture stands there with nothing
 * to press. The texts and the picture are chosen while rendering, so they suit the language of
 * that moment.
 */
import { StyleSheet, View } from 'react-native'

import {
  callVovirRideImage,
  callVovirRideImageEn,
  roadSideIcon,
  vovirRideImage,
} from '@/assets/image/road-side'
import { Picture, Press, Text } from '@/components'
import { checkCurrentLanguageIsEnglish, I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

/**
 * Leaving out onCall is what makes the card a mere notice; there is no other switch.
 */
interface RoadsideCardProps {
  /** For those who are covered already; others only read about it. */
  onCall?: () => void
}

/** Help on the road, which comes with the liability cover of one insurer. */
export function RoadsideCard({ onCall }: RoadsideCardProps) {
  useLanguage()
  // Each text is also the key of its row, so no two of them may be equal in a language.
  const helps = [
    I18n.onsiteRepairSupportBustedTrirePowerOffLossOfKey,
    I18n.towingForFirst50km,
    I18n.gasDeliver,
  ]
  // Made once and placed in either branch below, so the picture looks the same with and without
  // the button. Languages other than English share the other picture.
  const call = (
    <Picture
      source={checkCurrentLanguageIsEnglish() ? callVovirRideImageEn : callVovirRideImage}
      width={166}
      height={44}
    />
  )
  return (
    <View style={styles.card}>
      <View>
        <Picture source={vovirRideImage} width={330} height={96} />
        <View style={styles.title}>
          <Text look="sectionTitle">{I18n.roadSideAssistance}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.helps}>
          {helps.map((help) => (
            <Text key={help} look="note">
              ● {help}
            </Text>
          ))}
        </View>
        <Picture source={roadSideIcon} width={96} height={62} />
      </View>
      {onCall ? (
        <Press name={I18n.callVovirRideHotline} onPress={onCall}>
          {call}
        </Press>
      ) : (
        call
      )}
    </View>
  )
}

/**
 * The card for readers: it passes no onCall, so the hotline can't be pressed.
 */
export const RoadsideAssistance = () => <RoadsideCard />

/**
 * The title lies over the banner and is held to its left half, as the width wins over the right
 * edge of absoluteFill. Hidden overflow cuts the banner at the round corners.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingVertical: Sizes.Medium,
    borderWidth: 1,
    borderColor: Colors.GreenToast,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.White,
    overflow: 'hidden',
  },
  title: { ...StyleSheet.absoluteFill, width: '50%', justifyContent: 'center', paddingLeft: Sizes.Medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular, paddingHorizontal: Sizes.Medium },
  helps: { flex: 1 },
})
