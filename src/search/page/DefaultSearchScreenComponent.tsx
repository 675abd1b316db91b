/*
 * Offers keywords while nothing is typed: recent searches first, then hot ones. A signed-in user
 * sees the list read from the backend, a guest the one kept in the app's state. Pressing a keyword
 * hands it to onPressSearch. Removal goes through SearchProductService, which changes the state
 * read here, so the row leaves without local bookkeeping.
 */
import { StyleSheet, View } from 'react-native'

import { Chip, Flow, ItemSearchRecentComponent, Rows, SectionTitle } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { useSession } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { PILL_RADIUS } from '@/theme'

import { SearchProductService } from '../productService'
import { RecentSearchSelector, UserRecentSearchSelector } from '../state'
import { useHotKeywords } from '../useHotKeywords'

/** What to search for: the words of the last times, and those of others. */
export function DefaultSearchScreenComponent({
  onPressSearch,
}: {
  onPressSearch: (keyword: string) => void
}) {
  useLanguage()
  const isUser = useSession() === 'signedIn'
  // The two lists are separate: a guest's grows with each successful search, whereas a user's is
  // replaced as a whole by each history answer that is accepted.
  const recent = useRootSelector(
    isUser ? UserRecentSearchSelector.userRecentSearchSelector : RecentSearchSelector.recentSearchSelector,
  )
  const hot = useHotKeywords()
  // A failed read is swallowed, and the list goes on showing what the state already holds.
  useEffectOnce(() => {
    if (isUser) SearchProductService.searchHistory().catch(() => {})
  })

  // A section without keywords drops its title too. The keyword serves as the key, so a list must
  // not hold one twice.
  return (
    <View>
      {recent.length > 0 && (
        <>
          <SectionTitle isFirst title={I18n.recentSearch} />
          <Rows>
            {recent.map((keyword) => (
              <ItemSearchRecentComponent
                key={keyword}
                keyWord={keyword}
                onPress={() => onPressSearch(keyword)}
                onRemove={() => void SearchProductService.deleteSearch(keyword).catch(() => {})}
              />
            ))}
          </Rows>
        </>
      )}
      {hot.length > 0 && (
        <>
          <SectionTitle isFirst title={I18n.hotKeyWorks} />
          <Flow>
            {hot.map((keyword) => (
              <Chip key={keyword} title={keyword} onPress={() => onPressSearch(keyword)} style={styles.hot} />
            ))}
          </Flow>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ hot: { borderRadius: PILL_RADIUS } })
