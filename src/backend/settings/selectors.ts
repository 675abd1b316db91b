/*
 * Offers one place to read the settings from, together with the types of the published documents.
 * Each selector takes the root state and draws on one of three sources: a field of the settings
 * slice, the master data, or the text of a remote value that is parsed on the way. The types given
 * to `remoteDocument` are not checked against the content: parsing only makes sure of a list or a
 * record, so a member may be missing or of another type whatever is declared here. Nothing in this
 * module writes.
 */
import type { FieldOption } from '@/core/choices'
import type { Occupation } from '@/core/insured'
import type { Label } from '@/core/label'
import type { RootState } from '@/core/state'

import { selectHeld, selectList } from '../masterData/state'
import { remoteDocument, remoteFlag, remoteText } from './remoteValues'
import { offlineSettings } from './state'

/**
 * Called apart from its object from here on, so it must not rely on `this`.
 */
const { field } = offlineSettings

/**
 * For records whose members aren't described; the values are unknown, so a reader has to narrow
 * them first.
 */
type Data = Record<string, unknown>

/** A rider of a vehicle's liability cover, which costs the same for every seat. */
export interface SeatRider {
  riderId: string
  /**
   * May be a number or a text, so convert it before adding: '5' + 5 gives '55', not 10.
   */
  premium?: number | string
  /** Below its name, as long as it isn't added. */
  subText?: InBothLanguages<string>
  /** What the premium for one seat is called. */
  premiumTile?: InBothLanguages<string>
}
/** Vehicles of one kind; the title is the key of a text. */
export interface VehicleSection {
  title: string
  /**
   * A section may come with a title alone, so going through its rows needs a fallback.
   */
  data?: { Id: string; Description: string; VN_Description?: string }[]
}
/** A question that many ask. Every member may be missing in what is published. */
export interface FaqQuestion {
  /**
   * Number or text: 12 and '12' are different to ===, so bring both to one type before comparing.
   */
  questionId: number | string
  question?: string
  /** Without markup; searched and never shown. */
  answer?: string
  answerHtml?: string
  /** Below the address of the resources. */
  bannerURL?: string
  /**
   * Readonly because the parsed document is one object shared by its readers until the text
   * changes; sorting it in place would reorder it for the others too.
   */
  searchTag?: readonly string[]
}
export interface FaqCategory {
  categoryId: number | string
  categoryName?: string
  /**
   * May be null as well as missing. A default in destructuring covers only undefined, while `??
   * []` covers both.
   */
  listFaqQuestionEntities?: readonly FaqQuestion[] | null
}
/**
 * Either language may be missing, and an unpublished document is {} with neither, so a reader has
 * to expect undefined. The content can be more than a text: `commonAll` holds a record for each
 * language and `faqList` a list of categories.
 */
export interface InBothLanguages<Content> {
  en?: Content
  vi?: Content
}

/** What the insurance cards of a product look like and say. */
export interface ECardConfiguration {
  /**
   * The document is a list, so a product's card is found by this member, and there may be none for
   * it.
   */
  productId: string
  /** With the first, the insurer pays the hospital directly. */
  cardType?: 'directBilling' | 'insuranceCard'
  /**
   * The two colours are optional independently, so one may come without the other.
   */
  startColor?: string
  endColor?: string
  /**
   * These names are the keys of the published JSON. Nothing maps them, so renaming one only here
   * would leave it undefined at run time without a type error.
   */
  companyNameFrontSide?: InBothLanguages<string>
  cardNameFistRow?: InBothLanguages<string>
  cardNameSecondRow?: InBothLanguages<string>
  companyNameBackSide?: InBothLanguages<string>
  insuranceCompanyAddress?: InBothLanguages<string>
  insuranceCompanyHotline?: string
  bottomTitleBackSide?: InBothLanguages<string>
  /** A path in the resource store. */
  hospitalListPdfLink?: string
  userManualLink?: string
}

