/*
 * Mounts a bare home screen that does nothing but run `useAnnouncements`, fills the store, moves a
 * fake clock on, and reads the current route or the popups in the store to see what was told. A
 * popup holds back the rest until it is closed, and an opened screen does so until the user goes
 * back, so the tests clear the way before they wait for the next one.
 */
import { act } from '@testing-library/react'

import { OfflineSettingSelector, OfflineSettingService } from '@/backend'
import { renderScreen } from '@/components/testing/renderScreen'
import { globalGoBack, navigationRef } from '@/core/navigation'
import { endSession } from '@/core/session'
import { RootStore } from '@/core/state'
import { updatePolicies } from '@/policies'
import { setRenewalCampaign } from '@/renewals'

import { useAnnouncements } from './useAnnouncements'

function Home() {
  useAnnouncements()
  return null
}

const renderHome = () => renderScreen('Home', Home)
/**
 * A second is longer than the longest wait in the table, 600 ms. The async form also lets promises
 * settle between timers.
 */
const wait = (milliseconds = 1000) => act(() => jest.advanceTimersByTimeAsync(milliseconds))
const shown = () => navigationRef.getCurrentRoute()?.name
const screenCover = () => OfflineSettingSelector.popupCrackedScreenSelector(RootStore.getState())
const company = () => OfflineSettingSelector.popupWelcomeTavFromCompanySelector(RootStore.getState())

/**
 * Passes every check of `findProposal`; the tests below spoil one field at a time.
 */
const proposal = {
  source: 'AGENT_APP',
  carrierProductId: 'CSP',
  proposalNumber: 'S1',
  agentPublishDate: '2025-03-05T01:00:00',
}
const fromCompany = (proposalNumber: string, companyName: string) => ({
  proposalNumber,
  welcomeSelfEmployedProtection: true,
  policyHolder: { companyName },
})

// Must come before anything is rendered, so that the hook's timers and the check of the proposal's
// day both use the fake clock.
beforeEach(() => jest.useFakeTimers({ now: new Date('2025-03-05T08:00:00Z') }))
afterEach(() => {
  endSession('clear')
  // The numbers of welcomed proposals are kept in storage, outside the store; left there, "C1" of
  // one test would count as welcomed in the next.
  localStorage.clear()
  jest.useRealTimers()
})

test('everything is told one after the other', async () => {
  OfflineSettingService.setShowWelcomeFromDravik(true)
  setRenewalCampaign({ renewablePolicies: [{}] })
  updatePolicies({ all: [proposal, fromCompany('C1', 'Phở 24')] })
  renderHome()
  expect(shown()).toBe('Home')

  await wait()
  expect(shown()).toBe('WelcomeDravikUserScreenComponent')
  // Waiting again shows that nothing comes on top of an open screen: Home has lost the focus, so
  // the hook has no next announcement.
  await wait()
  expect(shown()).toBe('WelcomeDravikUserScreenComponent')
  await act(async () => globalGoBack())

  await wait()
  expect(shown()).toBe('RenewalLotteryPoliciesScreen')
  // The cover was due from the start, but it stands lower in the table and must wait its turn.
  expect(screenCover()).toBeUndefined()
  await act(async () => globalGoBack())

  await wait()
  expect(screenCover()).toMatchObject({ isShowPopup: true, proposalNumber: 'S1', extraData: proposal })
  expect(company().isShowPopup).toBe(false)
  // Closes the popup by leaving out `isShowPopup`, but keeps the number, by which "S1" is known as
  // offered.
  act(() => OfflineSettingService.setPopupCrackedScreen({ proposalNumber: 'S1' }))

  await wait()
  expect(company()).toEqual({ isShowPopup: true, companyName: 'Phở 24' })
})

// The hook remembers what it told for as long as it is mounted, so "Two" is still due after "One"
// but waits for the next mount. The third visit finds both numbers stored and reads the '' left by
// closing the popup.
test('each policy of a company is welcomed at a visit of its own, and once', async () => {
  updatePolicies({ all: [fromCompany('C1', 'One'), fromCompany('C2', 'Two')] })
  const welcomed: string[] = []
  for (let visit = 0; visit < 3; visit++) {
    const { unmount } = renderHome()
    await wait()
    welcomed.push(company().companyName)
    act(() =>
      OfflineSettingService.onShowPopupWellcomeTavFromEmployee({ isShowPopup: false, companyName: '' }),
    )
    await wait()
    expect(company().isShowPopup).toBe(false)
    unmount()
  }
  expect(welcomed).toEqual(['One', 'Two', ''])
})

test.each([
  ['of another day', { ...proposal, agentPublishDate: '2025-03-04T10:00:00' }],
  ['without a day', { ...proposal, agentPublishDate: null }],
  ['of another product', { ...proposal, carrierProductId: '30001' }],
  ['bought in the app', { ...proposal, source: '' }],
])('a proposal %s is not offered', async (_, policy) => {
  updatePolicies({ all: [policy] })
  renderHome()
  await wait()
  expect(screenCover()).toBeUndefined()
})

// Five in the morning at +07:00 is still 22:00 of 4 March in UTC, so a day taken from UTC would
// offer "S0". That one also stands first in the list, so the search has to pass over it.
test("today's proposal is offered, by the user's clock and whatever lies before it", async () => {
  jest.setSystemTime(new Date('2025-03-05T05:00:00+07:00'))
  const yesterdays = { ...proposal, proposalNumber: 'S0', agentPublishDate: '2025-03-04T22:00:00' }
  updatePolicies({ all: [yesterdays, proposal] })
  renderHome()
  await wait()
  expect(screenCover()).toMatchObject({ extraData: proposal })
})

// Unmounting before the 600 ms are over clears the timer, so `tell` never runs.
test('nothing is told once the screen is gone', async () => {
  updatePolicies({ all: [proposal] })
  renderHome().unmount()
  await wait()
  expect(screenCover()).toBeUndefined()
})
