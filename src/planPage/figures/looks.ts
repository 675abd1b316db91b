import { checkGeneralSetting } from '@/backend'
import { fmtDong, readAmount } from '@/core/amount'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { ProductIdEnum } from '@/core/products'
import { TravelTypeEnum } from '@/core/travel'
import { I18n } from '@/i18n'
import type { RowKind, SummaryRow } from '@/plan'
import { Colors } from '@/theme'

/** What a figure looks like depends on more than itself. */
export interface FigureContext {
  productId: string | undefined
  /** Who travels, where it is a trip. */
  travelType?: string
  /** The premium is the lowest there is. */
  isShowFrom?: boolean
  /** Below the premium. */
  premiumNote?: string
}

interface FigureLook {
  value: string
  kind?: 'plain' | 'amount'
  above?: string
  note?: string
  info?: string
  color?: string
}

/** An amount, or what stands in its place. */
const amountOf = ({ desc, descString }: SummaryRow) =>
  readAmount(desc) ? fmtDong(readAmount(desc)) : descString || fmtDong(0)

const IS_AMOUNT = /^\d[\d,]*(\.\d+)?$/

/** Where both amounts and words are told, as by benefits. */
const amountOrWords = ({ desc, descString }: SummaryRow) =>
  IS_AMOUNT.test(String(desc)) ? fmtDong(readAmount(desc)) : descString || String(desc ?? '')

const words = ({ desc, descString }: SummaryRow): FigureLook => ({ value: descString || String(desc ?? '') })

const highlighted = { kind: 'amount', color: Colors.Orange } as const

function sumInsured(row: SummaryRow, { productId, travelType }: FigureContext): FigureLook {
  const isLimit = checkGeneralSetting(GeneralSettingPropertyEnum.ProductsShowUpToSumInsured, productId)
  const isForFamily = productId === ProductIdEnum.TRAVEL_EASY && travelType === TravelTypeEnum.FAMILY
  return {
    ...highlighted,
    value: amountOf(row),
    above: isLimit ? I18n.upTo : undefined,
    info: isForFamily ? I18n.maximumPayableToTheWholeFamilyShallNotExceedTheSpecifiedFamilyLimit : undefined,
  }
}

/** One look for each kind of figure, wherever a plan or a policy is summed up. */
export const figureLooks: Record<RowKind, (row: SummaryRow, context: FigureContext) => FigureLook> = {
  premium: (row, { isShowFrom, premiumNote }) => ({
    kind: 'amount',
    value: (isShowFrom ? I18n.from : '') + amountOf(row),
    note: premiumNote,
  }),
  premiumPerPerson: (row) => ({ kind: 'amount', value: amountOf(row), note: I18n.premiumPerson }),
  sumInsured,
  maturityBenefit: (row) => ({ ...highlighted, value: amountOf(row), above: I18n.upTo }),
  deductible: (row) => ({
    kind: 'amount',
    value: amountOf(row),
    note: I18n.perCase,
    info: I18n.theDeductibleIsTheAmountToBe,
  }),
  benefit: (row) => ({ kind: 'amount', value: amountOrWords(row) }),
  insurer: words,
  insuredPeriod: words,
  employees: words,
  periodicPremium: (row) => ({ ...words(row), info: I18n.minimumPaymentTerm }),
  premiumPaymentPeriod: words,
}
