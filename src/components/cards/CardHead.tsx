import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { Text } from '../Text'

interface CardHeadProps {
  /** A `LogoBox` or a picture on its plate. */
  start?: ReactNode
  title: string
  /** The second line. */
  note?: string
  /** At the right, such as a sign. */
  end?: ReactNode
  /** Tells what the whole page is about, not one card. */
  isPage?: boolean
  /** Further lines below the title. */
  children?: ReactNode
}

/** Says what a card is about. */
export const CardHead = ({ start, title, note, end, isPage, children }: CardHeadProps) => (
  <View style={[styles.head, isPage && styles.page]}>
    {start}
    <View style={styles.words}>
      <Text look={isPage ? 'sectionTitle' : 'name'}>{title}</Text>
      {note ? <Text look="note">{note}</Text> : null}
      {children}
    </View>
    {end}
  </View>
)

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext },
  page: {
    paddingVertical: Sizes.SemiLarge,
    borderBottomWidth: 1,
    borderBottomColor: Colors.Negroni,
  },
  words: { flex: 1 },
})
