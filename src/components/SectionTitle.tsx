import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

import { HtmlText } from './HtmlText'
import { Text } from './Text'

interface SectionTitleProps {
  title: string
  /** Below the title; may hold markup. */
  note?: string
  /** The first section below a header stands closer to it. */
  isFirst?: boolean
  /** Stands at the right, mostly a link. */
  end?: ReactNode
}

export function SectionTitle({ title, note, isFirst, end }: SectionTitleProps) {
  return (
    <View style={[styles.section, isFirst && styles.first]}>
      <View style={styles.words}>
        <Text look="sectionTitle">{title}</Text>
        {note ? <HtmlText look="note" html={note} /> : null}
      </View>
      {end}
    </View>
  )
}

const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    marginTop: Sizes.Large,
    marginBottom: Sizes.RegularNext,
  },
  first: { marginTop: Sizes.SemiLarge },
  words: { flex: 1 },
})
