/*
 * Asks for a photo, uploads it and, once that has succeeded, fetches the user data anew.
 */
import { GeneralInformationService, showFailure } from '@/backend'
import { askPhoto } from '@/components'
import { I18n } from '@/i18n'

export async function changeAvatar() {
  const photo = await askPhoto('account')
  if (!photo) return
  // A rejected upload ends in the same message as an answer without success.
  const answer = await GeneralInformationService.updateAvatar(photo).catch(() => undefined)
  if (answer?.data?.success) await GeneralInformationService.getUserData()
  else showFailure(answer ?? {}, I18n.uploadFailed)
}
