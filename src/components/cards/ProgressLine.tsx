import { StyleSheet, View } from 'react-native'

import { ProgressBar } from '../ProgressBar'
import { Text } from '../Text'

interface ProgressLineProps {
  title: string
  /** From 0 to 1. */
  share: number
}

/** How far something unfinished has come, in a bar and in words. */
export const ProgressLine = ({ title, share }: ProgressLineProps) => (
  <View>
    <View style={styles.words}>
      <Text look="label">{title}</Text>
      <Text look="label">{`${Math.round(share * 100)}%`}</Text>
    </View>
    <ProgressBar name={title} share={share} />
  </View>
)

const styles = StyleSheet.create({ words: { flexDirection: 'row', justifyContent: 'space-between' } })
