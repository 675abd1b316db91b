import { StyleSheet, View } from 'react-native'

import { Colors, fit } from '@/theme'

import { Sign } from '../Sign'

export type ChoiceKind = 'radio' | 'checkbox'

interface ChoiceMarkProps {
  kind: ChoiceKind
  isSelected: boolean
  isReadOnly?: boolean
}

/** Shows whether something is chosen. */
export function ChoiceMark({ kind, isSelected, isReadOnly }: ChoiceMarkProps) {
  if (kind === 'radio') {
    return (
      <View style={[styles.mark, styles.ring, isSelected ? styles.chosenRing : isReadOnly && styles.off]}>
        {isSelected && <View style={styles.dot} />}
      </View>
    )
  }
  return (
    <View style={[styles.mark, styles.box, isSelected && styles.chosenBox]}>
      {isSelected && <Sign name="check" size={18} strip={3.4} color={Colors.White} />}
    </View>
  )
}

const SIZE = fit(22)
const DOT = fit(11)

const styles = StyleSheet.create({
  mark: {
    width: SIZE,
    height: SIZE,
    borderWidth: 1.5,
    borderColor: Colors.Silver,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  off: { backgroundColor: Colors.Concrete },
  ring: { borderRadius: SIZE / 2 },
  chosenRing: { borderWidth: 2, borderColor: Colors.Coral },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.Coral },
  box: { borderRadius: fit(6) },
  chosenBox: { borderColor: Colors.Coral, backgroundColor: Colors.Coral },
})
