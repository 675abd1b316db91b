/*
 * Draws the search box of the home screen, whose text rotates through popular keywords. The hint
 * on show is also what a press takes along to the search screen.
 */
import { StyleSheet } from 'react-native'

import { Press, Sign } from '@/components'
import { AUTO_SCROLL_TIME } from '@/core/constants'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { SearchSettingService, useHotKeywords } from '@/search'
import { Colors, Shadows, Sizes } from '@/theme'

import { useRotation } from '../useRotation'
import { TypedText } from './TypedText'

/** Leads to the search, and suggests in turn what others look for. */
export function HomeSearchButton() {
  useLanguage()
  // The empty first entry stands for the general invitation. Two keywords make three turns:
  // invitation, first, second. Without keywords the count is 1 and nothing turns.
  const hints = ['', ...useHotKeywords()]
  const index = useRotation(hints.length, AUTO_SCROLL_TIME)
  const keyWord = hints[index] ?? ''

  // Empties the shortlist before leaving. While the invitation is shown, keyWord is passed as an
  // empty string.
  function search() {
    SearchSettingService.clearAllAddedItemOnShortlist()
    globalNavigate(ScreenEnum.SearchScreen, { keyWord })
  }
  return (
    <Press
      name={keyWord ? `${I18n.search}: ${keyWord}` : I18n.searchForPolicies}
      onPress={search}
      style={styles.box}
    >
      <Sign name="search" size={20} />
      <TypedText text={keyWord || I18n.searchForPolicies} />
    </Press>
  )
}

const styles = StyleSheet.create({
  box: {
    height: Sizes.Wide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    borderRadius: Sizes.Medium,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
})
