import { checkGeneralSetting, type InBothLanguages, type ProductConfiguration } from '@/backend'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import { getMatchingLanguage } from '@/core/language'

import type { GatewayPlan, SummaryInput, SummaryRow } from './types'

export interface Summary extends SummaryInput {
  plan: GatewayPlan
}

/** Makes a row, several or, when the plan lacks what it tells, none. */
export type RowDefinition = (summary: Summary) => SummaryRow | SummaryRow[] | undefined

export const isSet = (value: unknown) => value !== undefined && value !== null && value !== ''

export const textOf = (text: InBothLanguages<string> | undefined) => getMatchingLanguage(text?.vi, text?.en)

export const planIs = ({ plan }: Summary, setting: GeneralSettingProperty) =>
  checkGeneralSetting(setting, plan.CarrierProductId)

type Figure = keyof NonNullable<ProductConfiguration['dict']>

/** The product's own name for a figure. */
export const titleOf = ({ configuration }: Summary, figure: Figure) => textOf(configuration?.dict?.[figure])

/** The same once the policy is bought. */
export const policyTitleOf = (summary: Summary, figure: Figure) =>
  textOf(summary.configuration?.dictPolicy?.[figure]) || titleOf(summary, figure)
