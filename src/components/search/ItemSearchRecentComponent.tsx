/*
 * Draws one recent search as two buttons side by side, one to use the word and one to remove it.
 * They are siblings, not nested, so a press on one doesn't set off the other. The row changes no
 * list itself: both actions are left to its owner.
 */
import { StyleSheet, View } from 'react-native'

import { clockIcon } from '@/assets/image/signs'
import { fit, Sizes } from '@/theme'

import { Picture } from '../Picture'
import { Press } from '../Press'
import { Text } from '../Text'
import { RemoveComponent } from './RemoveComponent'

interface ItemSearchRecentProps {
  keyWord: string
  onPress: () => void
  onRemove: () => void
}

/** A word that was searched for before. */
export const ItemSearchRecentComponent = ({ keyWord, onPress, onRemove }: ItemSearchRecentProps) => (
  <View style={styles.row}>
    <Press onPress={onPress} style={styles.word}>
      <Picture source={clockIcon} size={24} />
      <Text look="body" numberOfLines={1} style={styles.words}>
        {keyWord}
      </Text>
    </Press>
    <RemoveComponent name={keyWord} onPress={onRemove} />
  </View>
)

/**
 * `word` stretches to the full height of the row, so the area to press is larger than the text.
 * `words` takes the width left by the clock, which lets a long word be cut to its one line.
 */
const styles = StyleSheet.create({
  row: { height: fit(60), flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  word: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext },
  words: { flex: 1 },
})
