import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, fit, Sizes } from '@/theme'

import { Picture, type PictureHandle } from './Picture'
import { Press } from './Press'
import { Sign } from './Sign'
import { Text } from './Text'

interface MenuRowProps {
  icon: PictureHandle
  title: string
  /** Below the title. */
  note?: string
  onPress: () => void
  /** Beside the title, such as a tag. */
  end?: ReactNode
  /** No line follows. */
  isLast?: boolean
  /** Something that few people look for and those few need. */
  isMarked?: boolean
  /** It leads to no other page, but closes the menu. */
  isWayOut?: boolean
}

/** A way to another page. */
export function MenuRow({ icon, title, note, onPress, end, isLast, isMarked, isWayOut }: MenuRowProps) {
  return (
    <Press onPress={onPress} style={[styles.row, isMarked && styles.marked]}>
      <Picture source={icon} size={28} />
      <View style={[styles.words, !isLast && styles.line]}>
        <View style={styles.title}>
          <Text look="body">{title}</Text>
          {note ? <Text look="note">{note}</Text> : null}
        </View>
        {end}
        {!isWayOut && (
          <View style={styles.chevron}>
            <Sign name="next" size={22} />
          </View>
        )}
      </View>
    </Press>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: fit(60), flexDirection: 'row', alignItems: 'center', gap: Sizes.Medium },
  marked: {
    marginHorizontal: -Sizes.Medium,
    paddingHorizontal: Sizes.Medium,
    backgroundColor: Colors.SeashellOrangePeach,
  },
  words: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingVertical: Sizes.Regular,
  },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.Silver },
  title: { flexShrink: 1 },
  chevron: { marginLeft: 'auto' },
})
