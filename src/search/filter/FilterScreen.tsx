/*
 * Lets the user narrow a product list by riders, price and insurer. The drawer copies the applied
 * filter into drafts of its own when it mounts, and the controls change these drafts alone.
 * Applying hands them to the search settings and closes; closing in any other way saves nothing.
 * Riders and insurers are offered according to the listed plans, and prices when the sub-category
 * has ranges for them.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors } from '@/backend'
import { Button, CheckItemButton, Drawer, FloatingBar, SlimLine, Text } from '@/components'
import type { PopupProps } from '@/core/navigation'
import { getSubCategoryName } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes, TOUCH_SIZE } from '@/theme'

import { SearchSettingService } from '../service'
import { SearchFilterSelector, SearchResultsSelectors } from '../state'
import { getListInsurer, getRiderFilter, toggled, withApplied } from './options'
import { priceRangeOf, readPrice } from './priceChoice'
import { FilterWithPriceComponent } from './PriceFilter'
import { getPriceRanges } from './priceRanges'
import type { FilterOption } from './types'

/** The drawer in which a product list is narrowed down. What is chosen holds when it is applied. */
export default function FilterScreenComponent({ visible, onClose }: PopupProps) {
  useLanguage()
  const plans = useRootSelector(SearchResultsSelectors.listedPlansSelector)
  const riders = useRootSelector(GeneralInformationSelectors.ridersSelector)
  const applied = useRootSelector(SearchFilterSelector.searchFilterSelector)
  const { subCategoryId } = applied
  // The initialiser runs on mount alone, as do those below, so a later change of the applied
  // filter doesn't overwrite what the user is choosing.
  const [price, setPrice] = useState(() => readPrice(applied))
  // Hidden plans add no options, since choosing an insurer or rider found in them alone would lead
  // to nothing visible.
  const onOffer = plans.filter(({ isHidden }) => !isHidden)
  // An option's id is its place in the list and may differ at the next opening, so earlier choices
  // are matched by title, or by rider id for riders.
  const [filterInsurers, setInsurers] = useState(() =>
    withApplied(getListInsurer(onOffer), applied.filterInsurers),
  )
  const [filterRiders, setRiders] = useState(() =>
    withApplied(getRiderFilter(riders, onOffer), applied.filterRiders),
  )
  // Worked out anew on each render from the draft: the premium range 'from3M_5M' of life plans
  // gives a min of 3,000,000 and a max of 5,000,000, and no choice gives an empty range.
  const filterFees = priceRangeOf(price, subCategoryId)

  // Makes a handler that acts first and closes after, so the store has the new filter by the time
  // the drawer is told to go.
  const closing = (act: () => void) => () => {
    act()
    onClose()
  }

  // The slider's own button passes on the price range alone. The Apply button below passes the
  // whole filter, spread over the applied one so that criteria not offered here, such as keywords,
  // are kept.
  return (
    <Drawer visible={visible} onClose={onClose} title={I18n.filterTitle}>
      <View style={styles.head}>
        <Text look="sectionTitle">{I18n.filterTitle}</Text>
        <Text look="note">{getSubCategoryName(subCategoryId)}</Text>
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        {filterRiders.length > 0 && (
          <>
            <Options title={I18n.riders} options={filterRiders} onChange={setRiders} />
            <SlimLine style={styles.line} />
          </>
        )}
        {getPriceRanges(subCategoryId) && (
          <>
            <FilterWithPriceComponent
              subCategoryId={subCategoryId}
              choice={price}
              onChange={setPrice}
              applyCustomsPrice={closing(() => SearchSettingService.saveStateFilterPriceRanges(filterFees))}
            />
            <SlimLine style={styles.line} />
          </>
        )}
        <Options title={I18n.insurer} options={filterInsurers} onChange={setInsurers} />
      </ScrollView>
      <BottomActionButtonComponent
        onResetFilter={closing(SearchSettingService.resetStateFilter)}
        applyFilter={closing(() =>
          SearchSettingService.saveStateFilter({ ...applied, filterInsurers, filterRiders, filterFees }),
        )}
      />
    </Drawer>
  )
}

interface OptionsProps {
  title: string
  options: readonly FilterOption[]
  /**
   * Receives the whole new list, not the option that changed, so a state setter fits directly.
   */
  onChange: (options: FilterOption[]) => void
}

/**
 * Holds no state: a press hands up a copy of the list with one option turned round. The ids must
 * be unique within a list, for they serve both as key and to find the option.
 */
const Options = ({ title, options, onChange }: OptionsProps) => (
  <View role="group" aria-label={title} style={styles.options}>
    <Text look="name">{title}</Text>
    {options.map((option) => (
      <CheckItemButton
        key={option.id}
        info={option}
        onPress={() => onChange(toggled(options, option.id))}
        style={styles.option}
      />
    ))}
  </View>
)

interface BottomActionButtonProps {
  onResetFilter: () => void
  applyFilter: () => void
}

const BottomActionButtonComponent = ({ onResetFilter, applyFilter }: BottomActionButtonProps) => (
  <FloatingBar>
    <Button look="second" title={I18n.reset} onPress={onResetFilter} style={styles.reset} />
    <Button title={I18n.apply} onPress={applyFilter} style={styles.apply} />
  </FloatingBar>
)

/**
 * The two buttons share the bar's width 35 to 65, which gives Apply the larger part.
 */
const styles = StyleSheet.create({
  head: {
    paddingHorizontal: Sizes.Medium,
    paddingBottom: Sizes.RegularNext,
    borderBottomWidth: 0.5,
    borderColor: Colors.Silver,
  },
  body: { padding: Sizes.Medium },
  line: { height: 0.5, marginVertical: Sizes.Medium, backgroundColor: Colors.Silver },
  options: { gap: Sizes.Light },
  option: { minHeight: TOUCH_SIZE },
  reset: { flex: 35, paddingHorizontal: 0 },
  apply: { flex: 65 },
})
