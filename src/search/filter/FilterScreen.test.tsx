/*
 * Drives the filter drawer as a user would and checks the outcome in the real store and product
 * list. The plans are loaded once and shared by the tests, while the filter is reset before each.
 * Opening the drawer returns its unmount function, because the close callback is a mock and leaves
 * the drawer standing. A test that reopens it must unmount first, as the drawer reads the applied
 * filter when it mounts.
 */
import { fireEvent, screen } from '@testing-library/react'

import { holdMasterData } from '@/backend'
import { answerRequests } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { PlanService } from '@/plan'

import { arrangePlans } from '../productList'
import { SearchSettingService } from '../service'
import { SearchFilterSelector, SearchResultsSelectors } from '../state'
import FilterScreenComponent from './FilterScreen'

const LIFE = '10'
const MOTORBIKE = '7'

/**
 * The insurer key doubles as the product id, and a plan without a rider gets null for its riders,
 * not an empty list.
 */
const plan = (
  planId: string,
  insurerKey: string,
  premium: number,
  riderId?: string,
  subCategoryId = LIFE,
) => ({
  planId,
  productId: insurerKey,
  subCategoryId,
  insurerKey,
  premium,
  riders: riderId ? [{ riderId }] : null,
})

beforeAll(async () => {
  holdMasterData({ riders: [{ Id: '2', Description: 'Dental Benefit' }] })
  answerRequests({
    'plan-level-flatten': {
      body: {
        data: [
          plan('1', 'PVI', 2_000_000, '2'),
          plan('2', 'MIC', 4_000_000, '2'),
          plan('3', 'MIC', 6_000_000),
          plan('4', 'BMI', 4_000_000),
          plan('5', 'VBI', 60_000, undefined, MOTORBIKE),
        ],
      },
    },
  })
  await PlanService.getAllSubCategoryPlans()
})

// The store outlives each test, so a sub-category or criterion left from one would change the
// lists of the next.
beforeEach(() => {
  I18n.setLanguage('en')
  SearchSettingService.saveSubCategoryId(LIFE)
  SearchSettingService.resetStateFilter()
})

const onClose = jest.fn()
const open = () => renderInApp(<FilterScreenComponent visible onClose={onClose} />).unmount
const press = (role: 'button' | 'checkbox' | 'radio', name: string) =>
  fireEvent.click(screen.getByRole(role, { name }))
/**
 * Checkboxes come before pressed buttons whatever their places on the screen, so insurers and
 * riders precede the price range.
 */
const chosen = () =>
  screen
    .getAllByRole('checkbox', { checked: true })
    .concat(screen.getAllByRole('button', { pressed: true }))
    .map(({ textContent }) => textContent)

/**
 * Applies the filter in force to the listed plans, so it shows what has been saved and not what is
 * merely ticked in the drawer.
 */
function listed() {
  const state = RootStore.getState()
  const filter = SearchFilterSelector.searchFilterSelector(state)
  const { plans, chips } = arrangePlans(SearchResultsSelectors.listedPlansSelector(state), filter, [])
  return { ids: plans.map(({ planId }) => planId).join(' '), chips }
}

test('what is chosen holds when it is applied, and is there again', () => {
  const close = open()
  press('checkbox', 'MIC')
  press('checkbox', 'PVI')
  press('radio', 'Premium')
  press('button', 'From 3M - 5M')
  // Nothing is saved yet, so all four life plans remain, with premiums of 6M, 4M, 4M and 2M in
  // that order.
  expect(listed().ids).toBe('3 2 4 1')
  press('button', 'Apply')
  // MIC or PVI admits plans 1, 2 and 3, and of these only plan 2, at 4M, lies between 3M and 5M.
  // Plan 4 costs the same but is from BMI.
  expect(listed().ids).toBe('2')
  expect(onClose).toHaveBeenCalled()
  close()

  // Insurers come before prices among the chips, and PVI before MIC, so this takes PVI away.
  listed().chips.slice(0, 1).forEach(SearchSettingService.removeCriterion)
  open()
  expect(chosen()).toEqual(['MIC', 'From 3M - 5M'])
})

test('what is not applied is forgotten', () => {
  const close = open()
  press('checkbox', 'Dental Benefit')
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1)
  close()
  open()
  expect(screen.queryAllByRole('checkbox', { checked: true })).toHaveLength(0)
})

test('a reset takes away every criterion, those from outside the drawer too', () => {
  // No plan here carries the tag '5', so the list would be empty if this keyword survived the
  // reset.
  SearchSettingService.saveStateFilterKeyWord([{ id: 1, title: 'promotion', isSelected: true, idTag: '5' }])
  open()
  press('button', 'Reset')
  expect(listed()).toEqual({ ids: '3 2 4 1', chips: [] })
})

test('a sub-category without riders and price ranges offers its insurers', () => {
  SearchSettingService.saveSubCategoryId(MOTORBIKE)
  open()
  expect(screen.getAllByRole('checkbox').map(({ textContent }) => textContent)).toEqual(['VBI'])
  expect(screen.queryByRole('radio')).toBeNull()
})
