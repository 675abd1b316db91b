/*
 * Tells the claimant that the request was sent, shows the progress below, and offers the ways back
 * to the claims or home.
 */
import { claimSentIllustration } from '@/assets/image/claim'
import { NoticePage } from '@/components'
import { MenuTabEnum, resetNavigation, resetToHome, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { Progress } from '../detail/Progress'

/**
 * Resets the navigation instead of going back, and opens the claim tab at the `reviewing` stage.
 */
const backToClaims = () =>
  resetNavigation(ScreenEnum.Main, { screen: MenuTabEnum.Claim, params: { stage: 'reviewing' } })

/** A claim, or what it still needed, is with the insurer. */
export default function Success() {
  useLanguage()
  return (
    <NoticePage
      picture={claimSentIllustration}
      title={I18n.yourClaimRequestHasBeenSent}
      text={I18n.weWillNotifyYouAsSoonAsTheResultsAreAvailable}
      answers={[
        { title: I18n.backToClaimScreen, onPress: backToClaims },
        { title: `← ${I18n.backToHomeScreen}`, onPress: resetToHome },
      ]}
    >
      <Progress />
    </NoticePage>
  )
}
