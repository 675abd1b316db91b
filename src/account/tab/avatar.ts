import { GeneralInformationService, OfflineSettingService, showSystemError } from '@/backend'
import { I18n } from '@/i18n'

export async function uploadAvatar(photo: string) {
  const answer = await GeneralInformationService.updateAvatar(photo).catch(() => undefined)
  if (answer?.data?.success) await GeneralInformationService.getUserData()
  else showSystemError(I18n.uploadFailed)
}

export function changeAvatar() {
  OfflineSettingService.updateFeildType('account')
  OfflineSettingService.setShowMenuCamera(true)
}
