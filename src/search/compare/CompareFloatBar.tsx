import { StyleSheet } from 'react-native'

import { circleUpIconImg } from '@/assets/image/icon'
import { Button, FloatingBar, Picture, Press, Text } from '@/components'
import { I18n, useLanguage } from '@/i18n'

interface CompareFloatBarProps {
  /** How many plans the user has put side by side. */
  count: number
  /** On the page that compares already, which needs a third plan for another comparison. */
  isOnProductComparatorPage: boolean
  onRunComparators: () => void
  /** Offered from the third plan on, of which two are to be chosen. */
  onShowShortlistComparatorPress: () => void
}

/** The foot of every screen from which plans can be compared, as long as there are any. */
export function CompareFloatBar({
  count,
  isOnProductComparatorPage,
  onRunComparators,
  onShowShortlistComparatorPress,
}: CompareFloatBarProps) {
  useLanguage()
  if (count <= (isOnProductComparatorPage ? 2 : 0)) return null
  return (
    <FloatingBar>
      <Text look={isOnProductComparatorPage ? 'name' : 'body'} small style={styles.words}>
        {!isOnProductComparatorPage && <Text bold>{count}</Text>}
        {isOnProductComparatorPage ? I18n.compareOtherPolicies : I18n.policiesAddedToCompareList}
      </Text>
      {count > 2 ? (
        <Press name={I18n.shortlistedPolicies} onPress={onShowShortlistComparatorPress}>
          <Picture source={circleUpIconImg} size={32} />
        </Press>
      ) : (
        <Button look="small" title={I18n.compareNow} disabled={count < 2} onPress={onRunComparators} />
      )}
    </FloatingBar>
  )
}

const styles = StyleSheet.create({ words: { flex: 1 } })
