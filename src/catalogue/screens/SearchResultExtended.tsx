/*
 * Shows the plans of one sub-category, but first puts the questions that are still open, one page
 * at a time. The outer screen turns the route's params into props and counts openings; the count
 * is the key of the inner component, so new params throw away its progress through the forms. Once
 * the forms are done, the plans from the store are listed with the quotes told for this
 * sub-category. A plan in the params opens its own page above the list.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { selectTold } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { Missing, Screen } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { useEffectOnce } from '@/core/hooks'
import { useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { globalGoToPlanDetail, PlanSelectors, PlanService } from '@/plan'
import { formsBefore, resetPreQuoteAnswers } from '@/prequote'
import { IsFirstRenderSelector, listPlans, SearchSettingService } from '@/search'
import { Sizes } from '@/theme'

import { PreQuotePage } from '../productList/PreQuotePage'
import { HeaderDiscoveryScreenComponent } from '../productList/ProductListHeader'
import { SubCategoryExpanded } from '../productList/SubCategoryExpanded'
import { WarningFamilyHealthAlert } from '../productList/WarningFamilyHealthAlert'

/** The products of a sub-category, after the questions on which their prices depend. */
export default function SearchResultExtended() {
  const params = useParams<'SearchExtendedScreen'>()
  const { planId, isBrowsing = false, productId, isForceHiddenBottomSheet = false } = params
  const subCategoryId = String(params.subCategoryId ?? '')

  // Saved at each focus, not just on mount, so that this list's id is current again after a return
  // from another screen.
  useFocusEffect(useCallback(() => SearchSettingService.saveSubCategoryId(subCategoryId), [subCategoryId]))
  // The function is returned, not called: it runs as the effect's cleanup, when the screen
  // unmounts.
  useEffect(() => SearchSettingService.resetStateFilter, [])
  // A list that lay beneath is opened anew.
  const [opening, setOpening] = useState({ params, count: 0 })
  // Setting state while rendering makes React render again at once; the stored params then match,
  // which ends the loop.
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 })
  // The list stays beneath the plan, for whoever comes back.
  useEffectOnce(() => {
    if (planId) globalGoToPlanDetail(params)
  })

  return (
    <Screen isStill header={<HeaderDiscoveryScreenComponent />}>
      <RenderStagingScreenOrResultComponent
        key={opening.count}
        subCategoryId={subCategoryId}
        productId={productId}
        isBrowsing={isBrowsing}
        isForceHiddenBottomSheet={isForceHiddenBottomSheet}
      />
      <FamilyWarning subCategoryId={subCategoryId} />
    </Screen>
  )
}

interface ProductListProps {
  subCategoryId: string
  productId?: string
  isBrowsing: boolean
  isForceHiddenBottomSheet: boolean
}

function RenderStagingScreenOrResultComponent({
  subCategoryId,
  productId,
  isBrowsing,
  isForceHiddenBottomSheet,
}: ProductListProps) {
  // Runs after the first render, in which told still holds the earlier answers. That is why the
  // choice of forms below looks at isBrowsing itself.
  useLayoutEffect(() => {
    if (isBrowsing) resetPreQuoteAnswers()
  }, [isBrowsing])
  const told = useRootSelector(selectTold(subCategoryId))
  // Chosen once per opening. If answered forms dropped out while formsDone goes up, one would be
  // skipped: of [a, b] only b would remain after a, and index 1 would find nothing.
  const [forms] = useState(() =>
    isForceHiddenBottomSheet
      ? []
      : formsBefore(subCategoryId).filter(({ name }) => isBrowsing || !told[name]),
  )
  const [formsDone, setFormsDone] = useState(0)
  const plans = useRootSelector(PlanSelectors.subCategoryPlansSelector)
  const { quotes } = told
  const listed = useMemo(() => listPlans(plans, quotes, subCategoryId), [plans, quotes, subCategoryId])

  // Past the last form, or with no forms at all, this is undefined and the plans follow.
  const form = forms[formsDone]
  if (form) {
    const done = () => setFormsDone(formsDone + 1)
    return <PreQuotePage key={form.name} subCategoryId={subCategoryId} form={form} onDone={done} />
  }
  // Looks at all loaded plans, not at the listed ones: a sub-category without plans of its own is
  // no reason to load again.
  if (!plans.length) {
    return (
      <View style={styles.page}>
        <Missing load={PlanService.loadCatalogue} />
      </View>
    )
  }
  return <SubCategoryExpanded subCategoryId={subCategoryId} plans={listed} productId={productId} />
}

/** Families read once, on each list of theirs that they open, how their premium comes about. */
function FamilyWarning({ subCategoryId }: Pick<ProductListProps, 'subCategoryId'>) {
  const { ShowSubcategoryFamilyHealthWarningCalculator } = GeneralSettingPropertyEnum
  const [isDue, setIsDue] = useState(() =>
    checkGeneralSetting(ShowSubcategoryFamilyHealthWarningCalculator, subCategoryId),
  )
  const isOpenedByChoice = useRootSelector(IsFirstRenderSelector.isFirstRenderSelector)
  // The list may lie beneath the plan that it was opened for.
  const isFocused = useIsFocused()
  // Closing the alert clears isDue for as long as this component stays mounted; losing focus only
  // hides it for the time being.
  const isVisible = isDue && isOpenedByChoice && isFocused
  return <WarningFamilyHealthAlert visible={isVisible} onClose={() => setIsDue(false)} />
}

const styles = StyleSheet.create({ page: { padding: Sizes.Medium } })
