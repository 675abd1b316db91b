import { useNavigation, useRoute } from '@react-navigation/native'

import { underConstructionIcon } from '@/assets/image/notices'
import { Header } from '@/components/Header'
import { NoticePage } from '@/components/NoticePage'
import { MenuTabEnum, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage, type TextKey } from '@/i18n'

/** Screens whose name is among the texts. */
const titles: Record<string, TextKey> = {
  [ScreenEnum.LogIn]: 'signIn',
  [ScreenEnum.LogInOTP]: 'enterOTP',
  [ScreenEnum.InputPhone]: 'phoneNumber',
  [ScreenEnum.CreatePassword]: 'createPassword',
  [ScreenEnum.BasicInfo]: 'basicInformation',
  [ScreenEnum.Home]: 'homeMenu',
  [ScreenEnum.SearchScreen]: 'search',
  [ScreenEnum.ComparatorProducts]: 'compare',
  [ScreenEnum.Wishlist]: 'wishlist',
  [ScreenEnum.TermsAndConditionsPlanDetail]: 'termsAndCondition',
  [ScreenEnum.TermsAndConditionsJourney]: 'termsAndCondition',
  [ScreenEnum.IdentityVerification]: 'identityVerification',
  [ScreenEnum.PolicyHolder]: 'policyHolder',
  [ScreenEnum.Underwriting]: 'healthDeclaration',
  [ScreenEnum.BeneficiaryInformationScreen]: 'beneficiaryInformation',
  [ScreenEnum.PropertyInformationScreen]: 'propertyInformation',
  [ScreenEnum.PaymentMethod]: 'paymentMethod',
  [ScreenEnum.PaymentInstruction]: 'paymentInstruction',
  [ScreenEnum.VPBankTransferInfo]: 'bankTransfer',
  [ScreenEnum.AllPolicy]: 'policyMenu',
  [ScreenEnum.PolicyDetail]: 'policyDetail',
  [ScreenEnum.HomeWallet]: 'myWallet',
  [ScreenEnum.ClaimScreen]: 'claimMenu',
  [ScreenEnum.RefundScreen]: 'refund',
  [ScreenEnum.ReferralProgramScreen]: 'referralProgramMenu',
  [ScreenEnum.AccountSetting]: 'menu',
  [ScreenEnum.AccountUpdateInformation]: 'personalInformation',
  [ScreenEnum.AccountUpdateSignInMethod]: 'signInMethod',
  [ScreenEnum.AccountUpdateChangePhoneNumber]: 'changePhoneNumber',
  [ScreenEnum.AccountCheckCurrentMPin]: 'changeMPin',
  [ScreenEnum.DeviceManagementScreen]: 'deviceManagement',
  [ScreenEnum.LanguageSetting]: 'languageSetting',
  [ScreenEnum.NotificationSetting]: 'notificationSetting',
  [ScreenEnum.Notification]: 'notificationMenu',
  [ScreenEnum.FAQ]: 'faq',
  [ScreenEnum.HelpCenterSetting]: 'helpCenter',
  [MenuTabEnum.Home]: 'homeMenu',
  [MenuTabEnum.Policy]: 'policyMenu',
  [MenuTabEnum.Claim]: 'claimMenu',
  [MenuTabEnum.Notifications]: 'notificationMenu',
  [MenuTabEnum.Account]: 'menu',
}

/** Stands in for a screen that the app doesn't have yet. */
export function PlainPage() {
  useLanguage()
  const { name } = useRoute()
  const canGoBack = useNavigation().canGoBack()
  return (
    <NoticePage
      header={canGoBack && <Header />}
      picture={underConstructionIcon}
      title={I18n.getString(titles[name] ?? 'underConstruction')}
      text={I18n.weAreWorkingHard}
    />
  )
}
