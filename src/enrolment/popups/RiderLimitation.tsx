/*
 * Lists the chosen riders that were refused and offers to go on without them. The refusals come
 * from the extraData of the stored validation failure and are matched by Id with the loaded riders
 * to find their names. The button closes the sheet and hands the refused ids to goOnWithoutRiders.
 */
import { StyleSheet, View } from 'react-native'

import { shieldPlusIcon } from '@/assets/image/shield'
import { GeneralInformationSelectors, OfflineSettingSelector } from '@/backend'
import { Button, CustomBottomSheet, HtmlText, Picture, Text } from '@/components'
import { labelText, parseLabel } from '@/core/label'
import { recordsOf } from '@/core/lists'
import { getMatchingLanguage } from '@/core/language'
import type { PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { bold, fill, I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { application } from '../journey/state'
import { goOnWithoutRiders } from '../riders'

/** The insured person can't have some of the riders that were chosen. */
export default function RiderLimitationBottomSheet({ visible, onClose }: PopupProps) {
  useLanguage()
  // With no failure in the state both become undefined, where taking them from undefined itself
  // would throw.
  const { data, startFrom } =
    useRootSelector(OfflineSettingSelector.riderValidateFailureSelector)?.extraData ?? {}
  // They come as a record for each rider, or as one for all of them.
  const refused = recordsOf<{ riderOpted: string | string[] }>([data].flat()).flatMap(
    ({ riderOpted }) => riderOpted,
  )
  // An id that isn't among the loaded riders gets no row, nor does a rider without a name or one
  // named as I18n.notSelected. Such ids stay in refused all the same: with 6 and 19 refused and
  // only 6 loaded, one row is shown and both ids are removed.
  const names = useRootSelector(GeneralInformationSelectors.ridersSelector)
    .filter(({ Id }) => refused.includes(Id))
    .map((rider) => getMatchingLanguage(rider.VN_Description, rider.Description))
    .filter((name) => name && name !== I18n.notSelected)
  const insured = labelText(parseLabel(application.get('policyHolderLanguage')), 'sysText')
  // The insured person is named only where startFrom is empty and a label is there; otherwise the
  // text says I18n.you.
  const person = (!startFrom && insured) || I18n.you

  function remove() {
    onClose()
    // Anything but a string is passed on as undefined.
    return goOnWithoutRiders(refused, typeof startFrom === 'string' ? startFrom : undefined)
  }

  return (
    <CustomBottomSheet visible={visible} onClose={onClose} title={I18n.riderLimitation}>
      <View style={styles.content}>
        <HtmlText look="body" html={fill(I18n.riderMightNotGetAnyClaimFromRiders, { '{1}': bold(person) })} />
        {names.map((name) => (
          <View key={name} style={styles.rider}>
            <Picture source={shieldPlusIcon} size={24} />
            <Text look="name" style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
        <Button title={I18n.removeAllRiders} onPress={remove} />
      </View>
    </CustomBottomSheet>
  )
}

const styles = StyleSheet.create({
  content: { gap: Sizes.Medium, paddingHorizontal: Sizes.Medium },
  rider: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  name: { flex: 1 },
})
