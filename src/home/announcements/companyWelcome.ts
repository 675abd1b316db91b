import { OfflineSettingService } from '@/backend'
import type { RootState } from '@/core/state'
import { PolicySelectors } from '@/policies'
import { storage } from '@/platform/storage'

/** Holds the numbers of the proposals whose holders were welcomed. */
const KEY = 'ListWelcomeSelfEmployedProtection'

const welcomed = () => storage.get(KEY)?.split(',') ?? []

/** A policy that the user has through a company and has not been told of. */
const findPolicy = (state: RootState) =>
  PolicySelectors.policyDataSelector(state)?.all?.find(
    ({ welcomeSelfEmployedProtection, proposalNumber }) =>
      welcomeSelfEmployedProtection && proposalNumber && !welcomed().includes(proposalNumber),
  )

export const companyWelcome = {
  isDue: (state: RootState) => !!findPolicy(state),
  tell(state: RootState) {
    const policy = findPolicy(state)
    storage.set(KEY, [...welcomed(), policy?.proposalNumber].join(','))
    OfflineSettingService.onShowPopupWellcomeTavFromEmployee({
      isShowPopup: true,
      companyName: policy?.policyHolder?.companyName ?? '',
    })
  },
}
