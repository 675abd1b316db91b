import { StyleSheet, View } from 'react-native'

import { Card, DataRow, ItemHeading, Rows } from '@/components'
import { Colors, Sizes } from '@/theme'

const roles = {
  fact: {},
  part: { kind: 'plain' },
  amount: { kind: 'amount' },
  old: { kind: 'amount', isStruck: true },
  new: { kind: 'amount', color: Colors.Orange },
} as const

export interface Figure {
  label: string
  /** One that the backend didn't tell has no row. */
  value: string | undefined
  /** An amount that counts no more is struck through, and one that counts now stands out. */
  role?: keyof typeof roles
  /** The price as a whole. */
  isPrice?: true
  above?: string
}

export interface FigureBox {
  title?: string
  figures: readonly Figure[]
}

export const FigureRows = ({ figures }: Pick<FigureBox, 'figures'>) => (
  <Rows>
    {figures.flatMap(({ label, value, role = 'fact', above }) =>
      value ? [<DataRow key={label} label={label} value={value} above={above} {...roles[role]} />] : [],
    )}
  </Rows>
)

/** What has changed: a box for how it was, another one for how it is. */
export const Figures = ({ boxes }: { boxes: readonly FigureBox[] }) => (
  <View style={styles.boxes}>
    {boxes.map(({ title, figures }, index) => (
      <View key={index}>
        {title ? <ItemHeading title={title} /> : null}
        <Card isList>
          <FigureRows figures={figures} />
        </Card>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({ boxes: { alignSelf: 'stretch', gap: Sizes.Regular } })
