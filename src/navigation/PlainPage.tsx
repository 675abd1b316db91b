/*
 * Draws a notice that the screen is still being worked on, under a title guessed from the route's
 * name. The name is tried against `topics` from top to bottom, and the text key of the first match
 * is the title.
 */
import { useNavigation, useRoute } from '@react-navigation/native'

import { underConstructionIcon } from '@/assets/image/notices'
import { Header } from '@/components/Header'
import { NoticePage } from '@/components/NoticePage'
import { I18n, useLanguage, type TextKey } from '@/i18n'

/** What a screen is about, as its name tells; the first that fits counts. */
const topics: readonly (readonly [RegExp, TextKey])[] = [
  [/FAQ/, 'faq'],
  [/HelpCenter|ContactUs|HotLine|Tel4Vn/, 'helpCenter'],
  [/Notification/i, 'notificationMenu'],
  [/Claim|Accident|Additional|DontHaveProduct|InformationConsent/i, 'claimMenu'],
  [/Refund/, 'refund'],
  [/Renew/, 'renewalPolicy'],
  [/Wallet/, 'myWallet'],
  [/Referral/, 'referralProgramMenu'],
  [/Pay|Cash|Card|Agent|VP/, 'payment'],
  [/Beneficiary/, 'beneficiaryInformation'],
  [/Property|Premises|MotorBike|Phone|Photo/, 'propertyInformation'],
  [/Underwriting|Hospital/, 'healthDeclaration'],
  [/Identity|Nid|NID|Selfie/, 'identityVerification'],
  [/PolicyHolder/, 'policyHolder'],
  [/Polic[yi]/i, 'policyMenu'],
  [/Premium|SumAssured/, 'premium'],
  [/Location/, 'coveredLocation'],
  [/EffectiveDate/, 'effectiveDate'],
  [/ESign/, 'eSignConfirmation'],
  [/Member|Age|Relatives/, 'insuredPerson'],
  [/Review|Verify/, 'reviewInformation'],
  [/Terms/, 'termsAndCondition'],
  [/Comparator/, 'compare'],
  [/Search/, 'search'],
  [/Wishlist/, 'wishlist'],
  [/menu/, 'menu'],
]

/** Stands in for a screen that the app doesn't have yet. */
export function PlainPage() {
  // I18n is read while drawing, so this subscription is what brings the new words after a switch.
  useLanguage()
  const { name } = useRoute()
  // The first screen of a stack has nothing to go back to and gets no header.
  const canGoBack = useNavigation().canGoBack()
  // Order matters: a name with `Agent` also fits /Age/ and is about payment only because that row
  // comes earlier. PolicyHolder likewise has to precede the general policy row. A name that fits
  // nothing gets `underConstruction`.
  const title = topics.find(([names]) => names.test(name))?.[1] ?? 'underConstruction'
  return (
    <NoticePage
      header={canGoBack && <Header />}
      picture={underConstructionIcon}
      title={I18n[title]}
      text={I18n.weAreWorkingHard}
    />
  )
}
