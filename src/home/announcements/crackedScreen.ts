import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { toDay, today } from '@/core/day'
import { ProductIdEnum } from '@/core/products'
import type { RootState } from '@/core/state'
import { AgentTypeEnum, PolicySelectors } from '@/policies'

const LAST_MINUTE = 23 * 60 + 54

/** An agent's proposal lapses at the end of the day on which it was handed over. */
function isOpenToday(publishDate: string | null | undefined) {
  const now = new Date()
  return toDay(publishDate) === today() && now.getHours() * 60 + now.getMinutes() < LAST_MINUTE
}

const offered = (state: RootState) =>
  OfflineSettingSelector.popupCrackedScreenSelector(state)?.proposalNumber?.split(',').filter(Boolean) ?? []

/** A phone-screen cover that an agent has prepared and the user has not been asked to pay yet. */
const findProposal = (state: RootState) =>
  PolicySelectors.policyDataSelector(state)?.all?.find(
    ({ source, carrierProductId, proposalNumber, agentPublishDate }) =>
      source === AgentTypeEnum.AGENT_APP &&
      carrierProductId === ProductIdEnum.CRACKED_SCREEN &&
      proposalNumber &&
      !offered(state).includes(proposalNumber) &&
      isOpenToday(agentPublishDate),
  )

export const crackedScreen = {
  isDue: (state: RootState) => !!findProposal(state),
  tell(state: RootState) {
    const policy = findProposal(state)
    OfflineSettingService.setPopupCrackedScreen({
      isShowPopup: true,
      proposalNumber: [...offered(state), policy?.proposalNumber].join(','),
      extraData: policy,
    })
  },
}
