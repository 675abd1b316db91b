import type { RootState } from '@/core/state'

import type { FieldName, OfflineSettingState } from './fields'
import { remoteDocument, remoteFlag, remoteText } from './remoteValues'
import { offlineSettings } from './state'

const field =
  <Name extends FieldName>(name: Name) =>
  (state: RootState): OfflineSettingState[Name] =>
    offlineSettings.select(state)[name]

/** A list or record that is not there yet reads as this one, always the same object. */
const none: never[] = []

type Data = Record<string, unknown>
export interface InBothLanguages<Content> {
  en?: Content
  vi?: Content
}

export const OfflineSettingSelector = {
  currentLangSelector: field('currentLang'),
  langsSelector: field('langs'),
  isShowingUnderConstruction: field('isShowingUnderConstruction'),
  isShowSomethingWrong: field('isShowSomethingWrong'),
  pincodeSelector: field('pincode'),
  isFirstLuanched: field('isAppFirstLaunched'),
  faqRecentSearch: field('faqRecentSearch'),
  isFirstTimeOnAccountManagementSelector: field('isFirstTimeOnAccountManagement'),
  notificationSettingSelector: field('notificationSetting'),
  showMenuCameraSelector: field('showMenuCamera'),
  showChoosePhotosSelector: field('showChoosePhotos'),
  imageFileSelector: field('imageFile'),
  currentImageFieldSelector: field('currentImageField'),
  isShowWarningGuestSelector: field('isShowWarningGuest'),
  isShowGlobalLoadingSelector: field('isShowGlobalLoading'),
  showErrorMessageSelector: field('showErrorMessage'),
  showErrorContactHotlineSelector: field('showErrorContactHotline'),
  showPopupChangeNIDMessageSelector: field('showPopupChangeNIDMessage'),
  isUsePromotionOnFirstTimeSelector: field('isUsePromotionOnFirstTime'),
  isAtHomeViewFirstTimeSelector: field('isAtHomeScreenFirstTime'),
  base64SocialNetworkImageSelector: field('base64SocialNetworkImage'),
  isShowWarningAccessCameraSelector: field('isShowWarningAccessCamera'),
  showPopupFullyReceiveAmountSelector: field('showPopupFullyReceiveAmount'),
  showPopupStopRegisterBeneficiarySelector: field('showPopupStopRegisterBeneficiary'),
  journeyDiscardFlagsSelector: field('journeyDiscardFlags'),
  showPopupResumeClaimSelector: field('showPopupResumeClaim'),
  showHouseholdAddressConfirmationSelector: field('isShowHouseholdAddressConfirmation'),
  termLifeAssertionSelector: field('termLifeAssertion'),
  debugBaseUrlSelector: field('debugBaseUrl'),
  debugSecretSelector: field('debugSecret'),
  isShowWarningHasPurchasesSelector: field('isShowWarningHasPurchase'),
  conversionDataSelector: field('conversionData'),
  isShowChangedPremiumMoreInfoModalSelector: field('isShowChangedPremiumMoreInfoModal'),
  isWelcomeFromDravikSelector: field('isWelcomeFromDravik'),
  warningKycSelector: field('warningKyc'),
  lastSessionStateSelector: field('lastSessionState'),
  isShowPopupTheFaceNotMatchSelector: field('isShowPopupTheFaceNotMatch'),
  showPopupNeedChangeLanguageSelector: field('showPopupNeedChangeLanguage'),
  isShowGetThisPolicyEmployeeSelector: field('isShowGetThisPolicyEmployee'),
  isShowContactHotlineSelector: field('isShowContactHotline'),
  popupInputNumberEmployeeSelector: field('popupInputNumberEmployee'),
  riderValidateFailureSelector: field('riderValidateFailure'),
  popupWelcomeTavFromCompanySelector: field('popupEmployeeCare'),
  lastRenewalPolicySelector: field('lastRenewalPolicy'),
  renewalDiscardFlagsSelector: field('renewalDiscardFlags'),
  investInformationSelector: field('investInformation'),
  popupTravelEasySelector: field('popupTravelEasy'),
  isForceUserInputPolicyHolderFirstSelector: field('isForceUserInputPolicyHolderFirst'),
  isShowInputManualKYCSelector: field('isShowInputManualKYC'),
  isVisibleModalEditTripSelector: field('isVisibleModalEditTrip'),
  isShowInvalidPromotionCodeSelector: field('isShowInvalidPromotionCode'),
  promoCodeDraffTypingSelector: field('promoCodeDraffTyping'),
  bottomSheetFamilyAccidentSelector: field('bottomSheetFamilyAccidentState'),
  remoteConfigSelector: field('remoteConfig'),
  isInternalTesterSelector: field('isInternalTester'),
  popupCtplCarStateSelector: field('popupCtplCarState'),
  isShowPopupAlreadyRegisteredSelector: field('isShowPopupAlreadyRegistered'),
  showPopupDiscountFreeSelector: field('showPopupDiscountFree'),
  popupGiftScreenSelector: field('popupGiftScreen'),
  bottomSheetFilterReferralProgramSelector: field('bottomSheetFilterReferralProgramState'),
  popupDiscountReferralProgramSelector: field('popupDiscountReferralProgramState'),
  popupPromotionCodeExpiredSelector: field('popupPromotionCodeExpired'),
  popupPDCarStateSelector: field('popupPDCarState'),
  isForceUpdateSelector: field('isForceUpdate'),
  popupCrackedScreenSelector: field('popupCrackedScreenState'),
  modalTakePhotoPDCarSelector: field('modalTakePhotoPDCar'),
  isShowPopupPropertyIsVerifingSelector: field('isShowPopupPropertyIsVerifing'),
  popupRetakePDCarStateSelector: field('popupRetakePDCarState'),
  popupBillingProtectionStateSelector: field('popupBillingProtectionState'),
  isShowWelcomeWalletSelector: field('isShowWelcomeWallet'),
  bottomSheetSelfEmployeesProtectionSelector: field('bottomSheetSelfEmployeesProtectionState'),
  hPVTransactionIdSelector: field('hPVTransactionId'),
  popupAdditionalBenefitWarningSelector: field('popupAdditionalBenefitWarning'),
  isPopupDecreeConsentSelector: field('isPopupDecreeConsent'),
  isShowingBankTransferSelector: field('isShowingBankTransfer'),
  showingGlobalLoadingMoreAttributeSelector: field('showingGlobalLoadingMoreAttribute'),
  popupInputSupervisorCodeDataSelector: field('popupInputSupervisorCodeData'),
  isShowPopupCancelInputSupervisorCodeSelector: field('isShowPopupCancelInputSupervisorCode'),
  isClearSupervisorCodeSelector: field('isClearSupervisorCode'),
  isShowUnsupportedClaimOnlineSelector: (state: RootState) =>
    offlineSettings.select(state).claimFlags.isShowUnsupportedClaimOnline,
  isFirstClickHomeScreenByGuestModeSelector: field('isFirstClickHomeScreenByGuestMode'),
  isShowingKeyboardSelector: field('isShowingKeyboard'),
  provincesSelector: (state: RootState) => offlineSettings.select(state).addressMaster ?? none,
  phoneBrandsSelector: (state: RootState) => offlineSettings.select(state).phoneBrands ?? none,
  appConfigOnS3Selector: field('appConfigOnS3'),

  isMaintainedSelector: remoteFlag('isMaintained'),
  isEnableForceUpdateSelector: remoteFlag('isEnableForceUpdate'),
  isActiveECardSelector: remoteFlag('isActiveECard'),
  isEnableSmartPaySelector: remoteFlag('isEnableSmartPay'),
  isEnableDecreeConsentSelector: remoteFlag('isEnableDecreeConsent'),
  isEnableVPBankSelector: remoteFlag('isEnableVPBank'),
  isDisableQCForSalesSelector: remoteFlag('isDisableQCForSales'),

  commonAllSelector: remoteDocument<InBothLanguages<Data>>('commonAll'),
  suggestionKeywordSelector: remoteDocument<InBothLanguages<string[]>>('suggestionKeywordsJson'),
  hotKeywordSelector: remoteDocument<InBothLanguages<{ keyWord: string }[]>>('hotKeywordsJson'),
  faqListSelector: remoteDocument<InBothLanguages<Data[]>>('faqList'),
  bannerListSelector: remoteDocument<Data>('bannerList'),
  motorbikeSelector: remoteDocument<Data[]>('motorbikeJson'),
  occupationsSelector: remoteDocument<Data[]>('occupationsJson'),
  bankListSelector: remoteDocument<Data[]>('bankListJson'),
  claimTypeListSelector: remoteDocument<Data[]>('claimTypeListJson'),
  subCategorySelector: remoteDocument<Data[]>('subCategoryJson'),
  destinationCountrySelector: remoteDocument<Data[]>('destinationsJson'),
  nationalitySelector: remoteDocument<Data[]>('nationalityOptionsJson'),
  documentNameSelector:
    remoteDocument<{ id: string; lang: { vi: string; en: string } }[]>('documentNameJson'),
  vehicleNotCoveredSelector: remoteDocument<Data[]>('vehicleNotCoveredOptionsJson'),
  pdCarVehicleNotCoveredSelector: remoteDocument<Data[]>('pdCarVehiclesNotCoveredInsurance'),
  riderBenefitMappingSelector: remoteDocument<Data[]>('riderBenefitMappingJson'),
  excludeProductsForBrowseSelector: remoteDocument<{ productId: string }[]>('excludeProductsForBrowse'),
  listCitiesNotSupportVovirRideSelector: remoteDocument<unknown[]>('listCitiesNotSupportVovirRide'),
  eCardRelationshipSelector: remoteDocument<Data[]>('eCardRelationship'),
  eCardConfigurationSelector: remoteDocument<({ productId: string } & Data)[]>('eCardConfiguration'),
  typesOfBusinessSelector: remoteDocument<Data[]>('typesOfBusiness'),
  productsConsentUrlsSelector: remoteDocument<({ productId: string } & Data)[]>('productsConsentUrls'),
  decreeConsentUrlsSelector:
    remoteDocument<InBothLanguages<{ tnc?: string; tncDetail?: string }>>('decreeConsentUrls'),
  blacklistHospitalSelector: remoteDocument<Record<string, { links?: string[] }>>('blacklistHospital'),

  districtHaveNotWardsSelector: remoteText('districtHaveNotWards'),
  mgmContentShareSelector: remoteText('mgmContentShare'),
  lastRemoteConfigVersionSelector: (state: RootState) =>
    offlineSettings.select(state).remoteConfig?.lastRemoteConfigVersion?._value,
}
