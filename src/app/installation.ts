/*
 * Waits for the install data and, on a first launch, stores them and opens the linked place after
 * the preload time.
 */
import { GeneralInformationService } from '@/backend/generalInformation'
import { OfflineSettingService } from '@/backend/settings'
import { openDeepLink } from '@/core/links'
import { settings } from '@/core/settings'
import { attribution, type InstallData } from '@/platform/attribution'

/**
 * Going through `String` accepts the flag both as a boolean and as text.
 */
const isFirstLaunch = ({ data }: InstallData) => String(data.is_first_launch) === 'true'

async function openInvitedPlace(link: unknown) {
  // The bare scheme names no place, so it is dropped like a missing link.
  if (typeof link !== 'string' || !link || link === `${settings.DEEPLINK_SCHEME}://`) return
  if (await attribution.resolveLink(link)) await openDeepLink(link)
}

/** Keeps what brought a newcomer here, such as a friend's code, and leads on to where the link pointed. */
export const followInstallation = () =>
  attribution.onInstallData((install) => {
    if (!isFirstLaunch(install)) return
    GeneralInformationService.updateAppsflyerConversionData(JSON.stringify(install))
    OfflineSettingService.setConversionData({ ...install })
    setTimeout(() => {
      // The flag falls only after the delay, just before the link is followed.
      OfflineSettingService.saveStateFirstOpenApp(false)
      void openInvitedPlace(install.data.af_dp)
    }, Number(settings.PRELOAD_TIME))
  })
