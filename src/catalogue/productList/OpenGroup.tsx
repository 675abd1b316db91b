/*
 * Draws an open group as a single card: a head with logo and name, then a small card for each plan
 * and a control to close it. Logo and name are taken from the first plan and stand for the whole
 * group. On the web the head sticks to the top while its plans scroll by.
 */
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native'

import { Text } from '@/components'
import { LogoBox } from '@/components/cards'
import { I18n } from '@/i18n'
import { getProductName } from '@/plan'
import { MoreOrLess, PlanCard, type ListedPlan } from '@/search'
import { Colors, Shadows, Sizes } from '@/theme'

interface OpenGroupProps {
  /** At least one. */
  plans: ListedPlan[]
  onCollapse: () => void
}

/** The variants of a plan on one card, each with a small card of its own. */
export function OpenGroup({ plans, onCollapse }: OpenGroupProps) {
  const [first] = plans
  // Both controls get the same props, so head and foot can't differ in text or action; isOpen is
  // fixed because only an open group is drawn here.
  const collapse = { isOpen: true, title: I18n.collapseTheList, onPress: onCollapse }
  return (
    <View style={styles.card}>
      <View style={[styles.head, staysInSight]}>
        <LogoBox insurer={first?.insurerKey} productId={first?.productId} />
        <Text look="name" numberOfLines={3} style={styles.name}>
          {getProductName(first)}
        </Text>
        <MoreOrLess {...collapse} isDiscAlone />
      </View>
      <View style={styles.tray}>
        {plans.map((plan) => (
          <PlanCard key={plan.planId} plan={plan} variant="child" />
        ))}
        <View style={styles.foot}>
          <MoreOrLess {...collapse} />
        </View>
      </View>
    </View>
  )
}

/** Phones move the head away with the rest. */
const staysInSight =
  Platform.OS === 'web' && ({ position: 'sticky', top: 0, zIndex: 1 } as unknown as ViewStyle)

/**
 * The card doesn't clip its children, so the white head has to round its own top corners or it
 * would cover those of the card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Sizes.SemiLarge, backgroundColor: Colors.Derby, ...Shadows.card },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
    paddingVertical: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    borderTopLeftRadius: Sizes.SemiLarge,
    borderTopRightRadius: Sizes.SemiLarge,
    backgroundColor: Colors.White,
  },
  name: { flex: 1 },
  tray: { gap: Sizes.Regular, padding: Sizes.Regular },
  foot: { alignItems: 'flex-end', paddingHorizontal: Sizes.ExtraLight },
})
