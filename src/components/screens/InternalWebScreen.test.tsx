/*
 * Opens the web screen and reads the address from its iframe, to check when a page is shown and
 * which addresses are refused.
 */
import { act, screen } from '@testing-library/react'

import { renderScreen } from '@/components/testing/renderScreen'
import { globalGoBack, globalNavigate } from '@/core/navigation'

import InternalWebScreen from './InternalWebScreen'

const open = (addressUrl?: string) => renderScreen('InternalWebScreen', InternalWebScreen, { addressUrl })

/**
 * Undefined means that there is no iframe at all; one without a `src` would give null and fail the
 * checks below.
 */
const address = () => document.querySelector('iframe')?.getAttribute('src')

test('a page lives only while its screen is on top', () => {
  open('https://partner.example/terms')
  expect(address()).toBe('https://partner.example/terms')
  act(() => globalNavigate('FAQ'))
  expect(address()).toBeUndefined()
  act(() => globalGoBack())
  expect(address()).toBe('https://partner.example/terms')
})

test.each([undefined, '', 'javascript:alert(1)', 'file:///etc/hosts'])('%j opens nothing', (addressUrl) => {
  open(addressUrl)
  // Shows that the screen itself was drawn, so the missing iframe can't come from an empty render.
  expect(screen.getByRole('banner')).toBeTruthy()
  expect(address()).toBeUndefined()
})
