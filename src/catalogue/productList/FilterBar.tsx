import { useRef, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Chip, Press, Text, type SignName } from '@/components'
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
import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

const sortSigns: Record<SortStatus, SignName> = { Clear: 'sort', Highest: 'down', Lowest: 'up' }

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
  const { filterKeywords } = useRootSelector(SearchFilterSelector.searchFilterSelector)
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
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
    const x = Sizes.Medium + place * (WIDTH + GAP) - (SCREEN_WIDTH - WIDTH) / 2
    scroller.current?.scrollTo({ x: Math.max(0, x), animated: true })
  }

  const sortChip = (place: number, key: SortKey) => {
    const status = statusOf(sorting, key)
    return (
      <Chip
        title={I18n[key]}
        isSelected={status !== SortStatus.Clear}
        endSign={sortSigns[status]}
        disabled={subCategoryId === SubCategoryNameEnum.Motorbike}
        onPress={press(place, () => onSort(key))}
        style={styles.chip}
      />
    )
  }

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        <Chip
          title={I18n.filter}
          sign="filter"
          isSelected={count > 0}
          onPress={press(0, openFilter)}
          style={styles.chip}
        >
          {count > 0 && (
            <View style={styles.badge}>
              <Text look="tag" white>
                {count}
              </Text>
            </View>
          )}
        </Chip>
        <Chip
          title={I18n.promotion}
          isSelected={isPromotion}
          onPress={press(1, togglePromotion)}
          style={styles.chip}
        />
        {sortChip(2, 'premium')}
        {sortChip(3, 'sumInsured')}
        <Press onPress={press(4, onReset)}>
          <Text look="link">{I18n.reset}</Text>
        </Press>
      </ScrollView>
    </View>
  )
}

const WIDTH = fit(130)
const GAP = Sizes.Regular
const BADGE = fit(18)

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.White, borderBottomWidth: 0.5, borderColor: Colors.Silver },
  chips: {
    alignItems: 'center',
    gap: GAP,
    paddingVertical: Sizes.RegularNext,
    paddingHorizontal: Sizes.Medium,
  },
  chip: { width: WIDTH },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.TiaMaria,
  },
})
