/*
 * Floats the call buttons of a policy's page above its lower right corner. A trip insured by MSIG
 * gets a pill that dials at once. The product `MSIG_CTPL` gets a round button that first asks
 * which roadside number to call. The hook behind that second button is exported, so other places
 * can offer the same call under the same condition.
 */
import { StyleSheet, View } from 'react-native'

import { msigLogo } from '@/assets/image/insurer-logo'
import { buttonCallVovirRide } from '@/assets/image/road-side'
import { OfflineSettingSelector } from '@/backend'
import { Picture, Press, Text, useEdges } from '@/components'
import { hotlineMSIG } from '@/core/constants'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { callNumber } from '@/core/links'
import { ProductIdEnum } from '@/core/products'
import { askUser } from '@/core/questions'
import { useRootSelector } from '@/core/state'
import { fill, I18n } from '@/i18n'
import { PILL_RADIUS, Shadows, Sizes, Tone } from '@/theme'

import { isIn, isProduct, type PolicyPage } from './context'

/** The way to call for help with a car or motorbike; none without a number to call. */
export function useRoadsideCall() {
  const { hotlineVovirRide, hotlineVovirRideBackup } = useRootSelector(
    OfflineSettingSelector.hotlineConfigsSelector,
  )
  // Entries without a number are dropped here, and the rest get it written into their name in
  // place of "{phone}". If just the backup is configured, the sheet lists one entry.
  const numbers = [
    { name: I18n.hotline2424, number: hotlineVovirRide },
    { name: I18n.hotlineBackUp, number: hotlineVovirRideBackup },
  ].flatMap(({ name, number }) => (number ? [{ name: fill(name, { '{phone}': number }), number }] : []))
  const call = () => void askUser('CallSupportBottomSheet', { title: I18n.callVovirRideHotline, numbers })
  // Callers test the result itself: `undefined` means there is nobody to call, so no button should
  // be drawn.
  return numbers.length ? call : undefined
}

/** Help for those on the way, within reach wherever the page stands. */
export function Hotlines({ page }: { page: PolicyPage }) {
  const { bottom } = useEdges()
  // Asked for on all products, since a hook can't be called conditionally; the product is checked
  // below.
  const callRoadside = useRoadsideCall()
  const isTripOfMsig =
    isIn(page, GeneralSettingPropertyEnum.ProductShowInforCardTrip) && page.policy.insurerId === 'MSIG'
  return (
    <View style={[styles.place, { bottom: bottom + Sizes.Medium }]}>
      {isTripOfMsig && !!hotlineMSIG && (
        <Press onPress={() => void callNumber(hotlineMSIG)} style={styles.pill}>
          <Picture source={msigLogo} width={36} height={24} />
          <View>
            <Text look="name">{I18n.callMsigHotline}</Text>
            <Text look="note">{I18n.call247TravelAssistant}</Text>
          </View>
        </Press>
      )}
      {isProduct(page, ProductIdEnum.MSIG_CTPL) && callRoadside && (
        <Press name={I18n.callVovirRideHotline} onPress={callRoadside}>
          <Picture source={buttonCallVovirRide} size={64} />
        </Press>
      )}
    </View>
  )
}

/**
 * `box-none` lets touches that miss the buttons through to the page beneath, while the buttons
 * still take their own.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: Sizes.Medium, pointerEvents: 'box-none' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingVertical: Sizes.ExtraLight,
    paddingHorizontal: Sizes.Medium,
    borderRadius: PILL_RADIUS,
    backgroundColor: Tone.surface,
    ...Shadows.card,
  },
})
