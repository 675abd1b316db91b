/*
 * Lays the categories out in rows of tiles and reports the id of the one pressed. Each tile draws
 * at most the lines to its left and above it, which leaves the outer edges open whatever the
 * number of items.
 */
import { StyleSheet, View } from 'react-native'

import { Picture, Press, Text } from '@/components'
import { getCategoryImage } from '@/components/pictures/categories'
import { Colors, fit, IS_WINDOW_LOW, Sizes } from '@/theme'

import type { HomeItem } from '../layout'

/**
 * Sets the width of a tile, 100 / 4 = 25 %, as well as where the lines go, so the two can't
 * disagree.
 */
const COLUMNS = 4

interface HomeCategoriesProps {
  categories: readonly HomeItem[]
  /** Receives the id of a category. */
  selectAction: (id: string) => void
}

/** What there is to insure, in a grid whose outer edges are open. */
export function HomeCategories({ categories, selectAction }: HomeCategoriesProps) {
  return (
    <View style={styles.grid}>
      {categories.map(({ text, actionData }, index) => {
        // An item without an id still gets a tile; picture and action then receive an empty
        // string.
        const id = actionData?.data?.id ?? ''
        // Tile 4 begins the second row: 4 % 4 is 0, so it has a line above and none before. Tile 5
        // has both, and tile 0 has neither.
        return (
          <Press
            key={index}
            onPress={() => selectAction(id)}
            style={[
              styles.tile,
              index % COLUMNS > 0 && styles.lineBefore,
              index >= COLUMNS && styles.lineAbove,
            ]}
          >
            <Picture source={getCategoryImage(id)} size={45} />
            <Text look="note" onion medium center style={styles.name}>
              {text}
            </Text>
          </Press>
        )
      })}
    </View>
  )
}

// In a low window the last name stays clear of the chat button.
const air = IS_WINDOW_LOW ? fit(9) : fit(17)

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: fit(12),
    paddingHorizontal: Sizes.SemiLarge,
  },
  tile: {
    width: `${100 / COLUMNS}%`,
    minHeight: fit(88) + air,
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingTop: air,
    paddingHorizontal: Sizes.Thin,
    paddingBottom: Sizes.Regular,
    borderColor: Colors.Silver,
  },
  name: { alignSelf: 'stretch' },
  lineBefore: { borderLeftWidth: 0.5 },
  lineAbove: { borderTopWidth: 0.5 },
})
