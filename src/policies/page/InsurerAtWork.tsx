import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { waitingReviewIcon } from '@/assets/image/claim'
import { Notice, Picture } from '@/components'
import { I18n } from '@/i18n'
import { Sizes, Tone } from '@/theme'

/** Neither a keyboard nor a screen reader gets past the veil; `inert` is for browsers. */
const outOfReach = { 'aria-hidden': true, inert: true }

/** Stands above the policy and veils what the insurer may still change. */
export const InsurerAtWork = ({ children }: { children: ReactNode }) => (
  <>
    <View style={styles.notice}>
      <Notice icon={<Picture source={waitingReviewIcon} size={24} />}>
        {I18n.theContractAreBeingProcessedByInsurance}
      </Notice>
    </View>
    <View style={styles.page}>
      <View {...outOfReach} style={styles.page}>
        {children}
      </View>
      <View style={styles.veil} />
    </View>
  </>
)

const styles = StyleSheet.create({
  // Its shadow falls on the veil.
  notice: { padding: Sizes.Medium, paddingBottom: 0, zIndex: 1 },
  page: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: `${Tone.ground}CC` },
})
