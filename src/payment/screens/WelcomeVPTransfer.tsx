/*
 * Explains a transfer in two pages before the payment starts. The chosen method comes in with the
 * navigation parameters and goes on to startMethod untouched.
 */
import { paymentJourney1, paymentJourney2 } from '@/assets/image/bank-transfer'
import { IntroductionPage } from '@/components'
import { useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { noteTransferKnown } from '../introduction'
import { startMethod } from '../methods'

/** How a transfer goes, shown until somebody has seen it through. */
export default function WelcomeVPTransfer() {
  useLanguage()
  const { method } = useParams<'WelcomeVPTransfer'>()

  function start() {
    // Noted first, and startMethod isn't awaited, so the note is made however the start of the
    // payment turns out.
    noteTransferKnown()
    void startMethod(method)
  }
  return (
    <IntroductionPage
      pages={[
        { picture: paymentJourney1, title: I18n.welcomeTransfer1Title, text: I18n.welcomeTransfer1Desc },
        { picture: paymentJourney2, title: I18n.welcomeTransfer2Title, text: I18n.welcomeTransfer2Desc },
      ]}
      start={I18n.start}
      onStart={start}
    />
  )
}
