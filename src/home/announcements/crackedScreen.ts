import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { ProductIdEnum } from '@/core/products'
import type { RootState } from '@/core/state'
import { AgentTypeEnum, PolicySelectors } from '@/policies'

const LAST_MINUTE = 23 * 60 + 54

/** An agent's proposal lapses at the end of the day on which it was handed over. */
function isOpenToday(publishDate: string | null | undefined) {
  const now = new Date()
  const minute = now.getHours() * 60 + now.getMinutes()
  // The backend writes the day in UTC; the time limit is that of the user's clock.
  return publishDate?.split('T')[0] === now.toISOString().split('T')[0] && minute < LAST_MINUTE
}

const offered = (state: RootState) =>
  OfflineSettingSelector.popupCrackedScreenSelector(state)?.proposalNumber?.split(',').filter(Boolean) ?? []

/** A phone-screen cover that an agent has prepared and the user has not been asked to pay yet. */
function findProposal(state: RootState) {
  const [first] = (PolicySelectors.policyDataSelector(state)?.all ?? []).filter(
    ({ source, carrierProductId, proposalNumber }) =>
      source === AgentTypeEnum.AGENT_APP &&
      carrierProductId === ProductIdEnum.CRACKED_SCREEN &&
      proposalNumber &&
      !offered(state).includes(proposalNumber),
  )
  return isOpenToday(first?.agentPublishDate) ? first : undefined
}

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
