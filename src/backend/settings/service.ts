import { AuthenticationSelectors } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore } from '@/core/state'
import { files } from '@/platform/files'
import { I18n } from '@/i18n'
import { asyncStorage } from '@/platform/storage'

import { GeneralInformationSelectors } from '../generalInformation/state'
import { fieldsWith, firstValues, type FieldName, type Language, type OfflineSettingState } from './fields'
import { updateShowGlobalLoading } from './overlay'
import { OfflineSettingSelector } from './selectors'
import { readSetting, writeSettings } from './state'

/** Replaces a field. */
const set =
  <Name extends FieldName>(name: Name) =>
  (value: OfflineSettingState[Name]) =>
    writeSettings({ [name]: value })

/** Lays members over a record; a missing record counts as empty. */
const merge =
  <Name extends FieldName>(name: Name) =>
  (members: Partial<NonNullable<OfflineSettingState[Name]>>) =>
    writeSettings({ [name]: { ...(readSetting(name) as object | undefined), ...members } })

/** Changes one member of a record. */
const member =
  <Name extends FieldName, Member extends keyof NonNullable<OfflineSettingState[Name]>>(
    name: Name,
    key: Member,
  ) =>
  (value: NonNullable<OfflineSettingState[Name]>[Member]) =>
    writeSettings({ [name]: { ...(readSetting(name) as object | undefined), [key]: value } })

type NoticeName = 'showErrorMessage' | 'showErrorContactHotline' | 'showPopupChangeNIDMessage'
const closeNotice = (name: NoticeName) => () => merge(name)({ isShow: false, title: '' })

const MOST_KEYWORDS = 4
const setRecentKeywords = set('faqRecentSearch')
const keywordsWithout = (keyword: string) =>
  readSetting('faqRecentSearch').filter((known) => known !== keyword)

const inTestBuild = (override: string | undefined, built: string) =>
  (!settings.IS_PRODUCTION && override) || built

