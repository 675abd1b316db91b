import { Children, isValidElement, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Colors, Sizes } from '@/theme'

import { FieldInfo } from './fields/FieldInfo'
import { HtmlText } from './HtmlText'
import { TearLine } from './lines'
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
  /** Explains the label; may hold markup. */
  info?: string
  /** One line below the label, such as for how many people; may hold markup. */
  labelNote?: string
  /** What the backend calls a text may come as a number. */
  value?: string
  kind?: keyof typeof valueLooks
  /** One line below the value, such as what it includes. */
  note?: string
  /** One line above the value, such as "up to". */
  above?: string
  /** The labels carry the page, as on claims. */
  isLabelBold?: boolean
  /** What is replaced by a better offer. */
  isStruck?: boolean
  color?: string
  /** In place of a value in words. */
  children?: ReactNode
}

/** One fact: what it is at the left, how it stands at the right. */
export function DataRow({
  label,
  info,
  labelNote,
  value,
  kind = 'plain',
  note,
  above,
  isLabelBold,
  isStruck,
  color = isStruck ? Colors.Grey : undefined,
  children,
}: DataRowProps) {
  return (
    <View style={styles.row}>
      <Text look={isLabelBold ? 'label' : 'note'} style={styles.label}>
        {label}
        {info ? ' ' : null}
        {info ? <FieldInfo label={label} info={info} /> : null}
        {labelNote ? '\n' : null}
        {labelNote ? <HtmlText html={labelNote} /> : null}
      </Text>
      <View style={styles.value}>
        {above ? (
          <Text look="note" right color={color}>
            {above}
          </Text>
        ) : null}
        {value != null && (
          <Text
            look={valueLooks[kind]}
            right
            color={color}
            decorationLine={isStruck ? 'line-through' : undefined}
          >
            {String(value).trim()}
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

/**
 * Rows with a line between each two. One stays what it is, with the keyboard in it, when others come above it: it is
 * known by its key, which no other may have.
 */
export function Rows({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View style={style}>
      {Children.toArray(children).map((row, index) => (
        <View key={isValidElement(row) ? row.key : index} style={index > 0 && styles.line}>
          {row}
        </View>
      ))}
    </View>
  )
}

interface TotalProps {
  label: string
  value: string
  /** Below the value, such as for how many people it is. */
  notes?: readonly string[]
  /** What the total is made of: `ItemRow` and `ItemHeading`. */
  children?: ReactNode
}

/** What is to be paid: once in a card. */
export const Total = ({ label, value, notes, children }: TotalProps) => (
  <View>
    <View style={styles.total}>
      <Text look="name" style={styles.label}>
        {label}
      </Text>
      <Text look="total">{value}</Text>
    </View>
    {notes?.map((note) => (
      <Text key={note} look="note" right>
        {note}
      </Text>
    ))}
    {Children.count(children) > 0 && <TearLine style={styles.tear} />}
    {children}
  </View>
)

/** Says what the amounts below it have in common. */
export const ItemHeading = ({ title }: { title: string }) => (
  <Text look="name" style={styles.heading}>
    {title}
  </Text>
)

interface ItemRowProps {
  label: string
  value: string
  /** Below the value, such as what it includes. */
  note?: string
}

/** One of the amounts that a total is made of. */
export function ItemRow({ label, value, note }: ItemRowProps) {
  return (
    <View style={styles.item}>
      <Text look="body" style={styles.bullet}>
        •
      </Text>
      <Text look="body" style={styles.label}>
        {label}
      </Text>
      <View style={styles.value}>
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
  // An amount keeps its currency beside it: the label gives way first.
  value: { maxWidth: '62%', alignItems: 'flex-end' },
  line: { borderTopWidth: 0.5, borderTopColor: Colors.Silver },
  total: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  tear: { marginVertical: Sizes.Regular },
  heading: { paddingVertical: Sizes.ExtraLight },
  item: { flexDirection: 'row', gap: Sizes.Light, paddingVertical: Sizes.ExtraLight },
  bullet: { paddingLeft: Sizes.ExtraLight },
})
