/** The lists of the remote value `generalSetting`, each of which switches something on for its members. */
export const GeneralSettingPropertyEnum = {
  // Lists of sub-categories: pre-quote forms and the cards that sum them up.
  ShowSubcategoryLifeValidateAge: 'showSubcategoryLifeValidateAge',
  ShowSubCategoryHealthValidate: 'showSubCategoryHealthValidate',
  ShowSubcategoryCorporateInputNumber: 'showSubcategoryCorporateInputNumber',
  ShowSubCategoryTravel: 'showSubCategoryTravel',
  ShowSubCategoryFamilyAccident: 'showSubCategoryFamilyAccident',
  ShowSubCategoryCTPLCar: 'showSubCategoryCTPLCar',
  ShowSubCategoryPDCar: 'showSubCategoryPDCar',
  ShowSubCategoryBillingProtection: 'showSubCategoryBillingProtection',
  ShowStagingMyInvestment: 'showStagingMyInvestment',
  ShowSubcategoryFamilyHealthWarningCalculator: 'showSubcategoryFamilyHealthWarningCalculator',
  ShowSubcategoryServeyFinance: 'showSubcategoryServeyFinance',
  SubCategoryHiddenSelectionsBar: 'subCategoryHiddenSelectionsBar',

  // Lists of products: how prices and names are shown.
  IgnorePlanNameProducts: 'ignorePlanNameProducts',
  ProductsShowFrom: 'productsShowFrom',
  ProductsCheckAgeShowFrom: 'productsCheckAgeShowFrom',
  ProductsShowFromSumInsured: 'productsShowFromSumInsured',
  ProductsShowUpToSumInsured: 'productsShowUpToSumInsured',
  ShowHightLightPremium: 'showHightLightPremium',
  ShowSpecialPremiumVariant: 'showSpecialPremiumVariant',
  ProductsNeedPremiumBaseOnAge: 'productsNeedPremiumBaseOnAge',
  ProductIgnorePremium: 'productIgnorePremium',
  ListProductResponseInsuredPeriodUnitYear: 'listProductResponseInsuredPeriodUnitYear',
  ListProductDueDayNotShowTime: 'listProductDueDayNotShowTime',
  ProductShowPaymentDueDay: 'productShowPaymentDueDay',
  ListProductLifeDifferentUI: 'listProductLifeDifferentUI',
  ProductsOnlyForZUZIvuro: 'productsOnlyForZUZIvuro',
  AreProductsLife: 'areProductsLife',
  AssetProducts: 'assetProducts',

  // Lists of products: the plan detail and its benefits.
  ProductsR2: 'productsR2',
  ListProductOnlyLangVi: 'listProductOnlyLangVi',
  ProductNotShowExclusion: 'productNotShowExclusion',
  ProductIgnoreWaitingPeriod: 'productIgnoreWaitingPeriod',
  ProductShowGroupTitleStandAlone: 'productShowGroupTitleStandAlone',
  IsShowSublimits: 'isShowSublimits',
  ProductIgnoreRiderRelations: 'productIgnoreRiderRelations',
  ProductsNeedDisplayTooltipEffectDate: 'productsNeedDisplayTooltipEffectDate',
  ListProductHaveMultipleTC: 'listProductHaveMultipleTC',

  // Lists of products: what requests for quotes and journeys carry.
  ProductShowInforCardTrip: 'productShowInforCardTrip',
  ProductShowCardInvestInformation: 'productShowCardInvestInformation',
  ProductShowPDCarPropertyInformation: 'productShowPDCarPropertyInformation',
  ProductShowBillingProtectionInformation: 'productShowBillingProtectionInformation',
  ProductNeedToValidateMembers: 'productNeedToValidateMembers',
  ProductCarNeedValidate: 'productCarNeedValidate',
  ProductsNeedValidateAgeOrGender: 'productsNeedValidateAgeOrGender',
  ProductsNeedRider: 'productsNeedRider',
  ProductsShowEmployeeNo: 'productsShowEmployeeNo',
  ProductQuickPurchase: 'productQuickPurchase',
  ListProductNotEffectByPropertyInformation: 'listProductNotEffectByPropertyInformation',
  ProductNeedCallLoadProductPlanIdentity: 'productNeedCallLoadProductPlanIdentity',

  // Lists of products: the stages of a journey.
  IdentityNeedImageNID: 'identityNeedImageNID',
  ListProductCheckRequireFieldUnderwriting: 'listProductCheckRequireFieldUnderwriting',
  ProductValidateNextStepFHE: 'productValidateNextStepFHE',
  ProductValidateNextStepMotorbike: 'productValidateNextStepMotorbike',
  ProductValidateNextStepTravel: 'productValidateNextStepTravel',
  ProductCanNotSkipBeneficiaryInformation: 'productCanNotSkipBeneficiaryInformation',
  ProductDiscardWhenWrongLimitESign: 'productDiscardWhenWrongLimitESign',
  NonHealthProducts: 'nonHealthProducts',

  // Lists of current stages.
  StageSpecialProductLife: 'stageSpecialProductLife',
  StageUnderwritingNotAllowBack: 'stageUnderwritingNotAllowBack',

  // List of relations: an insured person with one of these must be at least 18.
  RelationMandatoryFieldsAboveEightTeen: 'relationMandatoryFieldsAboveEightTeen',
} as const
export type GeneralSettingProperty =
  (typeof GeneralSettingPropertyEnum)[keyof typeof GeneralSettingPropertyEnum]

