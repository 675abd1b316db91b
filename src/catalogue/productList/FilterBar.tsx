/*
 * Draws the strip of chips above a product list: one opens the filter drawer, one toggles the
 * promotion keyword and one stands for each sort key, with a reset link at the end. The promotion
 * keyword is read from the shared search state and written back through the search service, while
 * the sorting, the count and the reset belong to the parent. A press runs the chip's action first
 * and then scrolls the strip.
 */
import { useRef, type ComponentProps, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, View, type LayoutRectangle } from 'react-native'

import { Chip, Disc, Press, Text, type SignName } from '@/components'
import { openFilter } from '@/core/filterDrawer'
import { SubCategoryNameEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import {
  getTagKeyWord,
  SearchFilterSelector,
  SearchSettingService,
  SortStatus,
  statusOf,
  TagEnum,
  type Sorting,
  type SortKey,
} from '@/search'
import { Colors, fit, SCREEN_WIDTH, Sizes, Tone } from '@/theme'

const sortSigns: Record<SortStatus, SignName> = { Clear: 'sort', Highest: 'down', Lowest: 'up' }

/**
 * The order here is the order of the chips. Each key also names its text in I18n, so a new key
 * needs one of the same name.
 */
const sortKeys: readonly SortKey[] = ['premium', 'sumInsured']

/**
 * The action is kept apart from the chip's own props because a press also has to scroll.
 */
interface Entry extends ComponentProps<typeof Chip> {
  act: () => void
}

interface FilterSelectionsBarProps {
  subCategoryId: string
  /** How many kinds of criteria are in force. */
  count: number
  sorting: Sorting
  onSort: (key: SortKey) => void
  onReset: () => void
}

/** Narrows the list down and puts it in order. */
export function FilterSelectionsBar({
  subCategoryId,
  count,
  sorting,
  onSort,
  onReset,
}: FilterSelectionsBarProps) {
  useLanguage()
  const { filterKeywords } = useRootSelector(SearchFilterSelector.criteriaSelector)
  // Layouts by position in the strip, in a ref since measuring must not cause a render.
  const places = useRef<LayoutRectangle[]>([])
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  // An empty stored list is replaced by the one from getTagKeyWord; mapping over the empty one
  // would leave a toggle nothing to mark.
  const keywords = filterKeywords.length ? filterKeywords : getTagKeyWord()
  const isPromotion = keywords.some(({ title, isSelected }) => title === TagEnum.Promotion && isSelected)

  const togglePromotion = () =>
    SearchSettingService.saveStateFilterKeyWord(
      keywords.map((keyword) =>
        keyword.title === TagEnum.Promotion ? { ...keyword, isSelected: !isPromotion } : keyword,
      ),
    )

  /** What was pressed moves to the middle, so that its neighbours are in reach. */
  const press = (place: number, act: () => void) => () => {
    act()
    // A place without a measured layout counts as 0, which scrolls to the start. The reset link
    // has no onLayout, so a press on it does this.
    const { x = 0, width = 0 } = places.current[place] ?? {}
    // On a screen 400 wide, a chip at 300 and 100 wide gives 300 - 150 = 150; one at 16 and 130
    // wide gives 16 - 135, below 0, so the strip goes to its start.
    scroller.current?.scrollTo({ x: Math.max(0, x - (SCREEN_WIDTH - width) / 2), animated: true })
  }

  const entries: Entry[] = [
    {
      title: I18n.filter,
      sign: 'filter',
      isSelected: count > 0,
      act: openFilter,
      children: count > 0 && <Count count={count} />,
    },
    { title: I18n.promotion, isSelected: isPromotion, act: togglePromotion },
    ...sortKeys.map((key) => {
      const status = statusOf(sorting, key)
      return {
        title: I18n[key],
        isSelected: status !== SortStatus.Clear,
        endSign: sortSigns[status],
        disabled: subCategoryId === SubCategoryNameEnum.Motorbike,
        // The press only reports the key; a new sorting comes back through the props.
        act: () => onSort(key),
      }
    }),
  ]

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {entries.map(({ act, ...chip }, place) => (
          <View
            key={chip.title}
            onLayout={({ nativeEvent }) => void (places.current[place] = nativeEvent.layout)}
          >
            <Chip {...chip} onPress={press(place, act)} style={styles.chip} />
          </View>
        ))}
        <Press onPress={press(entries.length, onReset)}>
          <Text look="link">{I18n.reset}</Text>
        </Press>
      </ScrollView>
    </View>
  )
}

const Count = ({ count }: { count: number }) => (
  <Disc size={18} color={Tone.link}>
    <Text look="tag" white>
      {count}
    </Text>
  </Disc>
)

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.White, borderBottomWidth: 0.5, borderColor: Colors.Silver },
  chips: {
    alignItems: 'center',
    gap: fit(8),
    paddingVertical: Sizes.RegularNext,
    paddingHorizontal: Sizes.Medium,
  },
  chip: { minWidth: fit(130) },
})
