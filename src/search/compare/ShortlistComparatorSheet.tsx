/*
 * Shows the shortlisted plans in a bottom sheet and lets the user choose two of them to compare.
 * The choice is not kept here: each plan in the store carries its own isSelectedForComparator, and
 * presses go through SearchSettingService. Guidance, ticks and the compare button are all worked
 * out from that one list at each render. Whether the sheet is open is up to the parent, which is
 * told through the callbacks.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { trashIconImg } from '@/assets/image/icon'
import {
  Button,
  ChoiceMark,
  CustomBottomSheet,
  FloatingBar,
  HtmlText,
  Picture,
  Press,
  Text,
  TextLink,
} from '@/components'
import { LogoBox } from '@/components/cards'
import { useRootSelector } from '@/core/state'
import { I18n, markWords, useLanguage } from '@/i18n'
import { getPlanName, getProductName } from '@/plan'
import { Colors, Sizes } from '@/theme'

import { SearchSettingService } from '../service'
import { AddedItemsSelector, type ShortlistedPlan } from '../state'

interface ShortlistComparatorSheetProps {
  visible: boolean
  onClose: () => void
  /**
   * Gets exactly two plans, since the button is disabled for any other number.
   */
  onCallbackRunComparator: (chosen: ShortlistedPlan[]) => void
  /** The user has put all plans away at once. */
  onCallbackClearSelections?: () => void
}

/** What is still missing for a comparison, by the number of plans chosen. */
const guidance = ['selectTwoPoliciesToCompare', 'selectOneMorePoliciesToCompare'] as const

/**
 * The number chosen is the index: 0 asks for two plans, 1 for one more, and from 2 on there is no
 * entry, so the text that it is okay to compare takes over. The figure 2 and the words for one
 * more are marked wherever they occur in the text, whatever their case.
 */
const guide = (count: number) =>
  markWords(I18n[guidance[count] ?? 'itsOkayToCompare'], ['2', I18n.oneMore], { ignoresCase: true })

/** The plans that the user has put side by side, of which two are compared. */
export function ShortlistComparatorSheet({
  visible,
  onClose,
  onCallbackRunComparator,
  onCallbackClearSelections,
}: ShortlistComparatorSheetProps) {
  useLanguage()
  const plans = useRootSelector(AddedItemsSelector.addedItemsSelector)
  // Keeps the order of the shortlist, not that in which the plans were ticked, so the first in the
  // list is also the first of the pair.
  const chosen = plans.filter(({ isSelectedForComparator }) => isSelectedForComparator)
  const count = chosen.length

  function clear() {
    // The shortlist is emptied before the parent hears of it, so onCallbackClearSelections can
    // count on the plans having been put away.
    SearchSettingService.clearAllAddedItemOnShortlist()
    onClose()
    onCallbackClearSelections?.()
  }
  function remove(plan: ShortlistedPlan) {
    SearchSettingService.onDeleteShortlistItem(plan)
    // This is still the list as rendered, before the deletion, so a length of 1 means that the
    // last plan has just gone and the sheet would be empty.
    if (plans.length === 1) onClose()
  }

  return (
    <CustomBottomSheet name={I18n.shortlistedPolicies} visible={visible} onClose={onClose} snapPoint="70%">
      <View style={styles.head}>
        <Text look="sectionTitle" style={styles.wide}>
          {I18n.shortlistedPolicies}
        </Text>
        <Text look="link">
          <TextLink onPress={clear}>{I18n.clear}</TextLink>
        </Text>
      </View>
      <HtmlText look="body" html={guide(count)} />
      <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
        {plans.map((plan) => (
          <ShortlistComparatorItem
            key={`${plan.productId} ${plan.planId}`}
            plan={plan}
            onTrashPress={() => remove(plan)}
          />
        ))}
      </ScrollView>
      <FloatingBar style={styles.foot}>
        <Button
          title={I18n.compare}
          disabled={count !== 2}
          onPress={() => onCallbackRunComparator(chosen)}
          style={styles.wide}
        />
      </FloatingBar>
    </CustomBottomSheet>
  )
}

/**
 * The bin stands beside the checkbox, not inside it, so that deleting a plan does not select it as
 * well.
 */
function ShortlistComparatorItem({
  plan,
  onTrashPress,
}: {
  plan: ShortlistedPlan
  onTrashPress: () => void
}) {
  // The flag may be missing on a plan; aria-checked and the tick need a plain true or false.
  const isChosen = !!plan.isSelectedForComparator
  return (
    <View style={[styles.item, isChosen && styles.chosen]}>
      <Press
        role="checkbox"
        aria-checked={isChosen}
        onPress={() => SearchSettingService.onSelectShortlistItem(plan)}
        style={styles.plan}
      >
        <ChoiceMark kind="checkbox" isSelected={isChosen} />
        <LogoBox insurer={plan.insurerKey} productId={plan.productId} />
        <View style={styles.wide}>
          <Text look="name" numberOfLines={2}>
            {getProductName(plan)}
          </Text>
          <Text look="note">{getPlanName(plan)}</Text>
        </View>
      </Press>
      <Press name={I18n.delete} onPress={onTrashPress}>
        <Picture source={trashIconImg} />
      </Press>
    </View>
  )
}

/**
 * An item's chosen style changes only the colour of the border, whose width stays the same, so
 * nothing shifts when a plan is ticked. It must follow item in the style array to win.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Regular },
  wide: { flex: 1 },
  list: { gap: Sizes.Regular, paddingVertical: Sizes.Medium },
  // It reaches from edge to edge of the sheet.
  foot: { marginHorizontal: -Sizes.Medium, marginBottom: -Sizes.Large },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    padding: Sizes.Medium,
    borderWidth: 1,
    borderRadius: Sizes.Medium,
    borderColor: Colors.LightGrey,
    backgroundColor: Colors.White,
  },
  chosen: { borderColor: Colors.Coral },
  plan: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Sizes.RegularNext },
})
