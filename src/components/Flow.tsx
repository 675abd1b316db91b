import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

interface FlowProps {
  /** For small things, such as tags. */
  isClose?: boolean
  children: ReactNode
}

/** Things beside each other, in as many lines as they need. */
export const Flow = ({ isClose, children }: FlowProps) => (
  <View style={[styles.flow, isClose && styles.close]}>{children}</View>
)

const styles = StyleSheet.create({
  // A finger finds a chip of one line without touching that of the next.
  flow: { flexDirection: 'row', flexWrap: 'wrap', gap: Sizes.Regular, rowGap: Sizes.RegularNext },
  close: { gap: Sizes.ExtraLight, rowGap: Sizes.ExtraLight },
})
