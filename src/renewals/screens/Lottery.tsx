/*
 * Shows the campaign with its lists of policies and a button to the rules, on a page that closes
 * by going back.
 */
import { renewalLotteryLogo } from '@/assets/image/renewal-lottery'
import { Button } from '@/components'
import { globalGoBack, globalNavigate, ScreenEnum } from '@/core/navigation'
import { useLanguage } from '@/i18n'

import { useLotteryWords } from '../lottery/document'
import { LotteryLists } from '../lottery/LotteryLists'
import { LotteryPage } from '../lottery/LotteryPage'

/** The campaign, as it opens by itself. */
export default function RenewalLotteryPoliciesScreen() {
  useLanguage()
  // Gives an empty string for a text that isn't published, so the button would then stand without
  // a title.
  const words = useLotteryWords()
  return (
    <LotteryPage picture={renewalLotteryLogo} height={280} onClose={globalGoBack}>
      <LotteryLists />
      <Button
        look="second"
        title={words('renewalLottery.programInfo')}
        onPress={() => globalNavigate(ScreenEnum.RenewalLotteryProgramScreen)}
      />
    </LotteryPage>
  )
}
