import { StyleSheet, View } from 'react-native'

import { Colors, fit } from '@/theme'

import { CODE_LENGTH } from '../fields/textKinds'

/** A disc for each digit of an mPIN, filled as far as it is typed. */
export function PinCode({ currentIndex }: { currentIndex: number }) {
  return (
    <View style={styles.discs}>
      {Array.from({ length: CODE_LENGTH }, (_, index) => (
        <View key={index} style={[styles.disc, index < currentIndex && styles.filled]} />
      ))}
    </View>
  )
}

const DISC = fit(22)

const styles = StyleSheet.create({
  discs: { flexDirection: 'row', justifyContent: 'center', gap: fit(14) },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: Colors.Mercury },
  filled: { backgroundColor: Colors.Orange },
})
