/*
 * Lists the packages of each rider for a shop's employees, either to choose from or, without
 * `onToggle`, as what was added. The choice and the number of employees belong to the caller:
 * PackageList passes them down, and each Package reports a tap through `onToggle` or, while the
 * number is unknown, `onAskEmployees`. The number also decides whether Premium shows the price for
 * one person or for all. The only state kept here is whether a package's benefits are unfolded.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { additionalBenefitEmployee } from '@/assets/image/icon'
import { Button, Card, DataRow, HtmlText, Link, Picture, SectionTitle, Stack, Text } from '@/components'
import { AddedHead, CardHead } from '@/components/cards'
import { fmtDong, readAmount } from '@/core/amount'
import { getMatchingLanguage } from '@/core/language'
import { fill, I18n, markWords, useLanguage } from '@/i18n'
import type { PackageOption, RiderRelation } from '@/plan'
import { Sizes } from '@/theme'

import { dongOf } from './amounts'
import { BenefitCard } from './BenefitCard'
import type { RiderChoice } from './choice'

interface PackageListProps {
  riders: readonly RiderRelation[] | null | undefined
  /**
   * Anything in this list disables every package shown, whichever rider it belongs to. The package
   * that matches is told apart by `isAdded`, which is passed along with `isDisabled`.
   */
  chosen?: readonly RiderChoice[]
  /** How many people work in the shop, once the owner has said it. */
  employees?: number
  /** Adds a package or takes it off. Without it the list shows what was added, and nothing can be changed. */
  onToggle?: (choice: RiderChoice) => void
  /** Asks how many people work in the shop. */
  onAskEmployees?: () => void
}

/** What the owner of a shop can add for those who work there, or has added: one package for all of them. */
export function PackageList({ riders, chosen = [], employees, onToggle, onAskEmployees }: PackageListProps) {
  useLanguage()
  if (!riders?.length) return null
  // The card about employees needs both callbacks, so a list that only shows what was added never
  // asks for their number.
  const ask = onToggle && onAskEmployees
  return (
    <>
      <SectionTitle title={I18n.additionalBenfitForEmployees} note={I18n.protectYourEmployees} />
      {ask && <Employees count={employees} onAsk={ask} />}
      {riders.map(({ RiderId = '', RiderDescription, RiderTagDescription, PackageOptions }) => (
        <View key={RiderId} style={styles.rider}>
          <Text look="name">{getMatchingLanguage(RiderDescription, RiderTagDescription)}</Text>
          <Stack>
            {inOrder(PackageOptions).map((option) => (
              <Package
                key={option.CarrierRiderPlanId}
                riderId={RiderId}
                option={option}
                employees={employees}
                isAdded={!onToggle || chosen.some((choice) => isOf(choice, RiderId, option))}
                isDisabled={chosen.length > 0}
                onToggle={onToggle}
                onAskEmployees={onAskEmployees}
              />
            ))}
          </Stack>
        </View>
      ))}
    </>
  )
}

/**
 * Both ids must match: the rider's alone would mark all of its packages as added.
 */
const isOf = (choice: RiderChoice, riderId: string, { CarrierRiderPlanId }: PackageOption) =>
  choice.riderOpted === riderId && choice.productElementCode === CarrierRiderPlanId

/** By their names, as texts. */
const inOrder = (options: RiderRelation['PackageOptions']) =>
  (options ?? []).toSorted((first, second) => {
    // Compares character by character, so "Option 10" comes before "Option 2", and a package
    // without a name comes first. Equal names keep the order they came in. `toSorted` works on a
    // copy, which leaves the caller's plan untouched.
    const [one, other] = [first.PlanName ?? '', second.PlanName ?? '']
    return one === other ? 0 : one < other ? -1 : 1
  })

/**
 * A count of 0 is treated like a missing one: the card asks for the number instead of showing it.
 */