interface SeatLimitRules {
  productID: string
  rules?: {
    purpose?: string
    purposeNumber?: number
    typesOfCar?: { type: string; seatLimit?: number }[]
  }[]
}

export type GeneralSetting = Readonly<
  Partial<Record<GeneralSettingProperty, readonly string[]>> & { seatLimitRules?: readonly SeatLimitRules[] }
>

export function checkGeneralSetting(setting: GeneralSetting, key: GeneralSettingProperty, id: string) {
  const members = setting[key]
  return Array.isArray(members) && members.includes(id)
}

const CALCULATORS = [
  GeneralSettingPropertyEnum.ShowSubcategoryLifeValidateAge,
  GeneralSettingPropertyEnum.ShowSubcategoryFamilyHealthWarningCalculator,
  GeneralSettingPropertyEnum.ShowSubCategoryTravel,
  GeneralSettingPropertyEnum.ShowSubcategoryServeyFinance,
  GeneralSettingPropertyEnum.ShowSubCategoryFamilyAccident,
  GeneralSettingPropertyEnum.ShowSubCategoryCTPLCar,
  GeneralSettingPropertyEnum.ShowSubcategoryCorporateInputNumber,
  GeneralSettingPropertyEnum.ShowSubCategoryPDCar,
  GeneralSettingPropertyEnum.ShowStagingMyInvestment,
  GeneralSettingPropertyEnum.ShowSubCategoryBillingProtection,
]

/** Whether a sub-category asks for something before it can tell prices. */
export const checkProductWithCalculator = (setting: GeneralSetting, subCategoryId: string) =>
  CALCULATORS.some((key) => checkGeneralSetting(setting, key, subCategoryId))

export interface CarChoice {
  productId: string
  typeOfCar: string | undefined
  purpose?: string
  purposeNumber?: number | string
}

/** The most seats a product takes for such a car; nothing when it sets no limit. */
export function getSeatLimit(setting: GeneralSetting, car: CarChoice) {
  const rules = setting.seatLimitRules?.find(({ productID }) => productID === car.productId)?.rules
  const purposeNumber = Number.parseInt(String(car.purposeNumber), 10)
  const rule = rules?.find((one) => one.purpose === car.purpose || one.purposeNumber === purposeNumber)
  return rule?.typesOfCar?.find(({ type }) => type === car.typeOfCar)?.seatLimit || undefined
}
