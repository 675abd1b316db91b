/*
 * Tests the split of the benefit, first as a plain check of two ratios, then by typing into the
 * page. Both work on the shared `application`, which the page reaches through `FormContext`.
 */
import { fireEvent, screen } from '@testing-library/react'

import { renderInApp } from '@/components/testing/renderInApp'
import { FormContext } from '@/forms'

import '../fields'
import { application, keepJourney } from '../journey/state'
import { isDivided, SharesPage } from './SharesPage'

const RATIOS = ['beneficiaryCompensationRatio_0', 'beneficiaryCompensationRatio_1'] as const
const open = (shares: unknown[]) =>
  keepJourney({
    processId: 'P',
    applicationStage: 'IDENTITY',
    currentStage: 'Compensation',
    fields: RATIOS.map((id, place) => ({ id, value: shares[place], required: true })),
  })

// A sum of 100 isn't enough: 100 and 0, or 110 and -10, fail because each share must be above
// zero.
test.each([
  [[60, 40], true],
  [['60', '40'], true],
  [[60, 30], false],
  [[60, 50], false],
  [[100, 0], false],
  [[110, -10], false],
  [[null, null], false],
])('shares of %j are all that is paid: %s', (shares, expected) => {
  open(shares)
  expect(isDivided(application)).toBe(expected)
})

test('whatever somebody receives, the other one receives the rest', () => {
  open([null, null])
  renderInApp(
    <FormContext value={application}>
      <SharesPage />
    </FormContext>,
  )
  // Types into one box and returns both ratios, so each expectation also covers the person who
  // wasn't typed for.
  const type = (place: number, text: string) => {
    const box = screen.getAllByRole('textbox')[place]
    if (box) fireEvent.change(box, { target: { value: text } })
    return RATIOS.map((id) => application.get<unknown>(id))
  }
  expect(type(1, '35')).toEqual([65, 35])
  expect(type(0, '90')).toEqual([90, 10])
  expect(type(0, '0')).toEqual([90, 10])
  // Clearing one box empties both; the null that is put reads back as undefined.
  expect(type(0, '')).toEqual([undefined, undefined])
})
