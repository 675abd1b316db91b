/*
 * Picks the component for a row of the product list by its kind: the offers, an open group, or a
 * card for one plan.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { HomeFastSale } from '@/home'
import { GroupCard, type ListedPlan } from '@/search'
import { Sizes } from '@/theme'

import { OpenGroup } from './OpenGroup'
import type { Row } from './rows'

interface RowViewProps {
  row: Row
  onOpenPlan: (plan: ListedPlan) => void
  /** Opens or closes the group of a plan. */
  onToggleGroup: (plan: ListedPlan) => void
}

/**
 * The memo spares a row its parent's renders as long as the row and both callbacks stay the same
 * objects; an inline callback would undo this.
 */
export const RowView = memo(function RowView({ row, onOpenPlan, onToggleGroup }: RowViewProps) {
  if (row.kind === 'offers') return <HomeFastSale style={styles.offers} />
  if (row.kind === 'group') {
    // Any plan of the group would do to close it, as they share the group's key; the first is at
    // hand.
    const [first] = row.plans
    return (
      <View style={styles.apart}>
        <OpenGroup plans={row.plans} onCollapse={() => first && onToggleGroup(first)} />
      </View>
    )
  }
  const { plan, variant, others } = row
  return (
    <View style={styles.apart}>
      <GroupCard {...{ plan, variant, others }} onOpen={onOpenPlan} onMore={onToggleGroup} />
    </View>
  )
})

const styles = StyleSheet.create({
  apart: { paddingTop: Sizes.Regular },
  offers: { marginTop: Sizes.Regular },
})
