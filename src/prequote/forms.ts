import type { ComponentType } from 'react'

import { forgetAnswers, type AnswersName } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { GeneralSettingPropertyEnum, type GeneralSettingProperty } from '@/core/generalSetting'
import type { TextKey } from '@/i18n'

export interface PreQuoteFormProps {
  /** Lies over the product list in place of standing before it. */
  isBottomSheet?: boolean
  /** The answers are kept, and the plans have their prices. */
  onDone: () => void
}

/** What a sub-category wants to know before it can tell prices. */
export interface PreQuoteForm {
  title: TextKey
  /** The list of the sub-categories that ask it. */
  setting: GeneralSettingProperty
  /** The list of those that sum the answers up above their plans, if it is another one. */
  summarySetting?: GeneralSettingProperty
  /** One after the other. */
  Forms?: readonly ComponentType<PreQuoteFormProps>[]
  Summary?: ComponentType<{ onPressChange: () => void }>
  /** Asks again over the list; without it, the list opens the form in a sheet of its own. */
  reopen?: () => void
  answers: AnswersName
}

const {
  ShowSubcategoryLifeValidateAge,
  ShowSubCategoryHealthValidate,
  ShowSubcategoryCorporateInputNumber,
  ShowSubCategoryTravel,
  ShowSubCategoryCTPLCar,
  ShowSubCategoryPDCar,
  ShowSubCategoryBillingProtection,
  ShowSubCategoryFamilyAccident,
  ShowStagingMyInvestment,
} = GeneralSettingPropertyEnum

/** In the order in which a sub-category with several of them asks. */
const preQuoteForms: readonly PreQuoteForm[] = [
  {
    title: 'insuredInformation',
    answers: 'insuredPerson',
    setting: ShowSubcategoryLifeValidateAge,
    summarySetting: ShowSubCategoryHealthValidate,
  },
  {
    title: 'numberOfEmployeeInformation',
    answers: 'employees',
    setting: ShowSubcategoryCorporateInputNumber,
  },
  { title: 'tripInformation', answers: 'trip', setting: ShowSubCategoryTravel },
  { title: 'propertyInformation', answers: 'carLiability', setting: ShowSubCategoryCTPLCar },
  { title: 'propertyInformation', answers: 'carDamage', setting: ShowSubCategoryPDCar },
  { title: 'insuredInformation', answers: 'loan', setting: ShowSubCategoryBillingProtection },
  { title: 'familyInformation', answers: 'family', setting: ShowSubCategoryFamilyAccident },
  { title: 'investInformation', answers: 'investment', setting: ShowStagingMyInvestment },
]

/** What a sub-category asks before its product list. */
export const formsBefore = (subCategoryId: string) =>
  preQuoteForms.filter(({ setting }) => checkGeneralSetting(setting, subCategoryId))

/** What a product list sums up. */
export const formsAbove = (subCategoryId: string) =>
  preQuoteForms.filter(({ setting, summarySetting = setting }) =>
    checkGeneralSetting(summarySetting, subCategoryId),
  )

/** Who browses anew is asked anew, except for whom and for which trip. */
export const resetPreQuoteAnswers = () =>
  forgetAnswers('employees', 'carLiability', 'carDamage', 'loan', 'family', 'investment')
