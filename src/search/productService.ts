import { answerOf, http, MasterEndPointEnum, OfflineSettingService, type Answer } from '@/backend'
import { getSession, currentUserId } from '@/core/session'
import { createTurns } from '@/core/turns'
import { plansIn, type BackendData } from '@/plan'

import { quoteLoaders, unreadable } from './quotes/load'
import { SearchSettingService } from './service'

type FoundPlans = BackendData['/master/products/search']
interface History {
  keywords?: string[]
}

const takeSearchTurn = createTurns()
const takeHistoryTurn = createTurns()
const isGuest = () => getSession() !== 'signedIn'

/** Reads the user's keywords; the backend keeps the latest last. */
async function searchHistory() {
  const isNewest = takeHistoryTurn()
  const asker = currentUserId()
  const answer = answerOf(await http.user.get<Answer<History>>(MasterEndPointEnum.SearchHistory))
  const keywords = answer.data ? answer.data.keywords : []
  // An answer that comes after a sign-out has no user any more.
  if (keywords && currentUserId() === asker && isNewest()) {
    SearchSettingService.setUserRecentSearch([...keywords].reverse())
  }
  return answer
}

/** Finds plans, and prices those of a product list for the user. */
export const SearchProductService = {
  ...quoteLoaders,
  searchHistory,

  /** Rejects when there is no answer to show; what was found before stays. */
  async searchProduct(keyword: string) {
    const isNewest = takeSearchTurn()
    const options = { params: { query: keyword } }
    const answer = answerOf(
      await http.user.get<Answer<FoundPlans>>(MasterEndPointEnum.SearchProduct, options),
    )
    const found = plansIn(answer.data)
    if (!found) throw answer.error ?? unreadable
    if (isNewest()) {
      const plans = OfflineSettingService.filterProductCanShow(found)
      const premiumOf = (plan: FoundPlans[number]) => plan.premium ?? 0
      SearchSettingService.saveSearchResult(plans.sort((one, other) => premiumOf(other) - premiumOf(one)))
      SearchSettingService.setSearchKeyword(keyword)
    }
    // The backend itself notes what a user searches for.
    if (isGuest()) SearchSettingService.pushKeyWorkRecentSearch(keyword)
    else void searchHistory().catch(() => {})
    return answer
  },

  async deleteSearch(keyword: string) {
    if (isGuest()) return SearchSettingService.removeKeyWorkRecentSearch(keyword)
    const options = { params: { keyword } }
    const result = await http.user.delete<Answer>(MasterEndPointEnum.SearchProduct, options)
    const answer = answerOf(result, { isBare: true })
    if (answer.data) void searchHistory().catch(() => {})
    return answer
  },
}
