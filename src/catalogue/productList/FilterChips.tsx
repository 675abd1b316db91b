/*
 * Shows each criterion in force as a removable chip, next to a fixed label, in a strip that
 * scrolls sideways. It keeps no state: a press hands the chip to the parent, and the chip goes
 * once the parent passes a list without it.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { Chip, Text } from '@/components'
import { I18n } from '@/i18n'
import { chipTitle, type FilterChip } from '@/search'
import { Colors, Sizes } from '@/theme'

interface FilterTagSelectionsBarProps {
  chips: readonly FilterChip[]
  onPressRemove: (chip: FilterChip) => void
}

/** The criteria in force; a press takes one away. */
export function FilterTagSelectionsBar({ chips, onPressRemove }: FilterTagSelectionsBarProps) {
  // Without criteria the whole strip goes, label included, and leaves no empty band.
  if (!chips.length) return null
  // The keys join type and id, so that equal ids of two types don't collide.
  return (
    <View style={styles.strip}>
      <Text look="label" style={styles.title}>
        {I18n.filter}:
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {chips.map((chip) => (
          <Chip
            key={`${chip.typeProperty} ${chip.id}`}
            title={chipTitle(chip)}
            name={`${I18n.remove}: ${chipTitle(chip)}`}
            endSign="cross"
            onPress={() => onPressRemove(chip)}
            style={styles.chip}
          />
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingLeft: Sizes.Medium,
    backgroundColor: Colors.Concrete,
  },
  title: { flexShrink: 0 },
  chips: { gap: Sizes.Regular, paddingVertical: Sizes.Regular, paddingRight: Sizes.Medium },
  chip: { backgroundColor: Colors.White },
})
