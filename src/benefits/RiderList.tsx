/*
 * Shows the riders of a plan as cards, each with its premium and benefits, to choose from or as
 * already added. RiderList grows the flat list of benefits into a tree, gives each rider the top
 * entries that carry its id, and leaves out riders without a known price. Rider then settles
 * title, price and whether it comes for free. What is chosen stays with the caller, who hears of
 * changes through `onToggle`. A caller that passes `priceOf` takes over pricing, and with it the
 * rule for free riders no longer applies.
 */
import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'

import { giftFreeIcon } from '@/assets/image/notices'
import { GeneralInformationSelectors } from '@/backend'
import { Card, DataRow, Picture, Rows, SectionTitle, Stack, Text } from '@/components'
import { AddedHead } from '@/components/cards'
import { fmtDong, readAmount } from '@/core/amount'
import { masterText } from '@/core/label'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { RIDERS_LANG_DICT_MAP } from '@/core/riders'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import type { PlanBenefit, RiderRelation } from '@/plan'
import { Sizes } from '@/theme'

import { BenefitView } from './BenefitView'
import { canHaveRider, isFreeRider, type InsuredPerson, type RiderChoice } from './choice'
import { growTree, type BenefitNode } from './tree'
import { variants } from './variants'

interface RiderListProps {
  /** In the order in which they are shown. */
  riders: readonly Pick<RiderRelation, 'RiderId'>[] | null | undefined
  /** All that the plan and its riders pay for, in one list. */
  benefits: readonly PlanBenefit[] | null | undefined
  /**
   * Decides, together with `insured`, whether the maternity rider can be taken, and changes the
   * title of the remove button for cars.
   */
  productId: string | undefined
  chosen?: readonly RiderChoice[]
  insured?: InsuredPerson
  /** Adds a rider or takes it off. Without it the list shows what was added, and nothing can be changed. */
  onToggle?: (rider: RiderChoice) => void
  /** "Riders" where nothing is said, and what stands below it; may hold markup. */
  title?: string
  note?: string
  /** What a rider costs, where its benefits don't say it. */
  priceOf?: (riderId: string, isAdded: boolean) => RiderPrice
  /** Whether the benefits tell what was paid, too. */
  isPriced?: boolean
}

/**
 * The texts are shown as they come: the caller formats `value`, while the premium used without
 * `priceOf` goes through `fmtDong` here.
 */
export interface RiderPrice {
  /** Below the name of the rider. */
  note?: string
  label: string
  value: string
  /** Below the amount, such as for how many seats. */
  about?: string
}

/**
 * Without a gender `canHaveRider` refuses nothing, so a caller that leaves out `insured` gets no
 * rider disabled.
 */
const NOBODY: InsuredPerson = {}

/** What can be added to a plan, or was. */
export function RiderList({
  riders,
  benefits,
  productId,
  chosen = [],
  insured = NOBODY,
  onToggle,
  title,
  note,
  priceOf,
  isPriced = true,
}: RiderListProps) {
  useLanguage()
  // Grown again only when `benefits` is another list, so the `own` lists below stay the same
  // objects and the memoized Rider can skip drawing. A `priceOf` or `onToggle` created anew on
  // each render undoes that.
  const tree = useMemo(() => growTree(benefits), [benefits])
  const offers = useMemo(
    () =>
      (riders ?? []).flatMap(({ RiderId }) => {
        // Only the top entries are compared; their children come along within them.
        const own = tree.filter((benefit) => benefit.RiderId === RiderId)
        // With `priceOf`, every rider that has an id stays, even one without benefits. Otherwise
        // the first benefit must tell a premium. The test is for null, not for falsy, because a
        // premium of 0 is what marks the free rider.
        return RiderId && (priceOf || own[0]?.RiderPremium != null) ? [{ id: RiderId, own }] : []
      }),
    [riders, tree, priceOf],
  )
  if (!offers.length) return null
  return (
    <>
      <SectionTitle title={title || I18n.ridersAdded} note={note} />
      <Stack>
        {offers.map(({ id, own }) => (
          <Rider
            key={id}
            riderId={id}
            benefits={own}
            productId={productId}
            isAdded={!onToggle || chosen.some(({ riderOpted }) => riderOpted === id)}
            isDisabled={!canHaveRider(id, productId, insured)}
            onToggle={onToggle}
            priceOf={priceOf}
            isPriced={isPriced}
          />
        ))}
      </Stack>
    </>
  )
}

interface RiderProps {
  riderId: string
  /** The first tells its premium. */
  benefits: readonly BenefitNode[]
  productId: string | undefined
  isAdded: boolean
  isDisabled: boolean
  onToggle?: (rider: RiderChoice) => void
  priceOf?: RiderListProps['priceOf']
  isPriced: boolean
}

const Rider = memo(function Rider({
  riderId,
  benefits,
  productId,
  isAdded,
  isDisabled,
  onToggle,
  priceOf,
  isPriced,
}: RiderProps) {
  useLanguage()
  // A hook, so it has to run on every render, though the result only serves as a title when
  // `priceOf` is given and no benefit names the rider.
  const known = findBy(useRootSelector(GeneralInformationSelectors.ridersSelector), 'Id', riderId)
  // Undefined for a rider without benefits, which gets this far only with `priceOf`.
  const [main] = benefits
  // Such a rider counts as added whatever was chosen, and `toggle` below stays undefined for it,
  // so it can't be taken off.
  const isFree = !priceOf && !!main && isFreeRider(main)
  const price = priceOf?.(riderId, isAdded) ?? {
    label: I18n.premium,
    value: fmtDong(readAmount(main?.RiderPremium) ?? 0),
  }
  const toggle = onToggle && !isFree ? () => onToggle({ riderOpted: riderId }) : undefined
  return (
    <Card isList>
      <Rows>
        {isFree && (
          <View style={styles.free}>
            <Picture source={giftFreeIcon} />
            <Text look="label" tone="link">
              {I18n.freeRider}
            </Text>
          </View>
        )}
        <AddedHead
          {...(priceOf
            ? { title: main?.CoverBenefitDescription ?? masterText(known), note: price.note }
            : wordsOf(riderId, main, isFree))}
          isAdded={isAdded || isFree}
          isDisabled={isDisabled}
          removeTitle={priceOf || productId === ProductIdEnum.PD_CAR ? I18n.remove : undefined}
          onAdd={toggle}
          onRemove={toggle}
        />
        {isPriced && <DataRow label={price.label} value={price.value} note={price.about} kind="amount" />}
        {benefits.map((benefit, index) => (
          <BenefitView key={index} benefit={benefit} variant={variants.general} />
        ))}
      </Rows>
    </Card>
  )
})

/**
 * The app's own words for a rider come before the insurer's description, which is used only for
 * ids that the dictionary lacks. A free rider's note about the age of the vehicle replaces any
 * subheading.
 */
function wordsOf(riderId: string, benefit: PlanBenefit | undefined, isFree: boolean) {
  const rider = findBy(RIDERS_LANG_DICT_MAP, 'riderId', riderId)
  // Not every entry has a subheading, hence the check with `in` before it is read.
  const note = rider && 'subHeading' in rider ? I18n[rider.subHeading] : undefined
  return {
    title: rider ? I18n[rider.heading] : (benefit?.CoverBenefitDescription ?? ''),
    note: isFree ? I18n.thisRiderOnlyAppliesForTheVehicleUnder5Years : note,
  }
}

const styles = StyleSheet.create({
  free: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingVertical: Sizes.RegularNext,
  },
})
