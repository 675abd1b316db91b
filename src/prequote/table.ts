import { forgetAnswers, type AnswersName } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { coversShop } from '@/core/products'

import type { PreQuoteForm } from './form'
import { carDamage } from './forms/carDamage'
import { carLiability } from './forms/carLiability'
import { employees } from './forms/employees'
import { family } from './forms/family'
import { insuredPerson } from './forms/insuredPerson'
import { investment } from './forms/investment'
import { loan } from './forms/loan'
import { trip } from './forms/trip'

/** In the order in which a sub-category with several of them asks. */
export const preQuoteForms: { readonly [Name in AnswersName]: PreQuoteForm<Name> } = {
  insuredPerson,
  employees,
  trip,
  carLiability,
  carDamage,
  loan,
  family,
  investment,
}
const all: readonly PreQuoteForm[] = Object.values(preQuoteForms)

/** What a sub-category asks before its product list. */
export const formsBefore = (subCategoryId: string) =>
  all.filter(({ setting }) => checkGeneralSetting(setting, subCategoryId))

/** What a product list sums up. */
export const formsAbove = (subCategoryId: string) =>
  all.filter(({ setting, summarySetting = setting }) => checkGeneralSetting(summarySetting, subCategoryId))

/** Its plans have their prices for a car, not for people. */
export const isPricedForCar = (subCategoryId: string) =>
  formsAbove(subCategoryId).some(({ name }) => name === 'carLiability' || name === 'carDamage')

/** What the price of a plan depends on. */
export const formsOf = (productId: string | undefined) =>
  all.filter(
    ({ name, productSetting }) =>
      productSetting &&
      checkGeneralSetting(productSetting, productId) &&
      // The members of a shop are those who work there.
      !(name === 'family' && coversShop(productId)),
  )

/**
 * Whoever chooses a sub-category anew is asked anew, except about the insured person and the trip, which are the same as
 * a moment ago. Those are forgotten with the visit to the app: `forgetVisit`.
 */
export const resetPreQuoteAnswers = () =>
  forgetAnswers('employees', 'carLiability', 'carDamage', 'loan', 'family', 'investment')
