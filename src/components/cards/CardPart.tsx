import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

/** What belongs together in a card that is a list; `Rows` or a `TearLine` part it from the rest. */
export const CardPart = ({ children }: { children: ReactNode }) => <View style={styles.part}>{children}</View>

const styles = StyleSheet.create({ part: { gap: Sizes.Regular, paddingVertical: Sizes.RegularNext } })
