import { tavaro24Slogan } from '@/assets/image/renewal-lottery'
import { useEffectOnce } from '@/core/hooks'
import { resetToHome } from '@/core/navigation'
import { useLanguage } from '@/i18n'

import { setDisplayRenewalLottery } from '../campaign'
import { LotteryLists } from '../lottery/LotteryLists'
import { LotteryPage } from '../lottery/LotteryPage'

/** The campaign after a renewal that has earned a code. */
export default function RenewalLotteryCodePoliciesScreen() {
  useLanguage()
  // The home screen needn't tell of it once more.
  useEffectOnce(() => setDisplayRenewalLottery(true))
  return (
    <LotteryPage picture={tavaro24Slogan} height={112} onClose={resetToHome}>
      <LotteryLists isNoteKept />
    </LotteryPage>
  )
}
