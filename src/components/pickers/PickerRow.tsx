import { StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { Press } from '../Press'
import { Sign } from '../Sign'
import { Text } from '../Text'

interface PickerRowProps {
  name: string
  isChosen: boolean
  onPress: () => void
}

export function PickerRow({ name, isChosen, onPress }: PickerRowProps) {
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <Text look="body" bold={isChosen} style={styles.name}>
        {name}
      </Text>
      {isChosen ? <Sign name="check" size={20} strip={3} /> : <View style={styles.line} />}
    </Press>
  )
}

const EDGE = Sizes.ExtraLight

const styles = StyleSheet.create({
  row: {
    minHeight: Sizes.Wide,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: EDGE,
    paddingVertical: Sizes.ExtraLight,
    paddingHorizontal: Sizes.Medium - EDGE,
  },
  chosen: { borderRadius: Sizes.Regular, backgroundColor: Colors.Serenade },
  name: { flex: 1 },
  line: {
    position: 'absolute',
    left: Sizes.Medium - EDGE,
    right: Sizes.Medium - EDGE,
    bottom: 0,
    height: 0.5,
    backgroundColor: Colors.SilverSimilar,
  },
})
