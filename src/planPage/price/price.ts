import type { Told } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { readAmount } from '@/core/amount'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import type { MasterRecord } from '@/core/label'
import { masterText } from '@/core/label'
import { coversShop, ProductIdEnum } from '@/core/products'
import { getSpecificRiderFee } from '@/core/riders'
import { fill, I18n } from '@/i18n'
import { premiumOf, type PlanDetail } from '@/plan'

/** Something that was added to a plan, as the journey takes it. */
export interface Choice {
  riderOpted: string
  productElementCode?: string
}

const amountOf = (value: unknown) => readAmount(value) ?? 0
const isCar = (productId: string | undefined) =>
  checkGeneralSetting(Setting.ProductShowPDCarPropertyInformation, productId)

/**
 * What is paid for one: with everything that was added, but before it is multiplied by the number of employees. Nothing
 * where the gateway gave no premium.
 */
export function shownPremium(plan: PlanDetail, chosen: readonly Choice[]) {
  const { CarrierProductId, Premiums, AssetPremium, PremiumPerPerson } = plan
  if (chosen.length && Premiums) {
    const total = amountOf(Premiums.TotalPremium)
    // The gateway has counted the package.
    if (coversShop(CarrierProductId)) return total
    if (CarrierProductId === ProductIdEnum.TERM_LIFE) return total + amountOf(Premiums.CI)
    const fees = chosen.map(({ riderOpted }) => getSpecificRiderFee(Premiums, riderOpted))
    return fees.reduce((sum, fee) => sum + fee, isCar(CarrierProductId) ? amountOf(AssetPremium) : total)
  }
  if (CarrierProductId === ProductIdEnum.EMPLOYEE) return readAmount(PremiumPerPerson)
  return premiumOf(plan, Setting.ProductsNeedValidateAgeOrGender)
}

/** Only some products are sold by the head. */
export const employeesFor = (productId: string, told?: Told) =>
  checkGeneralSetting(Setting.ProductsShowEmployeeNo, productId) ? (told?.employees?.numberEmployee ?? 1) : 1

/** Others may have to pay more: of some products that is so until something was told. */
export const isLowestPrice = (productId: string, told?: Told) =>
  checkGeneralSetting(Setting.ProductsShowFrom, productId) ||
  (!!told && !told.quotes && checkGeneralSetting(Setting.ProductsCheckAgeShowFrom, productId))

type PriceLine = { heading: string } | { label: string; amount: number }

/** What the premium is made of, once something was added. */
export function priceLines(
  plan: PlanDetail,
  chosen: readonly Choice[],
  riders: readonly MasterRecord[],
): PriceLine[] {
  const { CarrierProductId, Premiums, AssetPremium } = plan
  const added = riders.filter(({ Id }) => chosen.some(({ riderOpted }) => riderOpted === Id))
  if (!added.length || coversShop(CarrierProductId)) return []
  const fees = added.map((rider) => ({
    label: masterText(rider),
    amount: getSpecificRiderFee(Premiums, rider.Id),
  }))
  if (CarrierProductId === ProductIdEnum.TERM_LIFE) {
    return [
      { label: I18n.mainPolicy, amount: amountOf(Premiums?.['Main Policy']) },
      { label: I18n.ppdRider, amount: amountOf(Premiums?.PPDRider) },
      { heading: fill(I18n.riders1Items, { '{%s%}': added.length }) },
      ...fees,
    ]
  }
  const main = isCar(CarrierProductId) ? AssetPremium : Premiums?.['Main Benefits']
  return [
    { label: I18n.mainPolicyDesc, amount: amountOf(main) },
    { heading: fill(I18n.additionalBenefit, { '{1}': chosen.length }) },
    ...fees,
  ]
}
