import { useMemo } from 'react'

import { excludesBenefitOutOfPolicyBenefit } from '@/benefits'
import { checkGeneralSetting, getProductConfig, type ProductConfiguration } from '@/backend'
import type { GeneralSettingProperty } from '@/core/generalSetting'
import { usePlanQuote, type PlanDetail } from '@/plan'

import type { PolicyRecord } from '../records'
import { planRequestOf } from './planRequest'

/** What the sections of a policy's page are made of. */
export interface PolicyPage {
  policy: PolicyRecord
  /** The policy's plan as the gateway describes it today. */
  plan?: PlanDetail
  /** What there is of it while it isn't there: "none" for plans that aren't sold any more. */
  planState: 'asking' | 'failed' | 'none' | 'priced'
  retry: () => void
  /** Products without one have the plainest page. */
  configuration?: ProductConfiguration
}

export function usePolicyPage(policy: PolicyRecord): PolicyPage {
  const { plan, state, isNone, retry } = usePlanQuote(planRequestOf(policy))
  return {
    policy,
    plan: useMemo(
      () => plan && excludesBenefitOutOfPolicyBenefit(policy.riderOptedList, plan),
      [plan, policy.riderOptedList],
    ),
    planState: state === 'failed' && isNone ? 'none' : state,
    retry,
    configuration: getProductConfig(policy.carrierProductId),
  }
}

export const isProduct = ({ policy }: PolicyPage, ...ids: readonly string[]) =>
  ids.some((id) => id === policy.carrierProductId)

export const isConfigured = ({ configuration }: PolicyPage, ...ids: readonly string[]) =>
  ids.some((id) => id === configuration?.productId)

export const isIn = ({ policy }: PolicyPage, setting: GeneralSettingProperty) =>
  checkGeneralSetting(setting, policy.carrierProductId)
