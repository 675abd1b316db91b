/*
 * Shows the figures that changed with the sum assured and asks for consent. Agreeing opens the
 * stage that was held back; declining discards the proposal and goes to the product list.
 */
import { I18n, useLanguage } from '@/i18n'

import { ChangedProduct } from '../changes/ChangedProduct'
import { figuresOfSum } from '../changes/comparisons'
import { openHeldStage, RegisterFlowService } from '../journey/service'
import { application, useJourney } from '../journey/state'
import { openProductList } from '../journey/wayBack'

/**
 * The list opens at once, without waiting for the proposal to be discarded, so a slow answer does
 * not keep the customer here.
 */
function leave() {
  void RegisterFlowService.discardProposal()
  openProductList()
}

/** The new figures are agreed to before the next stage. */
export default function ChangeSumAssuredScreen() {
  useLanguage()
  const figures = figuresOfSum(useJourney(), application.get('annualPremium'))
  return (
    <ChangedProduct
      boxes={[{ title: I18n.newInformation, figures }]}
      answers={[
        { title: I18n.okIAgree, onPress: openHeldStage },
        { title: I18n.backToProductList, onPress: leave, look: 'plain' },
      ]}
    />
  )
}
