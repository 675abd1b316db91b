import { StyleSheet } from 'react-native'

import { List, type ListProps } from '@/components'
import { fit, Sizes } from '@/theme'

interface StripProps<Item> extends Pick<
  ListProps<Item>,
  'data' | 'keyExtractor' | 'renderItem' | 'tabIndex'
> {
  /** Of each card, so that none has to be measured. */
  width: number
}

/** Cards side by side, as far as the edges of the screen. */
export const Strip = <Item,>({ width, ...props }: StripProps<Item>) => (
  <List
    {...props}
    getItemLayout={(_, index) => ({
      index,
      length: width,
      offset: Sizes.Medium + index * (width + Sizes.Regular),
    })}
    initialNumToRender={3}
    horizontal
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