/**
 * The selectors are built once, when the module loads. Those from `remoteDocument` remember their
 * last result and return the same object until their text changes, which spares components that
 * compare by identity; building one inside a render would lose that. Some names differ from the
 * field they read: `isFirstLuanched` reads `isAppFirstLaunched`, and
 * `popupWelcomeTavFromCompanySelector` reads `popupEmployeeCare`, so search for the field's name
 * before changing it.
 */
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
  isShowGlobalLoadingSelector: field('isShowGlobalLoading'),
  showErrorMessageSelector: field('showErrorMessage'),
  showErrorContactHotlineSelector: field('showErrorContactHotline'),
  showPopupChangeNIDMessageSelector: field('showPopupChangeNIDMessage'),
  isUsePromotionOnFirstTimeSelector: field('isUsePromotionOnFirstTime'),
  isAtHomeViewFirstTimeSelector: field('isAtHomeScreenFirstTime'),
  base64SocialNetworkImageSelector: field('base64SocialNetworkImage'),
  isShowWarningAccessCameraSelector: field('isShowWarningAccessCamera'),
  conversionDataSelector: field('conversionData'),
  isWelcomeFromDravikSelector: field('isWelcomeFromDravik'),
  warningKycSelector: field('warningKyc'),
  lastSessionStateSelector: field('lastSessionState'),
  riderValidateFailureSelector: field('riderValidateFailure'),
  popupWelcomeTavFromCompanySelector: field('popupEmployeeCare'),
  lastRenewalPolicySelector: field('lastRenewalPolicy'),
  remoteConfigSelector: field('remoteConfig'),
  isInternalTesterSelector: field('isInternalTester'),
  isShowPopupAlreadyRegisteredSelector: field('isShowPopupAlreadyRegistered'),
  popupGiftScreenSelector: field('popupGiftScreen'),
  isForceUpdateSelector: field('isForceUpdate'),
  popupCrackedScreenSelector: field('popupCrackedScreenState'),
  isShowWelcomeWalletSelector: field('isShowWelcomeWallet'),
  hPVTransactionIdSelector: field('hPVTransactionId'),
  isPopupDecreeConsentSelector: field('isPopupDecreeConsent'),
  isShowingBankTransferSelector: field('isShowingBankTransfer'),
  showingGlobalLoadingMoreAttributeSelector: field('showingGlobalLoadingMoreAttribute'),
  isFirstClickHomeScreenByGuestModeSelector: field('isFirstClickHomeScreenByGuestMode'),
  provincesSelector: selectList('addressMaster'),
  phoneBrandsSelector: selectList('phoneBrands'),
  appConfigOnS3Selector: selectHeld('appConfigOnS3'),

  isMaintainedSelector: remoteFlag('isMaintained'),
  isEnableForceUpdateSelector: remoteFlag('isEnableForceUpdate'),
  isActiveECardSelector: remoteFlag('isActiveECard'),
  isVoIPBackupSolutionSelector: remoteFlag('isVoIPBackupSolution'),
  isDisplayedFChatSelector: remoteFlag('isDisplayedFChat'),
  isEnableSmartPaySelector: remoteFlag('isEnableSmartPay'),
  isEnableDecreeConsentSelector: remoteFlag('isEnableDecreeConsent'),
  isEnableVPBankSelector: remoteFlag('isEnableVPBank'),
  isDisplayedReferralProgramSelector: remoteFlag('isDisplayedReferralProgram'),
  isDisplayedRefundModuleSelector: remoteFlag('isDisplayedRefundModule'),
  isDisableQCForSalesSelector: remoteFlag('isDisableQCForSales'),

  commonAllSelector: remoteDocument<InBothLanguages<Data>>('commonAll'),
  suggestionKeywordSelector: remoteDocument<InBothLanguages<string[]>>('suggestionKeywordsJson'),
  hotKeywordSelector: remoteDocument<InBothLanguages<string[]>>('hotKeywordsJson'),
  faqListSelector: remoteDocument<InBothLanguages<FaqCategory[]>>('faqList'),
  hotlineConfigsSelector: remoteDocument<{
    /**
     * Optional, since the default text is "{}" and a value that can't be read gives {} too.
     */
    tel4VNHotLine?: string
    /** Of the partner for help on the road. */
    hotlineVovirRide?: string
    hotlineVovirRideBackup?: string
  }>('hotlineConfigs'),
  /** Pages with answers about single products. */
  faqUrlsSelector: remoteDocument<{ crackedScreen?: string }>('faqUrls'),
  bannerListSelector: remoteDocument<Data>('bannerList'),
  motorbikeSelector: remoteDocument<Data[]>('motorbikeJson'),
  occupationsSelector: remoteDocument<Occupation[]>('occupationsJson'),
  bankListSelector: remoteDocument<{ id: string; nameVi: string; nameEn: string }[]>('bankListJson'),
  renewalLotterySelector: remoteDocument<Data>('renewalLotteryConfigs'),
  claimTypeListSelector: remoteDocument<Data[]>('claimTypeListJson'),
  subCategorySelector:
    remoteDocument<{ subCategoryId: string; description?: InBothLanguages<string> }[]>('subCategoryJson'),
  destinationCountrySelector:
    remoteDocument<{ id: string; nameVi: string; nameEn: string }[]>('destinationsJson'),
  nationalitySelector:
    remoteDocument<{ id: string; nationality_vi: string; nationality_en: string }[]>(
      'nationalityOptionsJson',
    ),
  documentNameSelector:
    remoteDocument<{ id: string; lang: { vi: string; en: string }; localFileAvailable?: boolean }[]>(
      'documentNameJson',
    ),
  vehicleNotCoveredSelector: remoteDocument<VehicleSection[]>('vehicleNotCoveredOptionsJson'),
  pdCarVehicleNotCoveredSelector: remoteDocument<VehicleSection[]>('pdCarVehiclesNotCoveredInsurance'),
  riderBenefitMappingSelector: remoteDocument<SeatRider[]>('riderBenefitMappingJson'),
  excludeProductsForBrowseSelector: remoteDocument<{ productId: string }[]>('excludeProductsForBrowse'),
  listCitiesNotSupportVovirRideSelector: remoteDocument<{ cityVi: string; cityEn: string }[]>(
    'listCitiesNotSupportVovirRide',
  ),
  eCardRelationshipSelector: remoteDocument<FieldOption[]>('eCardRelationship'),
  eCardConfigurationSelector: remoteDocument<ECardConfiguration[]>('eCardConfiguration'),
  typesOfBusinessSelector: remoteDocument<{ id: string; name?: Label }[]>('typesOfBusiness'),
  productsConsentUrlsSelector: remoteDocument<{ productId: string; url?: string }[]>('productsConsentUrls'),
  decreeConsentUrlsSelector:
    remoteDocument<InBothLanguages<{ tnc?: string; acTnc?: string; tncDetail?: string }>>(
      'decreeConsentUrls',
    ),
  blacklistHospitalSelector:
    remoteDocument<Record<string, { title?: InBothLanguages<string>; links?: string[] }>>(
      'blacklistHospital',
    ),

  districtHaveNotWardsSelector: remoteText('districtHaveNotWards'),
  mgmContentShareSelector: remoteText('mgmContentShare'),
  // Unlike `remoteText`, this leaves undefined as it is, so a caller can tell that no
  // configuration is held from an empty text. With the defaults in place it is '0'. It stays a
  // text: compared as such, '10' comes before '9', so convert before asking which is newer.
  lastRemoteConfigVersionSelector: (state: RootState) =>
    offlineSettings.select(state).remoteConfig?.lastRemoteConfigVersion?._value,
}
