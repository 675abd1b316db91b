/*
 * Draws the control that puts a plan on the shortlist or takes it off. It keeps no state of its
 * own: whether the plan is added is read from the store, and a press goes to the service.
 */
import { StyleSheet } from 'react-native'

import { requireSignIn } from '@/backend'
import { addedCompareIconImg } from '@/assets/image/icon'
import { plusIcon } from '@/assets/image/signs'
import { Picture, Press, Text } from '@/components'
import { useRootSelector } from '@/core/state'
import { I18n } from '@/i18n'
import { getPlanName, getProductName } from '@/plan'
import { Sizes } from '@/theme'

import type { ListedPlan } from '../quotes/quotes'
import { SearchSettingService } from '../service'
import { isShortlisted } from '../shortlist'
import { AddedItemsSelector } from '../state'

/** Adds a plan to those that the user compares, or takes it off again. */
export function CompareControl({ plan }: { plan: ListedPlan }) {
  // Gives a plain boolean, so other changes to the store don't draw the control again.
  const isAdded = useRootSelector((state) =>
    isShortlisted(AddedItemsSelector.addedItemsSelector(state), plan),
  )

  function toggle() {
    // The same call serves both directions. Without a sign-in nothing is passed on.
    if (requireSignIn()) SearchSettingService.willAddItemsToShortlist(plan)
  }

  const title = isAdded ? I18n.addedToCompare : I18n.addToCompare
  // The name includes the plan, since many cards show the same title.
  return (
    <Press
      name={`${title}: ${getProductName(plan)} ${getPlanName(plan)}`}
      aria-pressed={isAdded}
      onPress={toggle}
      style={styles.control}
    >
      <Picture source={isAdded ? addedCompareIconImg : plusIcon} size={20} />
      <Text look="label" tone={isAdded ? 'success' : 'link'}>
        {title}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', gap: Sizes.Light },
})
