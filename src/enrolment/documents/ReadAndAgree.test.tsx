/*
 * Checks that a document can be agreed to only at its end, and no longer once it has failed. The
 * PDF view is replaced by one that draws nothing and leaves its latest props in `shown`, through
 * which the test turns pages and reports errors.
 */
import { act, fireEvent, screen } from '@testing-library/react'

import { renderScreen } from '@/components/testing/renderScreen'
import { currentRouteName, ScreenEnum } from '@/core/navigation'
import { I18n } from '@/i18n'
import type { PdfViewProps } from '@/platform/pdfView'

import '../fields'
import { application, keepJourney } from '../journey/state'
import IllustrationAndFormScreen from '../screens/IllustrationAndForm'
import { fieldsOf, journeyOf } from '../testing'

let shown: PdfViewProps
jest.mock('@/platform/pdfView', () => ({
  PdfView: (props: PdfViewProps) => {
    shown = props
    return null
  },
}))

test('each document is read to its end before anybody agrees to it', () => {
  const field = 'isAgreeIllustrationAndApplicationForm'
  keepJourney({
    ...journeyOf('20001'),
    fields: fieldsOf({ [field]: 'N', applicationFormLink: '/a/form.pdf' }),
  })
  renderScreen(ScreenEnum.IllustrationAndApplicationFormScreen, IllustrationAndFormScreen)
  const agree = () => screen.getByRole('button', { name: I18n.okIAgree })
  const isClosed = () => agree().getAttribute('aria-disabled') === 'true' || agree().hasAttribute('disabled')
  // Reads `shown` at each call, so it uses the callbacks of the latest render.
  const turnTo = (page: number) => act(() => shown.onPageChanged?.(page, 5))

  expect(isClosed()).toBe(true)
  turnTo(3)
  expect(isClosed()).toBe(true)
  // Page 4 of 5 is enough, as 4 >= 5 - 1; page 3 wasn't.
  turnTo(4)
  fireEvent.click(agree())

  expect(shown.source.uri).toContain('form.pdf')
  // The next document starts unread, whatever was turned before.
  expect(isClosed()).toBe(true)
  turnTo(5)
  // A failure takes back what page 5 had opened.
  act(() => shown.onError?.())
  expect(isClosed()).toBe(true)
  expect(application.get(field)).toBe(false)
  turnTo(5)
  fireEvent.click(agree())
  expect(application.get(field)).toBe(true)
  expect(currentRouteName()).toBe('IllustrationAndApplicationFormScreen')
})
