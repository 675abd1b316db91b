/*
 * Keeps the plans picked for comparison and marks at most two of them as chosen. Each change reads
 * the entries, makes a new array and writes it back to the search state, so entries are never
 * altered in place. The time of each choice is stored with the entry, as the older of two choices
 * gives way to a third.
 */
import { MAXIMUM_SHORTED_LIST } from '@/core/constants'
import { showLimit } from '@/core/limitToast'
import { RootStore } from '@/core/state'
import { isSamePlan, type PlanKey } from '@/plan'

import { AddedItemsSelector, readSearchState, writeSearchState, type ShortlistedPlan } from './state'
import type { ListedPlan } from './quotes/quotes'

/** Plans are compared with others of their sub-category only. */
export const isShortlisted = (shortlist: readonly ShortlistedPlan[], plan: ListedPlan) =>
  shortlist.some((entry) => isSamePlan(entry, plan) && entry.subCategoryId === plan.subCategoryId)

const isChosen = (entry: ShortlistedPlan) => !!entry.isSelectedForComparator

const read = () => AddedItemsSelector.addedItemsSelector(RootStore.getState())
const write = (addedItems: ShortlistedPlan[]) => writeSearchState({ addedItems })

/** Of two chosen plans the one that makes way for a third. */
function earlier([one, other]: ShortlistedPlan[]) {
  // The second leaves only if it was chosen strictly earlier. On equal times, or when either has
  // no time, the first one goes.
  const isOtherEarlier =
    (one?.timeSelectedOnShortlisted ?? 0) > (other?.timeSelectedOnShortlisted ?? Number.POSITIVE_INFINITY)
  return isOtherEarlier ? other : one
}

export const shortlist = {
  /** Adds a plan, or takes it off again. */
  willAddItemsToShortlist(plan: ListedPlan) {
    const entries = read()
    // Comes before the limit, so that a plan can be taken off a full list.
    if (isShortlisted(entries, plan)) return write(entries.filter((entry) => !isSamePlan(entry, plan)))
    if (entries.length < MAXIMUM_SHORTED_LIST) {
      // Entries of other sub-categories are dropped as the new one goes in, which keeps the list
      // to one sub-category.
      return write([...entries.filter((entry) => entry.subCategoryId === plan.subCategoryId), plan])
    }
    showLimit(MAXIMUM_SHORTED_LIST)
  },

  /** Chooses a plan as one of the two to compare. */
  onSelectShortlistItem(plan: PlanKey) {
    const entries = read()
    const chosen = entries.filter(isChosen)
    // Choosing a plan again changes nothing, not even its time, so it doesn’t become the later of
    // the two.
    if (chosen.some((entry) => isSamePlan(entry, plan))) return
    const leaving = chosen.length < 2 ? undefined : earlier(chosen)
    write(
      entries.map((entry) => {
        // The entry can be compared by identity because it was taken from this same array.
        if (entry === leaving) return { ...entry, isSelectedForComparator: false }
        if (!isSamePlan(entry, plan)) return entry
        return { ...entry, isSelectedForComparator: true, timeSelectedOnShortlisted: Date.now() }
      }),
    )
  },

  onDeleteShortlistItem: (plan: PlanKey) => write(read().filter((entry) => !isSamePlan(entry, plan))),
  clearAllAddedItemOnShortlist() {
    // An empty list is left alone, which spares the store a write on each letter typed into the
    // search.
    if (readSearchState().addedItems.length) write([])
  },
}
