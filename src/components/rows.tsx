import { Children, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { Text } from './Text'
import type { TextLook } from './textLooks'

const valueLooks = {
  plain: 'body',
  /** Who somebody is: names, numbers of papers and phones. */
  identity: 'name',
  amount: 'amount',
} as const satisfies Record<string, TextLook>

interface DataRowProps {
  label: string
  value?: string
  kind?: keyof typeof valueLooks
  /** One line below the value. */
  note?: string
  /** What is replaced by a better offer. */
  isStruck?: boolean
  color?: string
  /** In place of a value in words. */
  children?: ReactNode
}

/** One fact: what it is at the left, how it stands at the right. */
export function DataRow({
  label,
  value,
  kind = 'plain',
  note,
  isStruck,
  color = isStruck ? Colors.Grey : undefined,
  children,
}: DataRowProps) {
  return (
    <View style={styles.row}>
      <Text look="note" style={styles.label}>
        {label}
      </Text>
      <View style={styles.value}>
        {value !== undefined && (
          <Text
            look={valueLooks[kind]}
            right
            color={color}
            decorationLine={isStruck ? 'line-through' : undefined}
          >
            {value}
          </Text>
        )}
        {note ? (
          <Text look="note" right>
            {note}
          </Text>
        ) : null}
        {children}
      </View>
    </View>
  )
}

/** Rows with a line between each two. */
export function Rows({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View style={style}>
      {Children.toArray(children).map((row, index) => (
        <View key={index} style={index > 0 && styles.line}>
          {row}
        </View>
      ))}
    </View>
  )
}

interface TotalRowProps {
  label: string
  value: string
}

/** What is to be paid: once in a card. */
export function TotalRow({ label, value }: TotalRowProps) {
  return (
    <View style={styles.total}>
      <Text look="name" style={styles.label}>
        {label}
      </Text>
      <Text look="total">{value}</Text>
    </View>
  )
}

/** One of the amounts that a total is made of. */
export function ItemRow({ label, value, note }: TotalRowProps & { note?: string }) {
  return (
    <View style={styles.item}>
      <Text look="body" style={styles.bullet}>
        •
      </Text>
      <Text look="body" style={styles.label}>
        {label}
      </Text>
      <View>
        <Text look="body" right>
          {value}
        </Text>
        {note ? (
          <Text look="note" right>
            {note}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: Sizes.Regular,
    paddingVertical: Sizes.RegularNext,
  },
  label: { flexShrink: 1, flexGrow: 1 },
  value: { flexShrink: 1, maxWidth: '70%', alignItems: 'flex-end' },
  line: { borderTopWidth: 0.5, borderTopColor: Colors.Silver },
  total: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  item: { flexDirection: 'row', gap: Sizes.Light, paddingVertical: Sizes.ExtraLight },
  bullet: { paddingLeft: Sizes.ExtraLight },
})
