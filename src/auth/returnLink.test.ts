/*
 * Checks which address a guest's last session leads to, by watching what is handed to the
 * platform's links.
 */
import { OfflineSettingService } from '@/backend'
import { links } from '@/platform/links'

import { handleCreateLinking } from './returnLink'

const open = jest.spyOn(links, 'open').mockResolvedValue(true)
/**
 * The slash in the product ID is there to show that it arrives as %2F and doesn't split the path.
 */
const data = { carrierProductCategory: '1', carrierProductSubCategory: '12', productId: 'A/B', planId: '9' }
const path = 'categories/1/sub-categories/12/products/A%2FB/plans/9'

// Forgets the calls but keeps the stub; the last test counts on an empty record.
beforeEach(() => open.mockClear())

test('leads a guest back to the plan they looked at', () => {
  handleCreateLinking({ from: 'JourneyStartFromPlanDetail', data })
  expect(open).toHaveBeenLastCalledWith(`tavaro24://app/old-plan-detail/${path}`)

  const generalSetting = { _value: JSON.stringify({ productsR2: ['A/B'] }) }
  OfflineSettingService.setRemoteConfig({ generalSetting })
  handleCreateLinking({ from: 'JourneyStartFromPlanDetail', data })
  expect(open).toHaveBeenLastCalledWith(`tavaro24://app/old-plan-detail-special/${path}`)
})

test('leads nowhere from elsewhere', () => {
  handleCreateLinking(undefined)
  handleCreateLinking({ from: 'JourneyStartFromResumePopup', data })
  expect(open).not.toHaveBeenCalled()
})
