import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { HtmlText, Picture, type PictureHandle } from '@/components'
import { Colors, Sizes } from '@/theme'

interface PlanNoteProps {
  icon?: PictureHandle
  /** How wide the icon is drawn; it is as high as the others. */
  iconWidth?: number
  /** May hold markup. */
  html: string
  style?: StyleProp<ViewStyle>
  /** Stands at the right. */
  children?: ReactNode
}

/** Something good to know about a plan, within its card. */
export const PlanNote = ({ icon, iconWidth = 24, html, style = styles.box, children }: PlanNoteProps) => (
  <View style={[styles.row, style]}>
    {icon && <Picture source={icon} width={iconWidth} height={24} />}
    <HtmlText look="note" tone="success" html={html} style={styles.words} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  box: {
    marginTop: Sizes.RegularNext,
    padding: Sizes.Regular,
    borderRadius: Sizes.ExtraLight,
    backgroundColor: Colors.Loafer,
  },
  words: { flex: 1 },
})
