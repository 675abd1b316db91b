import { answerOf, ask, http, MGMFlowEnum, pathTo, type Answer } from '@/backend'
import { askUser } from '@/core/questions'

/** What a friend's code brings. */
export interface Reward {
  promoCode?: string
  translations?: { locale: string; shortDescription?: string }[] | null
}

interface Friend {
  name?: string
  rewardData?: Reward
}

interface Campaign extends Friend {
  promoCode?: string
  labels?: { key: string; value?: string }[]
}

/** Makes a look-up of a friend's code. Callers that ask for it have the user told of the reward, where there is one. */
const lookUp =
  <Data extends Friend>(path: string) =>
  async (code: string, isRewardShown = false) => {
    const answer = await ask(async () => answerOf(await http.user.get<Answer<Data>>(pathTo(path, code))))
    const { name, rewardData } = answer.data ?? {}
    if (isRewardShown && name && rewardData)
      void askUser('PopupDiscountReferralProgram', { name, rewardData })
    return answer
  }

/** Whose code it is. */
export const getReferralCode = lookUp<Friend>(MGMFlowEnum.ReferralCode)

/** The campaign that the code belongs to. */
export const getCampaignByReferralCode = lookUp<Campaign>(MGMFlowEnum.CampaignOfReferralProgram)
