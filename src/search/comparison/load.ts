import { answers } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { premiumLabel } from '@/catalogue'
import { GeneralSettingPropertyEnum, type GeneralSettingProperty } from '@/core/generalSetting'
import { ProductIdEnum } from '@/core/products'
import { PlanService } from '@/plan'

import { comparisonOf, type Comparison, type Pair } from './comparisonOf'

const {
  ProductsNeedValidateAgeOrGender,
  ProductShowInforCardTrip,
  ProductNeedToValidateMembers,
  ProductShowBillingProtectionInformation,
} = GeneralSettingPropertyEnum

/** Asks the gateway for a comparison: there is none when it can't be had, or doesn't know both plans. */
export async function loadComparison(pair: Pair): Promise<Comparison | 'impossible' | 'missing'> {
  const [one, other] = pair
  const isListed = (setting: GeneralSettingProperty, plan = one) =>
    checkGeneralSetting(setting, plan.productId)
  const isForOwners = [one, other].every(
    ({ productId }) => productId === ProductIdEnum.SELF_EMPLOYEE_PROTECTION,
  )
  const answer = await PlanService.compareTwoPlan(
    [one.planId, other.planId],
    one.categoryId,
    one.subCategoryId,
    {
      insuredPerson:
        isListed(ProductsNeedValidateAgeOrGender) || isListed(ProductsNeedValidateAgeOrGender, other),
      trip: isListed(ProductShowInforCardTrip),
      members: isListed(ProductNeedToValidateMembers) && !isForOwners,
      loan: isListed(ProductShowBillingProtectionInformation),
    },
  )
  if (!('ProductList' in answer) || !answer.ProductList) return 'missing'
  return comparisonOf(answer, pair, premiumLabel(one, answers.read().trip)) ?? 'impossible'
}
