/*
 * Shows how the account flows end: three pages report a change that went through, and one a change
 * that was refused. The first three are plain data handed to noticePage, each with a single
 * answer. UpdateRefused is a component of its own, because its words depend on the errorCode that
 * the route brings. After a new mPIN or phone number the answer ends the session, while updated
 * information leads back to its review.
 */
import { warningKycImg } from '@/assets/image/journey'
import { successRecoverPasswordImg } from '@/assets/image/sign-in'
import { BackEndErrorEnum as Reason } from '@/backend'
import { noticePage, NoticePage } from '@/components'
import { callHotline } from '@/core/links'
import { globalNavigate, MenuTabEnum, resetNavigation, ScreenEnum, useParams } from '@/core/navigation'
import { endSession } from '@/core/session'
import { I18n, useLanguage, type TextKey } from '@/i18n'

// What is new is tried out at once.
const signInAnew = () => endSession('clear')

export const MPinChanged = noticePage({
  picture: successRecoverPasswordImg,
  title: 'changeMPinSuccessfully',
  text: 'youCanNowSignInWithYourNewMPin',
  answers: [{ title: 'backToSignIn', does: signInAnew }],
})

export const PhoneNumberChanged = noticePage({
  picture: successRecoverPasswordImg,
  title: 'changePhoneNumberSuccessfully',
  text: 'youCanNowSignInWithYourNewPhoneNumber',
  answers: [{ title: 'reLogin', does: signInAnew }],
})

export const InformationUpdated = noticePage({
  picture: successRecoverPasswordImg,
  title: 'yourInformationUpdateSuccessfully',
  text: 'yourInformationUpdateSuccessfullyDesc',
  answers: [{ title: 'viewYourInformation', does: () => globalNavigate(ScreenEnum.ReviewYourInformation) }],
})

/**
 * Keyed by the backend's reason. The value type admits undefined, so whoever looks up a code must
 * cope with one that has no entry here.
 */
const refusals: Record<string, TextKey | undefined> = {
  [Reason.PHONE_REGISTER_EXISTED]: 'thisPhoneNumberIsLinkedWithAnotherNidCitizenCard',
  [Reason.NATIONAL_ID_EXISTED]: 'thisNidCitizenCardIsLinkedWithAnotherAccount',
}

/** A phone number or an identity card belongs to another account. */
export function UpdateRefused() {
  useLanguage()
  const { errorCode = '' } = useParams<'UpdateProfileFailueScreen'>()
  // With PHONE_REGISTER_EXISTED this is the title about the linked phone number. Any code outside
  // the table leaves it undefined, and then neither title nor text is passed on, only the picture
  // and the two answers.
  const title = refusals[errorCode]
  return (
    <NoticePage
      picture={warningKycImg}
      title={title && I18n[title]}
      text={title && I18n.ifYouStillWantToChangePleaseContactHotlineToGetSupport}
      answers={[
        {
          title: I18n.backToAccountManagement,
          onPress: () => resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Account }),
        },
        { title: I18n.contactHotlineOnePhoneOneNid, onPress: callHotline },
      ]}
    />
  )
}
