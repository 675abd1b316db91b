import { StyleSheet, View } from 'react-native'

import { waitingReviewIcon } from '@/assets/image/claim'
import { Notice, Picture } from '@/components'
import { I18n } from '@/i18n'
import { Sizes, Tone } from '@/theme'

/** Veils what the insurer may still change. */
export const InsurerAtWork = () => (
  <View style={styles.veil}>
    <Notice icon={<Picture source={waitingReviewIcon} size={24} />}>
      {I18n.theContractAreBeingProcessedByInsurance}
    </Notice>
  </View>
)

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, padding: Sizes.Medium, backgroundColor: `${Tone.ground}CC` },
})
