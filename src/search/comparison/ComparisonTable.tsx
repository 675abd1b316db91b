/*
 * Lays out two plans as a table: their logos and names on top, then the given rows, then a button
 * for each plan. Heads, values and buttons all go through Row, which keeps the title column and
 * the two plan columns aligned from top to bottom. The rows arrive worked out, with their values
 * in the same order as the pair. Nothing is compared here; better merely names the side to be
 * highlighted.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkGeneralSetting } from '@/backend'
import { Button, Card, Disc, Notice, SectionTitle, Text } from '@/components'
import { LogoBox } from '@/components/cards'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { I18n, useLanguage } from '@/i18n'
import { getPlanName, getProductName, globalGoToPlanDetail } from '@/plan'
import { Colors, fit, Sizes } from '@/theme'

import type { ShortlistedPlan } from '../state'
import type { ComparisonRow, Pair } from './comparisonOf'

/** What two plans cost and pay, side by side. */
export function ComparisonTable({ pair, rows }: { pair: Pair; rows: readonly ComparisonRow[] }) {
  useLanguage()
  // Shading alternates from the first row of values, and the buttons carry on as if they were the
  // next one: with 3 rows, 0 and 2 are shaded and the buttons are not; with 4, the buttons are. A
  // row highlights the value whose side, 0 or 1, equals better, and neither if it matches none.
  return (
    <>
      <SectionTitle isFirst title={I18n.productComparison} />
      <Card style={styles.table}>
        <Row>
          {pair.map((plan, side) => (
            <PlanHead key={side} plan={plan} isSecond={side > 0} />
          ))}
        </Row>
        {rows.map(({ title, values, better }, index) => (
          <Row key={index} isShaded={index % 2 === 0} title={title}>
            {values.map((value, side) => (
              <Text key={side} look={better === side ? 'amount' : 'body'} center>
                {value}
              </Text>
            ))}
          </Row>
        ))}
        <Row isShaded={rows.length % 2 === 0}>
          {pair.map((plan, side) => (
            <PlanButton key={side} plan={plan} />
          ))}
        </Row>
      </Card>
      <Notice>{I18n.priceCompareDesc}</Notice>
    </>
  )
}

interface RowProps {
  /**
   * Without a title the cell is still drawn empty, so that heads and buttons stand above and below
   * their values.
   */
  title?: string
  isShaded?: boolean
  /** What belongs to the first plan, and to the second. */
  children: ReactNode[]
}

/**
 * Maps over its children directly, so they must come as one array, such as the result of a map.
 */
const Row = ({ title, isShaded, children }: RowProps) => (
  <View style={[styles.row, isShaded && styles.shaded]}>
    <View style={styles.title}>
      <Text look="note">{title}</Text>
    </View>
    {children.map((value, side) => (
      <View key={side} style={[styles.value, side > 0 && styles.parted]}>
        {value}
      </View>
    ))}
  </View>
)

/**
 * The second head alone draws the disc, so that it appears once between the two plans.
 */
const PlanHead = ({ plan, isSecond }: { plan: ShortlistedPlan; isSecond: boolean }) => (
  <View style={styles.plan}>
    <LogoBox insurer={plan.insurerKey} productId={plan.productId} />
    {isSecond && (
      <Disc size={24} color={Colors.Concrete} style={styles.versus}>
        <Text look="tag">VS</Text>
      </Disc>
    )}
    <Text look="label" center>
      {getProductName(plan)}
    </Text>
    <Text look="note" center>
      {getPlanName(plan)}
    </Text>
  </View>
)

function PlanButton({ plan }: { plan: ShortlistedPlan }) {
  // Changes only the wording; both kinds of product open the plan's details.
  const isLife = checkGeneralSetting(GeneralSettingPropertyEnum.ListProductLifeDifferentUI, plan.productId)
  const title = isLife ? I18n.registerNow : I18n.getIt
  // Both buttons often bear the same title, so the name adds product and plan to tell them apart.
  return (
    <Button
      look="small"
      title={title}
      name={`${title} ${getProductName(plan)} ${getPlanName(plan)}`}
      onPress={() => globalGoToPlanDetail(plan)}
    />
  )
}

/**
 * Of 2.92 parts in a row the title gets 0.92, about 32%, and each plan about 34%. The disc is
 * moved left by 12, half its size of 24, and by the horizontal padding of value, which centres it
 * on the dividing line; change that padding or the disc's size and this offset must follow.
 */
const styles = StyleSheet.create({
  table: { marginBottom: Sizes.Medium, padding: 0, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  shaded: { backgroundColor: Colors.SeashellOrangePeach },
  // As wide as its longest words, so that the plans have the rest.
  title: { flex: 0.92, justifyContent: 'center', paddingVertical: Sizes.Regular, paddingLeft: Sizes.Regular },
  value: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: Sizes.RegularNext,
    paddingHorizontal: Sizes.ExtraLight,
  },
  parted: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: Colors.Negroni },
  // However long their names are, the logos stand beside each other.
  plan: { flex: 1, alignItems: 'center', gap: Sizes.ExtraLight },
  // On the line between the two.
  versus: { position: 'absolute', top: fit(9), left: -fit(12) - Sizes.ExtraLight },
})
