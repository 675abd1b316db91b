/*
 * Shows three pages about the wallet and opens its home when the user starts. The words are read
 * from I18n during rendering, so useLanguage has to be called in the component.
 */
import { walletJourney1, walletJourney2, walletJourney3 } from '@/assets/image/wallet-journey'
import { OfflineSettingService } from '@/backend'
import { IntroductionPage } from '@/components'
import { resetNavigation, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

function openWallet() {
  // Set before the navigation, so that the screen opened next already finds the new value.
  OfflineSettingService.setShowWelcomeWallet(true)
  resetNavigation(ScreenEnum.HomeWallet)
}

/** What the wallet is for, shown until somebody has read it through. */
export default function WelcomeToWallet() {
  useLanguage()
  return (
    <IntroductionPage
      pages={[
        { title: I18n.walletJourney1Title, text: I18n.walletJourney1Desc, picture: walletJourney1 },
        { title: I18n.walletJourney2Title, text: I18n.walletJourney2Desc, picture: walletJourney2 },
        { title: I18n.walletJourney3Title, text: I18n.walletJourney3Desc, picture: walletJourney3 },
      ]}
      start={I18n.exploreNowWishlist}
      onStart={openWallet}
    />
  )
}
