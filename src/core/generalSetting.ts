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
