/*
 * Shows the plans of one sub-category under bars to filter and sort them. The criteria live in the
 * shared search state, while the sorting and the open groups are local. Plans, criteria and
 * sorting go through arrangePlans, whose result becomes single cards when sorted and groups
 * otherwise, and RowView draws each row. A sort chip doesn't sort at once: it sets the key that
 * opens the sort sheet, and the choice made there changes the sorting.
 */
import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { checkGeneralSetting } from '@/backend'
import { List, useLastLine } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { SubCategoryNameEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { useLanguage } from '@/i18n'
import { globalGoToPlanDetail, PlanService } from '@/plan'
import { PullToRefresh } from '@/platform/pullToRefresh'
import { isPricedForCar, ListAnswerCards } from '@/prequote'
import {
  arrangePlans,
  CompareTray,
  HeaderSubCategory,
  SearchFilterSelector,
  SearchSettingService,
  sortBy,
  statusOf,
  type ListedPlan,
  type Sorting,
  type SortKey,
} from '@/search'
import { Colors, Sizes } from '@/theme'

import { EmptyList, HiddenPlansNote, MissingProductNote } from './EmptyList'
import { FilterSelectionsBar } from './FilterBar'
import { FilterTagSelectionsBar } from './FilterChips'
import { EVERY_GROUP, groupedRows, sortedRows, toggleGroup, type OpenGroups } from './rows'
import { RowView } from './RowView'
import { SelectionSortPopup } from './SortSheet'
import { trackFilteredPlan } from './tracking'

interface SubCategoryExpandedProps {
  subCategoryId: string
  /** Every plan of the sub-category. */
  plans: ListedPlan[]
  /** The product that the user comes from; its groups are open. */
  productId?: string
}

/** The plans of a sub-category, narrowed down and in order as the user likes. */
export function SubCategoryExpanded({ subCategoryId, plans, productId }: SubCategoryExpandedProps) {
  useLanguage()
  const filter = useRootSelector(SearchFilterSelector.criteriaSelector)
  const paddingBottom = useLastLine()
  const [sorting, setSorting] = useState<Sorting>([])
  const [sortItem, setSortItem] = useState<SortKey>()
  // Read at the first render only: a later productId opens nothing. Closing one group of this
  // product then closes its others too, since they share the one entry that is cleared.
  const [openGroups, setOpenGroups] = useState<OpenGroups>(productId ? { [productId]: EVERY_GROUP } : {})

  const list = useMemo(() => arrangePlans(plans, filter, sorting), [plans, filter, sorting])
  const lacksPlansForCar = list.hasHiddenPlans && isPricedForCar(subCategoryId)
  const ofProduct = plans.filter((plan) => plan.productId === productId)
  // A visible plan is preferred, so the note on a missing product appears only if all its plans
  // are hidden. With one hidden and one visible, the visible one is found and no note is shown.
  const wanted = ofProduct.find(({ isHidden }) => !isHidden) ?? ofProduct[0]
  const isSorted = sorting.length > 0
  // Counted from 0: the offers follow the second group for Motorbike and the first elsewhere. With
  // fewer groups, or in a sorted list, they don't appear.
  const offersAfter = subCategoryId === SubCategoryNameEnum.Motorbike ? 1 : 0
  // The open groups are kept while the list is sorted, so they are open again once the sorting is
  // cleared.
  const rows = useMemo(
    () => (isSorted ? sortedRows(list) : groupedRows(list, openGroups, offersAfter)),
    [list, isSorted, openGroups, offersAfter],
  )

  // The updater gets the current groups, so the callback needs no dependencies and stays the same
  // for the memoised rows.
  const toggle = useCallback((plan: ListedPlan) => setOpenGroups((open) => toggleGroup(open, plan)), [])
  const openListed = useCallback(
    (plan: ListedPlan) => {
      // Opening a plan is tracked only from a sorted list, together with the criteria then in
      // force.
      if (isSorted) trackFilteredPlan(plan, list.chips)
      globalGoToPlanDetail(plan)
    },
    [isSorted, list.chips],
  )

  // Two places have to be cleared, as the sorting isn't part of the shared criteria. The empty
  // list offers this only if criteria are in force.
  function reset() {
    setSorting([])
    SearchSettingService.resetStateFilter()
  }

  return (
    <View style={styles.page}>
      {!checkGeneralSetting(GeneralSettingPropertyEnum.SubCategoryHiddenSelectionsBar, subCategoryId) && (
        <FilterSelectionsBar
          subCategoryId={subCategoryId}
          count={list.count}
          sorting={sorting}
          onSort={setSortItem}
          onReset={reset}
        />
      )}
      <FilterTagSelectionsBar chips={list.chips} onPressRemove={SearchSettingService.removeCriterion} />
      <List
        // What is asked for anew is read from the top.
        key={JSON.stringify([sorting, list.chips])}
        data={rows}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <RowView row={item} onOpenPlan={openListed} onToggleGroup={toggle} />}
        ListHeaderComponent={
          <View style={styles.header}>
            <HeaderSubCategory subCategoryId={subCategoryId} />
            <ListAnswerCards subCategoryId={subCategoryId} />
            {wanted?.isHidden && <MissingProductNote plan={wanted} />}
          </View>
        }
        ListEmptyComponent={
          <EmptyList lacksPlansForCar={lacksPlansForCar} onReset={list.count ? reset : undefined} />
        }
        ListFooterComponent={lacksPlansForCar && rows.length ? HiddenPlansNote : undefined}
        refreshControl={<PullToRefresh onRefresh={PlanService.loadCatalogue} color={Colors.Orange} />}
        initialNumToRender={6}
        maxToRenderPerBatch={2}
        windowSize={7}
        contentContainerStyle={[styles.list, { paddingBottom }]}
      />
      <CompareTray />
      <SelectionSortPopup
        item={sortItem}
        status={sortItem ? statusOf(sorting, sortItem) : 'Clear'}
        onPressCallback={(status) => {
          if (sortItem) setSorting(sortBy(sorting, sortItem, status))
          // The sheet doesn't close by itself; this does it after any choice, Clear included.
          setSortItem(undefined)
        }}
        onClosePopup={() => setSortItem(undefined)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingHorizontal: Sizes.Medium },
  header: { gap: Sizes.RegularNext, paddingTop: Sizes.Medium, paddingBottom: Sizes.Thin },
})
