import { StyleSheet, View } from 'react-native'

import { employeeIcon } from '@/assets/image/number-employee'
import { Chip, DataRow, ItemHeading, ItemRow, Rows } from '@/components'
import { fmtDong, numberWithCommasDot, readAmount } from '@/core/amount'
import { fill, I18n, useLanguage } from '@/i18n'
import type { SummaryRow } from '@/plan'
import { Sizes } from '@/theme'

import { figureLooks, type FigureContext } from './looks'

interface NamedAmount {
  name: string
  amount: unknown
}

interface HolderPlanDetailInfoViewProps extends FigureContext {
  data: readonly SummaryRow[]
  /** Premiums that aren't known for the present answers have no amount. */
  isPriced?: boolean
  /** How many people the premium for one is multiplied by, where the user may say so. */
  employees?: { count: number; onChange: () => void }
  /** What the premium is made of is told below it. */
  hasParts?: boolean
  /** The riders of a policy with their premiums, below the shares of its own. */
  riders?: readonly NamedAmount[]
  /** What codes have taken off the premium of a policy. */
  discount?: number
}

const NO_AMOUNT = '--'
const PREMIUMS = ['premium', 'premiumPerPerson']

/** The key figures of a plan or a policy, one below the other. */
export function HolderPlanDetailInfoView({
  data,
  isPriced = true,
  employees,
  hasParts = isPriced,
  riders = [],
  discount = 0,
  ...context
}: HolderPlanDetailInfoViewProps) {
  useLanguage()
  return (
    <Rows>
      {data.map((row, index) => {
        const look = figureLooks[row.kind](row, context)
        const isUnknown = !isPriced && PREMIUMS.includes(row.kind)
        return (
          <View key={index}>
            <DataRow label={row.title} {...look} {...(isUnknown && { value: NO_AMOUNT, note: undefined })} />
            {employees && row.kind === 'premiumPerPerson' && (
              <Chip
                icon={employeeIcon}
                title={fill(I18n.numberOfEmployeesWithNumber, {
                  '{n}': numberWithCommasDot(employees.count),
                })}
                endSign="down"
                onPress={employees.onChange}
                style={styles.chip}
              />
            )}
            {hasParts && row.children && (
              <View style={styles.shares}>
                {row.children.map(({ title, desc }) => (
                  <ItemRow key={title} label={title} value={fmtDong(readAmount(desc) ?? 0)} />
                ))}
                {riders.length > 0 && <Riders riders={riders} />}
                {discount > 0 && <ItemRow label={I18n.promotionCode} value={`-${fmtDong(discount)}`} />}
              </View>
            )}
          </View>
        )
      })}
    </Rows>
  )
}

const Riders = ({ riders }: { riders: readonly NamedAmount[] }) => (
  <>
    <ItemHeading title={fill(I18n.riders1Items, { '{%s%}': riders.length })} />
    {riders.map(({ name, amount }) => (
      <ItemRow key={name} label={name} value={fmtDong(readAmount(amount) ?? 0)} />
    ))}
  </>
)

const styles = StyleSheet.create({
  chip: { alignSelf: 'flex-start', marginBottom: Sizes.RegularNext },
  shares: { paddingBottom: Sizes.Light },
})
