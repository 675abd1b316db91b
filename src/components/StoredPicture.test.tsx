/*
 * Follows one picture from a failed load to words and back to an image.
 */
import { fireEvent, render, screen } from '@testing-library/react'

import { I18n } from '@/i18n'

import { StoredPicture } from './StoredPicture'

test('a picture that can’t be had says so, and is loaded again by a press', () => {
  I18n.setLanguage('en')
  render(<StoredPicture source={{ uri: 'https://cdn.example/bill.png' }} name="Bill" />)
  // No real picture is loaded in the test, so the failure is fired by hand.
  fireEvent.error(screen.getByRole('img', { name: 'Bill' }))
  expect(screen.queryByRole('img')).toBeNull()
  fireEvent.click(screen.getByRole('button', { name: 'Bill: Not loaded. Try Again' }))
  expect(screen.getByRole('img', { name: 'Bill' })).toBeTruthy()
  expect(screen.queryByText(I18n.pictureNotLoaded)).toBeNull()
})
