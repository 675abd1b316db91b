/*
 * Draws one plan as a card whose variant decides which parts appear. The variant's rules give the
 * figures, the lines allowed for names and the switches for discounts, gift, notes and comparison;
 * the plan gives the content. Pressing the middle of the card opens the plan. The promotion tags,
 * the date note and the action row lie outside that area, so touching them doesn't open it.
 */
import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkGeneralSetting, OfflineSettingSelector } from '@/backend'
import { Card, Picture, Press, Sign, TearLine, Text } from '@/components'
import { fmtDong } from '@/core/amount'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductCodeEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { moneyBagIcon } from '@/assets/image/fund'
import { I18n, useLanguage } from '@/i18n'
import { getPlanName, getProductName, openPlan } from '@/plan'
import type { ListedPlan } from '@/search'
import { Colors, fit, Sizes } from '@/theme'

import { CompareControl } from './CompareControl'
import { ToolTipEffectDateInfo } from './EffectiveDateNote'
import { FigureView } from './FigureView'
import { InsurerLogo } from './InsurerLogo'
import { isStacked } from './figures'
import { DiscountLines, GiftMark, PlanNotes } from './PlanNotes'
import { PromotionTags } from './PromotionTags'
import { variantOf, type VariantName } from './variants'

interface PlanCardProps {
  plan: ListedPlan
  variant: VariantName
  /**
   * The card is memoized with a shallow comparison, so a handler or an end element made anew at
   * each render of the parent draws the card again.
   */
  onOpen?: (plan: ListedPlan) => void
  /** At the right of the action row. */
  end?: ReactNode
}

/** A plan wherever one can be chosen: who insures, what, how much and at what price. */
export const PlanCard = memo(function PlanCard({ plan, variant, onOpen = openPlan, end }: PlanCardProps) {
  useLanguage()
  const trip = useRootSelector(OfflineSettingSelector.popupTravelEasySelector)
  // The line counts are taken out by name; what remains in has are the switches and the function
  // for the figures.
  const { productLines, planLines, ...has } = variantOf(variant)
  // The order matters: the sum insured comes first, the premium second.
  const [sumInsured, premium] = has.figures(plan, trip)
  // A variant without lines for the product name is a card inside a group. It loses the logo, the
  // product name and the tear line, and gets an arrow at its right.
  const isInGroup = !productLines
  // No lines means no plan name anywhere. In a group the plan name is the heading, so it stays
  // even for products whose setting would hide it; elsewhere that setting decides.
  const hasPlanName =
    planLines > 0 &&
    (isInGroup || !checkGeneralSetting(GeneralSettingPropertyEnum.IgnorePlanNameProducts, plan.productId))
  // Only the value 'all' counts here; other notes are still drawn, but without the note on the
  // effective date.
  const isInOwnList = has.notes === 'all'
  // Stacking is considered only for variants with notes; the rest keep both figures side by side.
  const isColumn = has.notes && isStacked(plan)

  return (
    <Card style={isInGroup && styles.cardInGroup}>
      <PromotionTags plan={plan} />
      <Press onPress={() => onOpen(plan)} style={styles.plan}>
        <View style={styles.row}>
          {!isInGroup && <InsurerLogo plan={plan} />}
          <View style={styles.words}>
            <View style={!isInGroup && styles.names}>
              {!isInGroup && (
                <Text look="name" numberOfLines={productLines}>
                  {getProductName(plan)}
                </Text>
              )}
              {hasPlanName && (
                <Text look={isInGroup ? 'name' : 'note'} numberOfLines={planLines}>
                  {getPlanName(plan)}
                </Text>
              )}
            </View>
            <View style={[styles.figures, isColumn && styles.stacked]}>
              <FigureView figure={sumInsured} hasIcon={!isInGroup} style={!isColumn && styles.sumInsured} />
              <FigureView figure={premium} style={!isColumn && styles.premium} />
            </View>
            {has.hasDiscounts && <DiscountLines tags={plan.tags} />}
          </View>
          {isInGroup && (
            <View style={styles.next}>
              <Sign name="next" size={16} strip={2.6} />
            </View>
          )}
        </View>
        {has.hasMaturityBenefit && plan.maturityBenefitAmount && <MaturityBenefit plan={plan} />}
        {has.hasGift && <GiftMark plan={plan} />}
        {has.notes && <PlanNotes plan={plan} isInOwnList={isInOwnList} />}
      </Press>
      <ToolTipEffectDateInfo isRendered={isInOwnList && plan.productCode === ProductCodeEnum.CHI} />
      {!has.cannotBeCompared && (
        <>
          {!isInGroup && <TearLine style={styles.tear} />}
          <View style={isInGroup ? styles.actionInGroup : styles.actions}>
            <CompareControl plan={plan} />
            {end}
          </View>
        </>
      )}
    </Card>
  )
})

/**
 * The words take the free width, which pushes the amount to the right edge.
 */
function MaturityBenefit({ plan }: { plan: ListedPlan }) {
  return (
    <View style={styles.maturity}>
      <Picture source={moneyBagIcon} />
      <Text look="note" style={styles.words}>
        {I18n.theMaturityBenefit}
      </Text>
      <View>
        <Text look="note" right>
          {I18n.upTo}
        </Text>
        <Text look="amount" right>
          {fmtDong(plan.maturityBenefitAmount)}
        </Text>
      </View>
    </View>
  )
}

/**
 * One size for width and height, and half of it as the radius, makes the arrow's background a
 * circle.
 */
const NEXT = fit(30)

/**
 * The names are at least as high as the logo's box, 42 before scaling, so a single line sits level
 * with its middle. Side by side, the figures share the width 1.08 to 1, or 108 and 100 out of 208;
 * stacked, both shares are dropped, since in a column they would act on the height.
 */
const styles = StyleSheet.create({
  cardInGroup: { borderRadius: Sizes.Medium, boxShadow: 'none', elevation: 0 },
  plan: { gap: Sizes.RegularNext },
  row: { flexDirection: 'row', gap: Sizes.RegularNext },
  words: { flex: 1 },
  names: { minHeight: fit(42), justifyContent: 'center' },
  figures: { flexDirection: 'row', gap: Sizes.Regular, marginTop: Sizes.Light },
  stacked: { flexDirection: 'column' },
  // Its label is the longer one.
  sumInsured: { flex: 1.08 },
  premium: { flex: 1 },
  next: {
    alignSelf: 'center',
    width: NEXT,
    height: NEXT,
    borderRadius: NEXT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.SerenadeNext,
  },
  tear: { marginTop: Sizes.RegularNext, marginBottom: 0 },
  actions: {
    minHeight: fit(42),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Sizes.Regular,
    marginBottom: -Sizes.Medium,
  },
  actionInGroup: { flexDirection: 'row', marginTop: Sizes.RegularNext },
  maturity: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    padding: Sizes.RegularNext,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.OrangeLight,
  },
})