function Employees({ count, onAsk }: { count?: number; onAsk: () => void }) {
  return (
    <>
      <Card>
        {count ? (
          <CardHead
            title={fill(I18n.numberOfEmployeesWithNumber, { '{n}': count })}
            note={I18n.theNumberOfEmployeesCanDetermineTheTotalPremium.replace('\n', ' ')}
            end={<Link isSmall sign="edit" title={I18n.employeeChange} onPress={onAsk} />}
          />
        ) : (
          <View style={styles.question}>
            <CardHead
              start={<Picture source={additionalBenefitEmployee} size={32} />}
              title={I18n.registerForEmployees}
              note={I18n.registerForEmployeesDesc}
            />
            <Button look="second" title={I18n.addEmployeesNumber} onPress={onAsk} />
          </View>
        )}
      </Card>
      <HtmlText
        look="note"
        html={markWords(
          I18n.additionalBenfitForEmployeesDescription,
          [I18n.additionalBenfitForEmployeesDescriptionByHighlightedText],
          { ignoresCase: true },
        )}
        style={styles.hint}
      />
    </>
  )
}

/**
 * The picked props stay optional, as in the list: Package has to work without a number of
 * employees and without callbacks.
 */
interface PackageProps extends Pick<PackageListProps, 'employees' | 'onToggle' | 'onAskEmployees'> {
  riderId: string
  option: PackageOption
  isAdded: boolean
  isDisabled: boolean
}

const Package = memo(function Package({
  riderId,
  option,
  employees,
  isAdded,
  isDisabled,
  onToggle,
  onAskEmployees,
}: PackageProps) {
  useLanguage()
  // Each package unfolds by itself, and the caller isn't told.
  const [isWhole, setWhole] = useState(false)
  // Adding and taking off send the same choice, and the caller works out which one is meant.
  // AddedHead gets this for removal in any case, but for adding only once `employees` is known;
  // before that, adding opens the question about the number. Undefined when nothing can be
  // changed.
  const toggle =
    onToggle && (() => onToggle({ riderOpted: riderId, productElementCode: option.CarrierRiderPlanId }))
  return (
    <BenefitCard
      benefits={option.PlanBenefits}
      variant="package"
      isWhole={isWhole}
      onToggle={() => setWhole(!isWhole)}
    >
      <AddedHead
        title={(option.PlanName ?? '').replace('Option', I18n.option)}
        isAdded={isAdded}
        isDisabled={isDisabled}
        onAdd={employees ? toggle : onAskEmployees}
        onRemove={toggle}
      />
      <Premium option={option} employees={employees} />
      <DataRow label={I18n.sumInsuredPerson} value={dongOf(option.SumInsured)} kind="amount" />
    </BenefitCard>
  )
})

/**
 * The price for one person until the number of employees is known, then the price for all: a
 * discounted premium of 100,000 with 5 employees shows 500,000 đ.
 */
function Premium({ option, employees }: Pick<PackageProps, 'option' | 'employees'>) {
  // Turned into a number here because it is multiplied below. For one person, 0 makes `||` fall
  // back to the full premium.
  const discounted = readAmount(option.DiscountedPremium) ?? 0
  // `as const` keeps `kind` the literal 'amount' rather than any string, so that it still fits the
  // prop when spread into DataRow.
  const shared = { kind: 'amount', note: I18n.afterDiscount20Percent } as const
  if (!employees) {
    return <DataRow {...shared} label={I18n.premiumPersonV2} value={dongOf(discounted || option.Premium)} />
  }
  // The number is passed to `markWords` as text, so that it stands out within the sentence.
  const forAll = markWords(fill(I18n.forNPerson, { '{n}': employees }), [String(employees)])
  return (
    <DataRow {...shared} label={I18n.premium} labelNote={forAll} value={fmtDong(discounted * employees)} />
  )
}

const styles = StyleSheet.create({
  rider: { gap: Sizes.Regular, marginTop: Sizes.Medium },
  question: { gap: Sizes.Medium },
  hint: { marginTop: Sizes.Regular },
})
