/*
 * Works out the rows of a plan's summary, one definition for each kind of figure. A definition
 * takes the whole Summary and gives a row, a list of rows, or undefined where the figure doesn't
 * apply. Definitions for plans on offer and for bought policies differ mainly in where they read
 * the value and the title, and share sumInsured, insuredPeriod and policyPeriod for the rest. They
 * keep no state and don't depend on one another's results, so the order of the rows is up to the
 * caller.
 */
import { checkGeneralSetting } from '@/backend'
import { fmtCurrencyByComma, readAmount } from '@/core/amount'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { masterText } from '@/core/label'
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { convertInsuredPeriod, fmtYears } from '@/core/periods'
import { TravelTypeEnum } from '@/core/travel'
import { fill, I18n } from '@/i18n'

import { isSet, planIs, policyTitleOf, titleOf, type RowDefinition, type Summary } from './summary'

export const premiumPerPerson: RowDefinition = (summary) =>
  isSet(summary.plan.PremiumPerPerson)
    ? {
        kind: 'premiumPerPerson',
        title: titleOf(summary, 'premiumPerPerson'),
        desc: summary.plan.PremiumPerPerson,
        descString: '',
      }
    : undefined

// Sum insured

function sumInsured(summary: Summary, title: string): ReturnType<RowDefinition> {
  // The plan decides whether there is a row, even for a policy, but the amount is then the
  // policy's own. A policy without a sum shows 0, not the sum of the plan.
  const { plan, policy } = summary
  if (!isSet(plan.SumInsured) && !isSet(plan.SumInsuredDescription)) return undefined
  return {
    kind: 'sumInsured',
    title,
    desc: (policy ? policy.sumInsured : plan.SumInsured) || 0,
    descString: plan.SumInsuredDescription ?? '',
  }
}

/** Groups and families are insured for a sum each. */
const isPerPerson = (summary: Summary, travelType: string = TravelTypeEnum.INDIVIDUAL) =>
  planIs(summary, Setting.ProductShowInforCardTrip) && travelType !== TravelTypeEnum.INDIVIDUAL

/**
 * Without a trip the travel type is undefined, isPerPerson falls back to INDIVIDUAL, and the
 * ordinary title is used.
 */
export const planSumInsured: RowDefinition = (summary) =>
  sumInsured(
    summary,
    isPerPerson(summary, summary.trip?.travelType) ? I18n.sumInsuredPerson : titleOf(summary, 'sum'),
  )

/**
 * Leaves out the question of a sum per person, which concerns trips.
 */
export const unitLinkedSumInsured: RowDefinition = (summary) => sumInsured(summary, titleOf(summary, 'sum'))

/**
 * Like planSumInsured, but the travel type comes from the policy's own trip information and the
 * title from policyTitleOf.
 */
export const policySumInsured: RowDefinition = (summary) =>
  sumInsured(
    summary,
    isPerPerson(summary, summary.policy?.tripInformation?.travelPolicyType)
      ? I18n.sumInsuredPerson
      : policyTitleOf(summary, 'sum'),
  )

// Insurer and insured period

export const insurer: RowDefinition = ({ plan, carriers }) =>
  plan.CarrierId
    ? {
        kind: 'insurer',
        title: I18n.insurer,
        descString: masterText(findBy(carriers, 'Code', plan.CarrierId)),
      }
    : undefined

/**
 * Call it only once isSet has passed InsuredPeriod: String would turn a missing one into the text
 * 'undefined'.
 */
const planPeriod = ({ plan }: Summary) => String(plan.InsuredPeriod)

/**
 * Falls back to the plan's period while there is no policy. With one, the text comes from its two
 * dates; life products set the last argument whatever the caller passes for isYearShown.
 */
function policyPeriod(summary: Summary, isYearShown = false) {
  const { policy, configuration } = summary
  if (!policy) return planPeriod(summary)
  const isLife = checkGeneralSetting(Setting.ListProductLifeDifferentUI, configuration?.productId)
  return convertInsuredPeriod(policy.insuredPeriodFrom, policy.insuredPeriodTo, isLife || isYearShown).trim()
}

