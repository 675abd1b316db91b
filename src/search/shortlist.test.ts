/*
 * Adds, chooses and removes plans through the service and reads the result back through the
 * selector, as the screens would. The shortlist lives in the one store, so it is emptied before
 * each test.
 */
import { beginTelling } from '@/answers'
import { getToast } from '@/core/toast'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import { SearchSettingService } from './service'
import { AddedItemsSelector } from './state'

const { willAddItemsToShortlist, onSelectShortlistItem, clearAllAddedItemOnShortlist } = SearchSettingService
const plan = (planId: string, subCategoryId = '1') => ({ planId, productId: 'A', subCategoryId })
const entries = () => AddedItemsSelector.addedItemsSelector(RootStore.getState())
const held = () => entries().map(({ planId }) => planId)
/**
 * The ids come in the order of the list and not in that in which they were chosen.
 */
const chosen = () => entries().flatMap((entry) => (entry.isSelectedForComparator ? entry.planId : []))
const add = (...ids: string[]) => ids.forEach((id) => willAddItemsToShortlist(plan(id)))

beforeEach(clearAllAddedItemOnShortlist)

test('a plan that is added twice is gone again', () => {
  add('a', 'b', 'a')
  expect(held()).toEqual(['b'])
})

test('plans of another sub-category make way', () => {
  add('a', 'b')
  willAddItemsToShortlist(plan('c', '2'))
  expect(held()).toEqual(['c'])
})

test('plans that can no longer be had by new answers are not compared', () => {
  // Tells quotes for sub-category 3 with empty figures; it is the presence of an id that counts,
  // not a price.
  const tell = (...ids: string[]) =>
    beginTelling('3')({ quotes: { productId: '', figures: Object.fromEntries(ids.map((id) => [id, {}])) } })
  for (const id of ['a', 'b']) willAddItemsToShortlist(plan(id, '3'))
  tell('b', 'c')
  expect(held()).toEqual(['b'])
  // Plan a is back without being added again: the selector had left it out, but the state still
  // held it.
  tell('a', 'b')
  expect(held()).toEqual(['a', 'b'])
})

test('ten plans are the most; each of them can be taken off', () => {
  I18n.setLanguage('en')
  // A string spreads into its letters, so this adds ten plans.
  add(...'abcdefghij')
  add('k')
  expect(held()).toHaveLength(10)
  expect(getToast()?.text1).toBe('Exceed the allowed amount, max 10')
  // The list is full, yet this works, since the plan is on it and is taken off.
  add('c')
  expect(held().join('')).toBe('abdefghij')
})

describe('of the two to compare', () => {
  beforeEach(() => {
    // The clock stands still at 0, so the times of choice depend on the tests alone.
    jest.useFakeTimers({ now: 0 })
    add('a', 'b', 'c')
  })
  afterEach(() => jest.useRealTimers())

  test.each([
    ['the one chosen first makes way for a third', ['a', 'b', 'c'], 'b c'],
    ['wherever it stands', ['c', 'a', 'b'], 'a b'],
    ['none goes when it is chosen again', ['a', 'b', 'b'], 'a b'],
  ])('%s', (_, choices, expected) => {
    for (const id of choices) {
      // Gives each choice its own time. With c at 1 and a at 2, choosing b sends off c, although a
      // is listed before it.
      jest.advanceTimersByTime(1)
      onSelectShortlistItem(plan(id))
    }
    expect(chosen().join(' ')).toBe(expected)
  })

  test('the one listed first makes way when both were chosen at once', () => {
    // The clock doesn’t move, so all times are 0. The tie goes by the order of the list, in which
    // a stands before b.
    for (const id of ['b', 'a', 'c']) onSelectShortlistItem(plan(id))
    expect(chosen()).toEqual(['b', 'c'])
  })
})
