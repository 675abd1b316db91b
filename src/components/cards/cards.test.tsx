/*
 * Checks by role and name that benefit details open and close, and that a tracker marks its
 * present step. `renderInApp` draws the component, and `press` clicks a button found by its name.
 */
import { fireEvent, screen } from '@testing-library/react'

import { I18n } from '@/i18n'

import { renderInApp } from '../testing/renderInApp'
import { BenefitPart, BenefitRow, Tracker } from '.'

// The button names below are English, so the language has to be set before each test.
beforeEach(() => I18n.setLanguage('en'))

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))

test('the details of a benefit are there once they are asked for', () => {
  renderInApp(
    <BenefitRow icon={0} name="Surgery">
      <BenefitPart name="Room and board" />
    </BenefitRow>,
  )
  // `queryByText` gives null where `getByText` would throw, so absence can be tested.
  expect(screen.queryByText('Room and board')).toBeNull()
  press('More Details: Surgery')
  expect(screen.getByText('Room and board')).toBeTruthy()
  press('Hide Details: Surgery')
  expect(screen.queryByText('Room and board')).toBeNull()
})

test('a benefit without details offers none', () => {
  renderInApp(<BenefitRow icon={0} name="Surgery" />)
  expect(screen.queryByRole('button')).toBeNull()
})

test('a tracker tells which step is the present one', () => {
  renderInApp(
    <Tracker
      steps={[
        { title: 'Sent', state: 'done' },
        { title: 'Refused', state: 'refused' },
        { title: 'Paid', state: 'off' },
      ]}
    />,
  )
  const present = screen
    .getAllByRole('listitem')
    .filter((step) => step.getAttribute('aria-current') === 'step')
  // The number in the disc and the title run together in the text. A refused step counts as
  // present although none has the state `now`.
  expect(present.map(({ textContent }) => textContent)).toEqual(['2Refused'])
})
