/*
 * Draws a short hint with a button, and behind the button a full-screen list of vehicles in titled
 * sections. The cover picks the selector that reads the sections from the store, and local state
 * says whether the list is open. A section without data gets an empty array, because SectionList
 * needs one for every section. The index is part of each key, so an Id that comes twice in a
 * section doesn't clash.
 */
import { useState } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'

import { exclusionIconImg } from '@/assets/image/icon'
import { OfflineSettingSelector } from '@/backend'
import { FullScreenModal, HandleDocsButton, Text } from '@/components'
import { masterText } from '@/core/label'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

/** Each cover insures other vehicles. */
const lists = {
  carLiability: OfflineSettingSelector.vehicleNotCoveredSelector,
  carDamage: OfflineSettingSelector.pdCarVehicleNotCoveredSelector,
}

/** Says that some vehicles aren't insured, and opens their list. */
export function NotCoveredVehicles({ cover }: { cover: keyof typeof lists }) {
  useLanguage()
  // Another cover changes the selector but not the hook, so the order of hooks stays the same.
  const sections = useRootSelector(lists[cover])
  const [isOpen, setOpen] = useState(false)
  const title = I18n.listOfVehiclesNotCoveredByInsurance
  const close = () => setOpen(false)
  return (
    <View style={styles.block}>
      <View>
        <Text look="label">{I18n.exclusionList}</Text>
        <Text look="note">{I18n.Tavaro24DoesnTApplyInsuranceToTheFollowingVehicles}</Text>
      </View>
      <HandleDocsButton icon={exclusionIconImg} title={title} action={() => setOpen(true)} />
      <FullScreenModal visible={isOpen} title={title} onClose={close}>
        <SectionList
          sections={sections.map((section) => ({ title: section.title, data: section.data ?? [] }))}
          keyExtractor={({ Id }, index) => Id + index}
          renderSectionHeader={({ section }) => (
            <Text look="name" style={styles.section}>
              {I18n.getString(section.title)}
            </Text>
          )}
          renderItem={({ item }) => (
            <Text look="body" style={styles.vehicle}>
              {masterText(item)}
            </Text>
          )}
          contentContainerStyle={styles.list}
        />
      </FullScreenModal>
    </View>
  )
}

/**
 * Headings have a background because they stick to the top on iOS by default, and rows would
 * otherwise show through. Each vehicle draws its line above itself, which also parts the first one
 * from its heading.
 */
const styles = StyleSheet.create({
  block: { gap: Sizes.Regular },
  list: { padding: Sizes.Medium },
  section: { paddingVertical: Sizes.Regular, backgroundColor: Colors.White },
  vehicle: { paddingVertical: Sizes.Regular, borderTopWidth: 0.5, borderTopColor: Colors.Silver },
})