/** The app's settings and everything that shows above its screens. */
export const OfflineSettingService = {
  /** A user has signed in on this phone and not out again, and is known by the number that the mPIN belongs to. */
  getUserDidLogin() {
    const state = RootStore.getState()
    return !!GeneralInformationSelectors.phoneSeletor(state) && !!AuthenticationSelectors.tokenSelector(state)
  },
  setUserDidLogin: (flag: boolean) => void asyncStorage.setItem('@isDidLogin', JSON.stringify(flag)),

  getBaseUrl: () => inTestBuild(readSetting('debugBaseUrl'), settings.BASE_URL_DEV),
  getSecretKey: () => inTestBuild(readSetting('debugSecret'), settings.SECRET_GENERATE_OTP),
  updateDebugBaseUrl: set('debugBaseUrl'),
  updateDebugSecretKey: set('debugSecret'),

  setRemoteConfig: set('remoteConfig'),
  filterProductCanShow<Item extends { productId?: unknown }>(items: readonly Item[]): Item[] {
    const excluded = OfflineSettingSelector.excludeProductsForBrowseSelector(RootStore.getState())
    return items.filter(({ productId }) => !excluded.some((product) => product.productId === productId))
  },
  getECardConfigurationByProductId: (productId: unknown) =>
    OfflineSettingSelector.eCardConfigurationSelector(RootStore.getState()).find(
      (configuration) => configuration.productId === productId,
    ),

  // language, first-use marks, searches and notification settings
  /** The one switch of the language: of the texts, and for the next start. */
  changeLang(language: Language) {
    I18n.setLanguage(language.langCode)
    writeSettings({ currentLang: language })
  },
  createPinCode: set('pincode'),
  saveStateFirstOpenApp: set('isAppFirstLaunched'),
  saveStateFirstTimeOnAccountManagement: set('isFirstTimeOnAccountManagement'),
  updateIsUsePromotionFirstTime: set('isUsePromotionOnFirstTime'),
  updateIsAtHomeViewFirstTime: set('isAtHomeScreenFirstTime'),
  setIsFirstClickGuestMode: set('isFirstClickHomeScreenByGuestMode'),
  setIsInternalTester: set('isInternalTester'),
  setConversionData: set('conversionData'),
  /** Keeps a picture from a social network until the account that it is for exists. It is no loss when it can't be had. */
  async downloadImageFromSocialNetworkToCache(address: string | null | undefined) {
    const picture = address ? await files.download(address, { name: 'profile.png' }) : undefined
    if (picture) writeSettings({ base64SocialNetworkImage: picture })
  },
  clearBase64ImageFromCache: () => writeSettings({ base64SocialNetworkImage: undefined }),
  setShowWelcomeFromDravik: set('isWelcomeFromDravik'),
  pushKeywordForFAQRecentSearch: (keyword: string) =>
    setRecentKeywords([keyword, ...keywordsWithout(keyword)].slice(0, MOST_KEYWORDS)),
  removeKeyworkForFAQRecentSearch: (keyword: string) => setRecentKeywords(keywordsWithout(keyword)),
  setPolicyStatusNotification: member('notificationSetting', 'isPolicyStatusNotification'),
  setPromotionNewsNotification: member('notificationSetting', 'isPromotionNewsNotification'),
  setPersonalInformationNotification: member('notificationSetting', 'isPersonalInformationNotification'),
  updateAllInboxMessage: set('appInboxMessage'),
  clearAppInboxMessage: () => writeSettings({ appInboxMessage: firstValues.appInboxMessage }),

  // app-wide overlays and popups
  updateShowGlobalLoading,
  setShowingGlobalLoadingMoreAttribute: set('showingGlobalLoadingMoreAttribute'),
  showSomethingWrong: set('isShowSomethingWrong'),
  showWarningError: set('showErrorMessage'),
  closeWarningError: closeNotice('showErrorMessage'),
  showWarningHotlineError: set('showErrorContactHotline'),
  closeWarningHotlineError: closeNotice('showErrorContactHotline'),
  updateIsShowingUnderWriting: set('isShowingUnderConstruction'),
  setForceUpdate: set('isForceUpdate'),
  setPopupDecreeConsent: set('isPopupDecreeConsent'),

  // camera, photos and identity
  onChangePopupWarningAccessCamera: set('isShowWarningAccessCamera'),
  showPopupChangeNIDMessage: set('showPopupChangeNIDMessage'),
  closePopupChangeNIDMessage: closeNotice('showPopupChangeNIDMessage'),
  setWarningKyc: set('warningKyc'),
  setHPVTransactionIdState: set('hPVTransactionId'),

  // enrolment journey
  setLastSessionState: set('lastSessionState'),
  setRiderValidateFailure: set('riderValidateFailure'),
  onShowPopupAlreadyRegistered: set('isShowPopupAlreadyRegistered'),
  setPopupAdditionalBenefitWarning: set('popupAdditionalBenefitWarning'),

  // sheets and capture
  onShowGetThisPolicyEmployee: set('isShowGetThisPolicyEmployee'),
  onShowContactHotline: set('isShowContactHotline'),
  onShowPopupWellcomeTavFromEmployee: set('popupEmployeeCare'),
  setPopupCrackedScreen: set('popupCrackedScreenState'),

  // gifts, renewal, payment and wallet
  setPopupGiftScreen: set('popupGiftScreen'),
  setLastSessionPolicy: set('lastRenewalPolicy'),
  setIsShowingBankTransfer: set('isShowingBankTransfer'),
  setShowWelcomeWallet: set('isShowWelcomeWallet'),

  /** Puts away what an earlier visit to the app left open or half answered. */
  startVisit: () =>
    writeSettings(Object.fromEntries(fieldsWith('visit').map((name) => [name, firstValues[name]]))),
}
