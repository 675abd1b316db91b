/*
 * Builds an open group out of separate pieces that stack as head, plans and foot. Only the head
 * rounds the top corners and only the foot the bottom ones, so the pieces look like one card when
 * they follow each other without a gap. Head and foot carry the same control to close the group.
 */
import { StyleSheet, View } from 'react-native'

import { Press, Sign, Text, type SignName } from '@/components'
import { I18n } from '@/i18n'
import { getProductName } from '@/plan'
import type { ListedPlan } from '@/search'
import { Colors, fit, Sizes } from '@/theme'

import { InsurerLogo } from '../cards/InsurerLogo'
import { PlanCard } from '../cards/PlanCard'

interface MoreOrLessProps {
  title: string
  /**
   * The sign also sets aria-expanded: up means that the group is open, down that it is closed.
   */
  sign: Extract<SignName, 'up' | 'down'>
  onPress: () => void
}

/** Opens a group or closes it. */
export const MoreOrLess = ({ title, sign, onPress }: MoreOrLessProps) => (
  <Press aria-expanded={sign === 'up'} onPress={onPress} style={styles.action}>
    <Text look="label" right style={styles.title}>
      {title}
    </Text>
    <View style={styles.disc}>
      <Sign name={sign} size={12} strip={3.5} color={Colors.White} />
    </View>
  </Press>
)

interface GroupEdgeProps {
  plan: ListedPlan
  onCollapse: () => void
}

/**
 * The name takes the width that logo and control leave and is cut after three lines.
 */
export const GroupHead = ({ plan, onCollapse }: GroupEdgeProps) => (
  <View style={styles.head}>
    <InsurerLogo plan={plan} />
    <Text look="name" numberOfLines={3} style={styles.name}>
      {getProductName(plan)}
    </Text>
    <MoreOrLess title={I18n.collapseTheList} sign="up" onPress={onCollapse} />
  </View>
)

/**
 * Has no round corners, and its gap is above the card, so any number of plans can follow each
 * other on an unbroken tray.
 */
export const GroupPlan = ({ plan }: { plan: ListedPlan }) => (
  <View style={styles.tray}>
    <PlanCard plan={plan} variant="child" />
  </View>
)

export const GroupFoot = ({ onCollapse }: Pick<GroupEdgeProps, 'onCollapse'>) => (
  <View style={[styles.tray, styles.foot]}>
    <MoreOrLess title={I18n.collapseTheList} sign="up" onPress={onCollapse} />
  </View>
)

/**
 * Half of it is the radius, which makes the disc round: a side of 20 gets a radius of 10.
 */
const DISC = fit(20)

const styles = StyleSheet.create({
  action: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  title: { flexShrink: 1 },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Orange,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
    padding: Sizes.Medium,
    borderTopLeftRadius: Sizes.SemiLarge,
    borderTopRightRadius: Sizes.SemiLarge,
    backgroundColor: Colors.White,
  },
  name: { flex: 1 },
  tray: {
    paddingTop: Sizes.Regular,
    paddingHorizontal: Sizes.Regular,
    backgroundColor: Colors.Derby,
  },
  foot: {
    alignItems: 'flex-end',
    paddingBottom: Sizes.RegularNext,
    borderBottomLeftRadius: Sizes.SemiLarge,
    borderBottomRightRadius: Sizes.SemiLarge,
  },
})
