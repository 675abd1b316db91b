/*
 * Opens the wishlist after a faulty reply and then tries again with a good one. An empty list may
 * be announced only when the backend really sent one.
 */
import { fireEvent, screen } from '@testing-library/react'

import { OfflineSettingService } from '@/backend'
import { answerRequests } from '@/backend/testing'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { appLangs } from '@/core/constants'

import Wishlist from './Wishlist'

/**
 * The catalogue loads in both rounds, so the wishlist reply alone makes the difference.
 */
const catalogue = { body: { data: [{ planId: '1', productId: 'A', productNameEn: 'Gold' }] } }

test.each<[string, object]>([
  ['an outage', { status: 503 }],
  ['an answer without a list', { body: { data: {} } }],
])('after %s nobody is told that nothing was wished for', async (_, fault) => {
  OfflineSettingService.changeLang(appLangs[0])
  answerRequests({ 'wish-list': fault, 'plan-level': catalogue, '': { body: {} } })
  renderScreen('Wishlist', Wishlist)
  await settle()
  expect(screen.queryByText('Wishlist is empty')).toBeNull()

  // Now the list is there and empty, which is an answer, unlike the two faults.
  answerRequests({
    'wish-list': { body: { data: { wishList: [] } } },
    'plan-level': catalogue,
    '': { body: {} },
  })
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }))
  await settle()
  expect(screen.getByText('Wishlist is empty')).toBeTruthy()
})
