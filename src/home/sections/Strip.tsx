import { FlatList, StyleSheet, type FlatListProps } from 'react-native'

import { fit, Sizes } from '@/theme'

/** Cards side by side, as far as the edges of the screen. */
export const Strip = <Item,>(props: Pick<FlatListProps<Item>, 'data' | 'keyExtractor' | 'renderItem'>) => (
  <FlatList
    {...props}
    initialNumToRender={3}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.cards}
  />
)

/** What scrolls cuts off the shadows of its cards, unless it reaches as far as they do. */
const SHADOW = fit(30)

const styles = StyleSheet.create({
  strip: { marginHorizontal: -Sizes.Medium, marginBottom: -SHADOW },
  cards: { gap: Sizes.Regular, paddingHorizontal: Sizes.Medium, paddingBottom: SHADOW },
})
