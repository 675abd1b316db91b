import { checkGeneralSetting, type ProductConfiguration } from '@/backend'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import { matchingText } from '@/core/language'
import { I18n } from '@/i18n'

import type { GatewayPlan, SummaryInput, SummaryRow } from './types'

export interface Summary extends SummaryInput {
  plan: GatewayPlan
}

/** Makes a row, several or, when the plan lacks what it tells, none. */
export type RowDefinition = (summary: Summary) => SummaryRow | SummaryRow[] | undefined

export const isSet = (value: unknown) => value !== undefined && value !== null && value !== ''

export const planIs = ({ plan }: Summary, setting: GeneralSettingProperty) =>
  checkGeneralSetting(setting, plan.CarrierProductId)

type Figure = keyof NonNullable<ProductConfiguration['dict']>

/** For products that have none of their own, such as those that aren't sold any more. */
const usualTitles: Record<Figure, () => string> = {
  premium: () => I18n.premium,
  premiumPerPerson: () => I18n.premium,
  sum: () => I18n.sumInsuredVi,
}

/** The product's own name for a figure. */
export const titleOf = ({ configuration }: Summary, figure: Figure) =>
  matchingText(configuration?.dict?.[figure]) || usualTitles[figure]()

/** The same once the policy is bought. */
export const policyTitleOf = (summary: Summary, figure: Figure) =>
  matchingText(summary.configuration?.dictPolicy?.[figure]) || titleOf(summary, figure)
