import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

import { fill, I18n, useLanguage } from '@/i18n'
import { HomeFastSale } from '@/home'
import type { ListedPlan } from '@/search'
import { Sizes } from '@/theme'

import { PlanCard } from '../cards/PlanCard'
import { GroupFoot, GroupHead, GroupPlan, MoreOrLess } from './GroupRows'
import type { Row } from './rows'

interface RowViewProps {
  row: Row
  onOpenPlan: (plan: ListedPlan) => void
  /** Opens or closes the group of a plan. */
  onToggleGroup: (plan: ListedPlan) => void
}

export const RowView = memo(function RowView({ row, onOpenPlan, onToggleGroup }: RowViewProps) {
  useLanguage()
  const { plan } = row
  const toggle = () => onToggleGroup(plan)
  switch (row.kind) {
    case 'card':
      return (
        <View style={styles.apart}>
          <PlanCard
            plan={plan}
            variant={row.variant}
            onOpen={onOpenPlan}
            end={
              row.others > 0 && (
                <MoreOrLess
                  title={fill(I18n.viewMoreNoProducts, { '{%n%}': row.others })}
                  sign="down"
                  onPress={toggle}
                />
              )
            }
          />
        </View>
      )
    case 'head':
      return (
        <View style={styles.apart}>
          <GroupHead plan={plan} onCollapse={toggle} />
        </View>
      )
    case 'child':
      return <GroupPlan plan={plan} />
    case 'foot':
      return <GroupFoot onCollapse={toggle} />
    case 'offers':
      return (
        <View style={styles.apart}>
          <HomeFastSale />
        </View>
      )
  }
})

const styles = StyleSheet.create({ apart: { paddingTop: Sizes.Regular } })
