/*
 * Shows a notice whose one button opens the app's store page and then closes the app; it offers no
 * way to go on without updating.
 */
import { forceUpdateLogo } from '@/assets/image/notices'
import { NoticePage } from '@/components'
import { settings } from '@/core/settings'
import { I18n, useLanguage } from '@/i18n'
import { closeApp } from '@/platform/backButton'
import { links } from '@/platform/links'
import { checkStoreVersion } from '@/platform/storeVersion'

async function openStore() {
  const offer = await checkStoreVersion(settings.STORE_VERSION_URL)
  // Without a store address nothing opens and the app stays on the notice.
  if (!offer?.storeUrl) return
  await links.open(offer.storeUrl)
  closeApp()
}

export default function ForceUpdateScreen() {
  useLanguage()
  return (
    <NoticePage
      picture={forceUpdateLogo}
      title={I18n.appUpdateAvailable}
      text={I18n.appUpdateAvailableDesc}
      answers={[{ title: I18n.updateNow, onPress: openStore }]}
    />
  )
}
