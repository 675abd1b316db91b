import { OfflineSettingService } from '@/backend'
import { I18n, type TextKey } from '@/i18n'

const ask = (title: TextKey, action: TextKey) => () =>
  OfflineSettingService.showPopupChangeNIDMessage({
    isShow: true,
    title: I18n[title],
    actionButtonText: I18n[action],
  })

/** What was read from the identity card can't be typed over: a press on it asks whether the card is another one. */
export const askToChange = {
  nationalId: ask('itSeemsLikeYouWantToChangeYourNIDCitizenCardInformation', 'stillChangeNIDCitizenCard'),
  dateOfIssue: ask('itSeemsLikeYouWantToChangeYourDateOfIssueCardInformation', 'stillChangeDateOfIssueCard'),
  dateOfBirth: ask('itSeemsLikeYouWantToChangeYourDateOfBirthCardInformation', 'stillChangeDateOfBirthCard'),
  gender: ask('itSeemsLikeYouWantToChangeYourGenderCardInformation', 'stillChangeGenderCard'),
  fullName: ask('itSeemsLikeYouWantToChangeYourFullNameCardInformation', 'stillChangeFullNameCard'),
}
