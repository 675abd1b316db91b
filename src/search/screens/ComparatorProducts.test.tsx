/*
 * Opens the comparison of plans A and B with three plans on the shortlist, and swaps the pair
 * through the tray. The backend prices whichever ids a request names, so the premium on the screen
 * tells which pair is shown: 1,000 stands for A and 3,000 for C. Each test sets its replies before
 * the screen opens, as the first request follows from that.
 */
import { act, fireEvent, screen, within } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests, type SentRequest } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { appLangs } from '@/core/constants'

import { SearchSettingService } from '../service'
import ComparatorProducts from './ComparatorProducts'

const plan = (planId: string) => ({
  planId,
  productId: planId,
  subCategoryId: '2',
  productNameEn: `Plan ${planId}`,
})
const [a, b, c] = [plan('A'), plan('B'), plan('C')]

/**
 * Takes the first of several buttons that match, such as the Delete of each plan. The async act
 * lets the updates that follow a press finish.
 */
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.click(screen.getAllByRole('button', { name })[0] as HTMLElement))
/**
 * Looks inside the dialog only, since the name of a plan may stand in the comparison behind it
 * too.
 */
const choose = (plan: string) =>
  act(async () => void fireEvent.click(within(screen.getByRole('dialog')).getByText(plan)))

const premiums: Record<string, number> = { A: 1_000, B: 2_000, C: 3_000 }
/**
 * The ids that a request asks to compare; the tests tell the pairs apart by the first of them.
 */
const compared = ({ body }: SentRequest) => (body as { ProductCodeList: string[] }).ProductCodeList
const answerOf = (ids: string[]) => ({
  body: { ProductList: ids.map((id) => ({ CarrierId: 'BMI', CarrierPlanId: id, Premium: premiums[id] })) },
})

/**
 * The shortlist outlives a screen, so it is emptied before the three plans are added. Adding a
 * plan that is still there would take it off.
 */
async function open() {
  OfflineSettingService.changeLang(appLangs[0])
  SearchSettingService.clearAllAddedItemOnShortlist()
  for (const one of [a, b, c]) SearchSettingService.willAddItemsToShortlist(one)
  renderScreen('ComparatorProducts', ComparatorProducts, { compareItems: [a, b] })
  await settle()
}

async function chooseBAndC() {
  await press('Shortlisted Policies')
  await choose('Plan B')
  await choose('Plan C')
  await press('Compare')
  await settle()
}

test('another pair takes the place of the first, whose answer comes too late', async () => {
  let answerFirst = () => {}
  answerRequests({
    compareProduct: (request) => {
      const ids = compared(request)
      // Only the pair that starts with A has to wait; B and C are answered at once.
      if (ids[0] !== 'A') return answerOf(ids)
      return new Promise((resolve) => {
        answerFirst = () => resolve(answerOf(ids))
      })
    },
    '': { body: {} },
  })
  await open()
  await chooseBAndC()
  // The answer for A and B arrives once B and C are shown. If it were taken up, 1,000 would be
  // back.
  await act(async () => answerFirst())
  await settle()
  expect(screen.getByText('3,000')).toBeTruthy()
  expect(screen.queryByText('1,000')).toBeNull()
})

test('without an answer there are no figures, and there is another try', async () => {
  answerRequests({
    compareProduct: (request) =>
      compared(request)[0] === 'A' ? answerOf(compared(request)) : { status: 404 },
    '': { body: {} },
  })
  await open()
  expect(screen.getByText('1,000')).toBeTruthy()
  await chooseBAndC()
  expect(screen.queryByText('1,000')).toBeNull()
  // Replaces the 404 before the button is pressed, so that the second try for the same pair
  // succeeds.
  answerRequests({ compareProduct: (request) => answerOf(compared(request)), '': { body: {} } })
  await press('Try Again')
  await settle()
  expect(screen.getByText('3,000')).toBeTruthy()
})

test('the comparison stays when the last plan leaves the shortlist', async () => {
  answerRequests({ compareProduct: (request) => answerOf(compared(request)), '': { body: {} } })
  await open()
  await press('Shortlisted Policies')
  // Each press takes off the plan that is first at that moment, so three presses empty the list.
  for (let left = 3; left > 0; left -= 1) await press(/^Delete/)
  await settle()
  expect(screen.getByText('1,000')).toBeTruthy()
  expect(screen.queryByRole('button', { name: 'Compare' })).toBeNull()
})
