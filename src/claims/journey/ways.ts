import {
  globalNavigate,
  MenuTabEnum,
  resetNavigationToScreen,
  ScreenEnum,
  type RouteEntry,
} from '@/core/navigation'
import type { ClaimMember } from '@/core/steps'

import { returnInClaim } from './service'
import { claimJourney, currentClaim } from './state'

/** The policy that is claimed on, with those whom it insures. */
interface Choice {
  policyId: number | string
  productId?: string
  members: readonly ClaimMember[]
}

const memberChoice = ({ members, ...policy }: Choice, memberIdSelected?: number | string): RouteEntry => ({
  name: ScreenEnum.SelectClaimMemberScreen,
  params: { ...policy, listInsuredPersonal: members, memberIdSelected },
})
const typeChoice = (choice: Choice, memberInsuredId: number | string): RouteEntry => ({
  name: ScreenEnum.ClaimQuestionStep1InitiateScreen,
  params: { ...choice, memberInsuredId },
})

/** Asks who the claim is for, where that isn't clear, and then what happened. */
export function chooseClaim(choice: Choice) {
  const [first, second] = choice.members
  if (!first) return false
  const { name, params } = second ? memberChoice(choice) : typeChoice(choice, first.id ?? -1)
  globalNavigate(name, params as never)
  return true
}

/** Back to what happened, with all that was chosen before beneath it. The claim stays open. */
function returnToType() {
  const { policyId, productId, memberId, members = [] } = currentClaim()
  const choice = { policyId, productId, members }
  resetNavigationToScreen([
    { name: ScreenEnum.Main, params: { screen: MenuTabEnum.Claim, params: { stage: 'all' } } },
    { name: ScreenEnum.GeneralNewClaimRequestScreen },
    ...(members.length > 1 ? [memberChoice(choice, memberId)] : []),
    typeChoice(choice, memberId),
  ])
}

/** Only accidents have a step before their questions. */
const isFirstStep = () =>
  claimJourney().applicationStage === 'REGISTRATION' ||
  (claimJourney().applicationStage === 'QUESTIONNAIRES' && currentClaim().type !== 'accidentClaim')

export const goBackInClaim = () => (isFirstStep() ? returnToType() : void returnInClaim())
