/*
 * Lays its children out in one row of equally wide columns, with a line before each but the first
 * if asked. Children that are null or false get no column, so a condition in the caller leaves no
 * gap.
 */
import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, Sizes } from '@/theme'

interface ColumnsProps {
  /** A line stands between each two. */
  isParted?: boolean
  /**
   * A fragment counts as one column.
   */
  children: ReactNode
}

/** Things beside each other that share the width evenly. */
export const Columns = ({ isParted, children }: ColumnsProps) => (
  <View style={styles.columns}>
    {Children.toArray(children).map((column, index) => (
      <View key={index} style={[styles.column, isParted && index > 0 && styles.parted]}>
        {column}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignSelf: 'stretch', gap: Sizes.Regular },
  column: { flex: 1 },
  parted: { paddingLeft: Sizes.Regular, borderLeftWidth: 1, borderLeftColor: Colors.Negroni },
})
