import type { BenefitAmount } from '@/components/cards'
import { fmtDong, readAmount } from '@/core/amount'
import { ProductIdEnum } from '@/core/products'
import { I18n } from '@/i18n'
import type { BenefitNote, PlanBenefit } from '@/plan'

import { BenefitCodes, BenefitTypeEnum } from './codes'
import type { BenefitNode } from './tree'

type Amount = PlanBenefit['SumInsured']

/** An amount in dong; nothing where there is none. */
export function dongOf(value: Amount | undefined) {
  const amount = readAmount(value)
  return amount ? fmtDong(amount) : ''
}

/** The sum in the insurer's words. "Up to 100000000" becomes an amount with "Up to" above it. */
function sumInsured({ SumInsured, SumInsuredDescription }: PlanBenefit): BenefitAmount | undefined {
  const words = SumInsuredDescription ?? ''
  const digits = SumInsured ? String(SumInsured) : ''
  const isUpTo = words.toLowerCase().includes(I18n.upTo.toLowerCase())
  if (digits && isUpTo && words.includes(digits)) {
    return { above: words.replace(digits, '').trim(), value: fmtDong(SumInsured) }
  }
  return words ? { value: words } : undefined
}

const isPart = (benefit: PlanBenefit) => benefit.BenefitType !== BenefitTypeEnum.CoverBenefit
const isOfCar = ({ CarrierProductId }: PlanBenefit) => CarrierProductId === ProductIdEnum.PD_CAR

/** One amount for each note: its own, or what the benefit says. */
const perNote = (benefit: PlanBenefit, ownAmount: BenefitAmount | undefined, hasDays = true) =>
  (benefit.Notes ?? []).flatMap(({ Value, NumberOfDays }: BenefitNote): BenefitAmount[] => {
    const amount = Value ? { value: dongOf(Value) } : ownAmount
    const below = hasDays && NumberOfDays ? String(NumberOfDays) : undefined
    return amount?.value || below ? [{ value: '', ...amount, below }] : []
  })

/** What the insured pays first, as the last of the parts tells it. */
function deductible({ children }: BenefitNode): BenefitAmount[] {
  const part = children.findLast(({ Deductible }) => Deductible)
  return part ? [{ above: part.ShortName, value: dongOf(part.Deductible), isSmall: true }] : []
}

const withSize = (amount: BenefitAmount | undefined, isSmall: boolean) => amount && { ...amount, isSmall }

/** What stands beside the name of a benefit, in each of the ways in which plans tell it. */
export const amounts = {
  general: (benefit: BenefitNode) => [
    ...perNote(benefit, withSize(sumInsured(benefit), isOfCar(benefit))),
    ...deductible(benefit),
  ],
  /** Cars tell their sum even without a note. */
  car(benefit: BenefitNode) {
    const own = withSize(sumInsured(benefit), isOfCar(benefit) && isPart(benefit))
    return [...(benefit.Notes ? perNote(benefit, own) : own ? [own] : []), ...deductible(benefit)]
  },
  inWords: (benefit: BenefitNode) =>
    perNote(benefit, benefit.SumInsuredDescription ? { value: benefit.SumInsuredDescription } : undefined),
  inFigures(benefit: BenefitNode) {
    const value = dongOf(benefit.SumInsured)
    return perNote(benefit, value ? { value } : undefined, false)
  },
  once(benefit: BenefitNode): BenefitAmount[] {
    const value = dongOf(benefit.SumInsured)
    return value ? [{ value }] : []
  },
}

const inWordsOrFigures = ({ SumInsured, SumInsuredDescription }: PlanBenefit) =>
  SumInsuredDescription || dongOf(SumInsured)

/** What stands beside the name of a part. */
export const partAmounts = {
  general: inWordsOrFigures,
  orDeductible: (part: PlanBenefit) => inWordsOrFigures(part) || dongOf(part.Deductible),
  orMonthly: (part: PlanBenefit) =>
    isMonthly(part) && !part.SumInsuredDescription && part.SumInsured
      ? dongOf(part.SumInsured) + I18n.onMonth
      : inWordsOrFigures(part),
  inFigures: ({ SumInsured }: PlanBenefit) => dongOf(SumInsured),
}

export const isMonthly = ({ BenefitCode }: PlanBenefit) => BenefitCode === BenefitCodes.MONTHLY