/**
 * A description in the configuration changes both parts: it becomes a second line of the title,
 * and the value is then the period of the summary, or the plan's where that is empty. Only without
 * a description is otherwise called, so it may rely on InsuredPeriod having been checked.
 */
function insuredPeriod(summary: Summary, otherwise: (summary: Summary) => string): ReturnType<RowDefinition> {
  const { plan, configuration, period } = summary
  if (!isSet(plan.InsuredPeriod)) return undefined
  const described = configuration?.descInsuredPeriod
  return {
    kind: 'insuredPeriod',
    title: described ? `${I18n.insuredPeriod}\n${matchingText(described)}` : I18n.insuredPeriod,
    descString: described ? period || planPeriod(summary) : otherwise(summary),
  }
}

/** That of an investment comes as a bare number of years. */
export const planInsuredPeriod: RowDefinition = (summary) =>
  insuredPeriod(summary, () =>
    planIs(summary, Setting.ProductShowCardInvestInformation)
      ? fmtYears(planPeriod(summary))
      : planPeriod(summary),
  )

/**
 * Serves plans on offer and bought ones alike, because policyPeriod gives the plan's period when
 * there is no policy. Either text goes through fmtYears.
 */
export const unitLinkedInsuredPeriod: RowDefinition = (summary) =>
  insuredPeriod(summary, () => fmtYears(policyPeriod(summary)))

/**
 * Doesn't go through insuredPeriod, so the configured description plays no part. Products that
 * show a trip card get no row here.
 */
export const policyInsuredPeriod: RowDefinition = (summary) =>
  isSet(summary.plan.InsuredPeriod) && !planIs(summary, Setting.ProductShowInforCardTrip)
    ? {
        kind: 'insuredPeriod',
        title: I18n.insuredPeriod,
        descString: policyPeriod(summary, summary.configuration?.isShowYearInsuredPeriod),
      }
    : undefined

/** For how many people a company has paid. */
export const policyEmployees: RowDefinition = (summary) =>
  planIs(summary, Setting.ProductsShowEmployeeNo) && readAmount(summary.policy?.numberOfEmployees)
    ? {
        kind: 'employees',
        title: I18n.numberOfEmployees,
        descString: fmtCurrencyByComma(summary.policy?.numberOfEmployees),
      }
    : undefined

// Further figures

export const benefits: RowDefinition = ({ plan, hasBenefits }) =>
  hasBenefits
    ? plan.PlanBenefits?.filter(({ ParentBenefit }) => ParentBenefit === 'NA').map((benefit) => ({
        kind: 'benefit',
        title: benefit.ShortName ?? '',
        desc: benefit.SumInsured || benefit.SumInsuredDescription,
      }))
    : undefined

/**
 * Needs both an amount from the plan and a text from the configuration. The plan's InsuredPeriod
 * is filled in for {%n%}, or nothing where the plan has none.
 */
export const maturityBenefit: RowDefinition = ({ plan, configuration }) =>
  isSet(plan.MaturityAmt) && configuration?.theMaturityBenefit
    ? {
        kind: 'maturityBenefit',
        title: fill(matchingText(configuration.theMaturityBenefit), { '{%n%}': plan.InsuredPeriod ?? '' }),
        desc: plan.MaturityAmt,
      }
    : undefined

/**
 * Depends on the configuration alone: the value reads "annual" whatever the plan says.
 */
export const periodicPremium: RowDefinition = ({ configuration }) =>
  configuration?.periodicPremium
    ? { kind: 'periodicPremium', title: matchingText(configuration.periodicPremium), desc: I18n.annual }
    : undefined

/**
 * The configuration decides whether the row appears and gives its title, while the value is the
 * plan's InsuredPeriod.
 */
export const premiumPaymentPeriod: RowDefinition = ({ plan, configuration }) =>
  configuration?.premiumPaymentPeriod
    ? {
        kind: 'premiumPaymentPeriod',
        title: matchingText(configuration.premiumPaymentPeriod),
        desc: plan.InsuredPeriod,
      }
    : undefined

/**
 * Read from the plan for bought policies too, as both lists of rows use this definition.
 */
export const deductible: RowDefinition = ({ plan }) =>
  isSet(plan.Deductible) ? { kind: 'deductible', title: I18n.deductible, desc: plan.Deductible } : undefined
