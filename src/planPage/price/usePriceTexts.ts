import type { Told } from '@/answers'
import { checkGeneralSetting, getProductConfig } from '@/backend'
import { fmtDong, numberWithCommasDot } from '@/core/amount'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { textForPeople } from '@/core/label'
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { useRootSelector } from '@/core/state'
import { fill, I18n } from '@/i18n'
import { PlanSelectors } from '@/plan'

import { employeesFor, isLowestPrice } from './price'

interface Priced {
  productId: string
  planId?: string
  /** What the price depends on, where it was told beforehand: an application has answers of its own. */
  told?: Told
}

/** What stands around the price of a plan: how it is called, how it is written, and for whom or what it is. */
export function usePriceTexts({ productId, planId, told }: Priced) {
  const employees = employeesFor(productId, told)
  const { trip, family } = told ?? {}
  const gifts = useRootSelector(PlanSelectors.plansB1G1Selector)

  const { titleTotalPremium, descPremium, descPremiumBaseOnType } = getProductConfig(productId) ?? {}
  const forTraveller = findBy(descPremiumBaseOnType, 'type', trip?.travelType)?.description
  const isGift = gifts.some(
    ({ getPlanId, getProductId }) => getPlanId === planId && getProductId === productId,
  )
  const notes = [
    checkGeneralSetting(Setting.ProductsShowEmployeeNo, productId) &&
      fill(I18n.premiumFor25Employees, { '{%n%}': numberWithCommasDot(employees) }),
    textForPeople(descPremium, family?.members),
    textForPeople(forTraveller, trip?.numberOfPeople),
    isGift && I18n.buy1Get1,
  ]
  const from = isLowestPrice(productId, told) ? I18n.from : ''
  return {
    title: matchingText(titleTotalPremium),
    notes: notes.filter((note) => !!note) as string[],
    /** The amount for all employees. */
    write: (premium: number | undefined) =>
      premium === undefined ? '--' : from + fmtDong(premium * employees),
  }
}
