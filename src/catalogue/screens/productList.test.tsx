/*
 * Runs the product list in a real navigation stack, with fake timers and prepared answers to
 * requests. Each test sets the answers, opens the list through open() and then reads the screen.
 * Loaded plans and what is told of a person outlive a single render, so the order of the tests and
 * the clean-up matter.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, screen } from '@testing-library/react'

import { beginTelling, forgetAnswers } from '@/answers'
import { OfflineSettingService } from '@/backend'
import { answerRequests } from '@/backend/testing'
import { renderInApp } from '@/components/testing/renderInApp'
import { appLangs } from '@/core/constants'
import { globalGoBack, globalNavigate, navigationRef, type RouteParams } from '@/core/navigation'
import { SearchSettingService } from '@/search'

import SearchResultExtended from './SearchResultExtended'

const Stack = createNativeStackNavigator<Record<string, RouteParams | undefined>>()
const Blank = () => null

/**
 * The async form of the timer call lets promises settle between timers, so that loading and its
 * renders happen within act.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(500))
const press = (name: string) => act(async () => void fireEvent.click(screen.getByRole('button', { name })))

/**
 * Starts on an empty Home and navigates from there, so the list has a screen beneath it. Params
 * that are passed in override sub-category 12.
 */
async function open(params: RouteParams) {
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Blank} />
        <Stack.Screen name="SearchExtendedScreen" component={SearchResultExtended} />
        <Stack.Screen name="PlanDetail" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(async () => globalNavigate('SearchExtendedScreen', { subCategoryId: '12', ...params }))
  await wait()
}

const plan = { planId: 'P', productId: 'A', subCategoryId: '12', productNameEn: 'Happy Home', premium: 1 }
const other = { ...plan, planId: 'Q', productId: 'B', productNameEn: 'Old Age' }
/** It is loaded once for all tests. */
const catalogue = { 'plan-level-flatten': { body: { data: [plan, other] } }, '': { body: { data: [] } } }

beforeEach(() => {
  jest.useFakeTimers()
  OfflineSettingService.changeLang(appLangs[0])
  // The setting names sub-category 12, the one that open() uses, so the family warning is due for
  // the list.
  OfflineSettingService.setRemoteConfig({
    generalSetting: { _value: JSON.stringify({ showSubcategoryFamilyHealthWarningCalculator: ['12'] }) },
  })
  SearchSettingService.updateFirstRenderProduct(true)
})
afterEach(() => jest.useRealTimers())

test('plans that could not be loaded are asked for again', async () => {
  // The load can only fail visibly while the store has no plans, so this test stands before those
  // that find them loaded.
  answerRequests({ '': { status: 503 } })
  await open({})
  await press('OK, I get it')
  answerRequests(catalogue)
  await press('Try Again')
  await wait()
  expect(screen.getByText('Happy Home')).toBeTruthy()
})

test('a product that can’t be had for the person who was told of is missed by its name', async () => {
  answerRequests(catalogue)
  // Only plan Q has a figure, so product A, whose plan is P, has no price.
  const quotes = { productId: '', figures: { Q: { premium: 2 } } }
  beginTelling('12')({ insuredPerson: { gender: 'M', dob: '1950-05-06' }, quotes })
  await open({ productId: 'A' })
  expect(screen.getByText('Happy Home: There is no price for this person')).toBeTruthy()
  // The list is open already: the new params must make it start anew with product B.
  await act(async () => globalNavigate('SearchExtendedScreen', { subCategoryId: '12', productId: 'B' }))
  await wait()
  expect(screen.getByText(/Old Age/)).toBeTruthy()
  expect(screen.queryByText(/There is no price/)).toBeNull()
  act(() => forgetAnswers('insuredPerson'))
})

test('families read of their premium once they see the list, not over the plan that it was opened for', async () => {
  answerRequests(catalogue)
  await open({ planId: 'P', productId: 'A' })
  expect(navigationRef.getCurrentRoute()?.name).toBe('PlanDetail')
  // The list is mounted beneath the plan but not focused, so the warning waits.
  expect(screen.queryByText('The premium could be changed')).toBeNull()
  await act(async () => globalGoBack())
  await wait()
  expect(screen.getByText('The premium could be changed')).toBeTruthy()
})
