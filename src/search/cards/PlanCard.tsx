/*
 * Draws the card of a plan in each place where one can be chosen. The name of a variant is looked
 * up by `variantOf`, whose result decides which names, figures, notes and actions appear, so this
 * component mostly turns those choices into layout. Plan and answers go into the two figures,
 * which `FigureView` draws. Pressing the body opens the plan, while comparing and whatever comes
 * in `end` stand outside that area and act for themselves.
 */
import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { selectTold } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { Card, Disc, Picture, Press, Sign, TearLine, Text } from '@/components'
import { LogoBox } from '@/components/cards'
import { fmtDong } from '@/core/amount'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductCodeEnum, ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { moneyBagIcon } from '@/assets/image/fund'
import { checkCurrentLanguageIsEnglish, I18n, useLanguage } from '@/i18n'
import { getPlanName, getProductName, globalGoToPlanDetail } from '@/plan'
import type { ListedPlan } from '../quotes/quotes'
import { Colors, fit, IS_FONT_SCALE_DEVICE_DEFAUL, Sizes } from '@/theme'

import { CompareControl } from './CompareControl'
import { EffectiveDateNote } from './EffectiveDateNote'
import { FigureView } from './FigureView'
import { isStacked } from './figures'
import { DiscountLines, GiftMark, PlanNotes } from './PlanNotes'
import { PromotionTags } from './PromotionTags'
import { variantOf, type VariantName } from './variants'

interface PlanCardProps {
  plan: ListedPlan
  variant: VariantName
  /**
   * Undefined falls back to the plan's detail page, so `GroupCard` can hand on its own optional
   * `onOpen` unchecked.
   */
  onOpen?: (plan: ListedPlan) => void
  /** At the right of the action row. */
  end?: ReactNode
}

/** Users don't choose these plans by their names. */
const isNameless = ({ productId }: ListedPlan) =>
  productId === ProductIdEnum.PHD ||
  checkGeneralSetting(GeneralSettingPropertyEnum.IgnorePlanNameProducts, productId)

/** A plan wherever one can be chosen: who insures, what, how much and at what price. */
export const PlanCard = memo(function PlanCard({
  plan,
  variant,
  onOpen = globalGoToPlanDetail,
  end,
}: PlanCardProps) {
  // `memo` skips drawing while the props stay the same, so a new language has to reach the card
  // through this hook.
  useLanguage()
  // What was told for the subcategory of this plan; the figures may depend on it.
  const told = useRootSelector(selectTold(plan.subCategoryId))
  // `has` keeps the rest of the variant, such as its figures and notes.
  const { productLines, planLines, ...has } = variantOf(variant)
  // The order counts: the sum insured comes first and the premium second.
  const [sumInsured, premium] = has.figures(plan, told)
  // No lines for the product name mean that the card stands in a group. It then goes without logo,
  // product name and tear line, and gets a disc that points onward.
  const isInGroup = !productLines
  // In a group the plan name is the one name on the card, so it is shown even for a nameless
  // product. Elsewhere such a product goes without it, and `planLines` of 0 hides it in both
  // cases.
  const hasPlanName = planLines > 0 && (isInGroup || !isNameless(plan))
  const isInOwnList = has.notes === 'all'
  // In a column the figures lose their flex shares, which would otherwise divide height instead of
  // width.
  const isColumn = isInOwnList && isStacked(plan)

  // The date note and the action row come after the `Press`, so using them doesn't open the plan.
  // The action row is dropped if the plan can't be compared and `end` is empty or false. If there
  // is just an `end`, an empty `View` takes the place of the compare control, so that
  // space-between still pushes `end` to the right.
  return (
    <Card style={isInGroup && styles.cardInGroup}>
      <PromotionTags plan={plan} />
      <Press onPress={() => onOpen(plan)}>
        <View style={styles.row}>
          {!isInGroup && <LogoBox insurer={plan.insurerKey} productId={plan.productId} />}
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
            <View style={[styles.figures, isInGroup && styles.figuresInGroup, isColumn && styles.stacked]}>
              <FigureView
                figure={sumInsured}
                // In Vietnamese the label alone fills its column.
                hasIcon={!isInGroup && checkCurrentLanguageIsEnglish()}
                style={!isColumn && styles.sumInsured}
              />
              <FigureView figure={premium} style={!isColumn && styles.premium} />
            </View>
            {has.hasDiscounts && <DiscountLines tags={plan.tags} />}
          </View>
          {isInGroup && (
            <Disc size={30} color={Colors.SerenadeNext} style={styles.next}>
              <Sign name="next" size={16} strip={2.6} />
            </Disc>
          )}
        </View>
        {has.hasMaturityBenefit && !!plan.maturityBenefitAmount && <MaturityBenefit plan={plan} />}
        {has.hasGift && <GiftMark plan={plan} />}
        {has.notes && <PlanNotes plan={plan} isInOwnList={isInOwnList} />}
      </Press>
      {isInOwnList && plan.productCode === ProductCodeEnum.CHI && <EffectiveDateNote />}
      {(!has.cannotBeCompared || end) && (
        <>
          {!isInGroup && <TearLine style={styles.tear} />}
          <View style={isInGroup ? styles.actionInGroup : styles.actions}>
            {has.cannotBeCompared ? <View /> : <CompareControl plan={plan} />}
            {end}
          </View>
        </>
      )}
    </Card>
  )
})

/**
 * Drawn for an amount other than 0 or none; the caller checks that with !!, so that a bare 0 isn't
 * handed to the layout as a child.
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
 * The figures share the width left after their gap as 1 to 1.03, which gives the premium about
 * 50.7%. The negative margin of `figures` takes back fit(64) and the gap of the row, and
 * `figuresInGroup` resets it to 0 because a card in a group has no logo to reach under.
 */
const styles = StyleSheet.create({
  cardInGroup: {
    paddingVertical: Sizes.Regular,
    borderRadius: Sizes.Medium,
    boxShadow: 'none',
    elevation: 0,
  },
  row: { flexDirection: 'row', gap: Sizes.RegularNext },
  words: { flex: 1 },
  names: { minHeight: fit(42), justifyContent: 'center' },
  figures: {
    flexDirection: 'row',
    gap: Sizes.Regular,
    marginTop: Sizes.Light,
    // Below the logo too, for users who need large text.
    marginLeft: IS_FONT_SCALE_DEVICE_DEFAUL ? -fit(64) - Sizes.RegularNext : 0,
  },
  figuresInGroup: { marginTop: 0, marginLeft: 0 },
  stacked: { flexDirection: 'column' },
  sumInsured: { flex: 1 },
  // Its label has a discount beside it.
  premium: { flex: 1.03 },
  next: { alignSelf: 'center' },
  tear: { marginTop: Sizes.RegularNext, marginBottom: 0 },
  actions: {
    minHeight: fit(42),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Sizes.ExtraLight,
    marginBottom: -Sizes.Medium,
  },
  actionInGroup: { flexDirection: 'row', marginTop: Sizes.Light },
  maturity: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    marginTop: Sizes.RegularNext,
    padding: Sizes.RegularNext,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.OrangeLight,
  },
})
