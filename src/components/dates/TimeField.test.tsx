/*
 * Works the time field through its dialog, with Form owning the value and printing it where held
 * can read it. What the clock shows is checked apart from what the field holds, as the two differ
 * until the choice is completed.
 */
import { fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'

import { I18n } from '@/i18n'

import { renderInApp } from '../testing/renderInApp'
import { TimeField } from './TimeField'

beforeEach(() => I18n.setLanguage('en'))

function Form({ first = '' }) {
  const [time, setTime] = useState(first)
  return (
    <>
      <TimeField label="Time" hint="Select time" value={time} onChange={setTime} />
      <output>{time}</output>
    </>
  )
}

const open = () => fireEvent.click(screen.getByRole('combobox', { name: 'Time' }))
/**
 * The selector leaves out other elements labelled "Time".
 */
const clock = () => screen.getByLabelText<HTMLInputElement>('Time', { selector: 'input' })
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const held = () => screen.getByRole('status').textContent

test('the clock opens on the answer, which stays until another one is completed', () => {
  renderInApp(<Form first="21:05" />)
  open()
  expect(clock().value).toBe('21:05')
  fireEvent.change(clock(), { target: { value: '08:30' } })
  press('Close')
  expect(held()).toBe('21:05')

  open()
  // The 08:30 that was put away is not kept: each opening starts from the answer.
  expect(clock().value).toBe('21:05')
  fireEvent.change(clock(), { target: { value: '08:30' } })
  press('Completed')
  expect(held()).toBe('08:30')
})

test('the clock of an empty field opens on the present time', () => {
  // Built from local parts, since the field reads local hours; month 5 is June.
  jest.useFakeTimers({ now: new Date(2025, 5, 18, 7, 4) })
  renderInApp(<Form />)
  open()
  press('Completed')
  expect(held()).toBe('07:04')
  jest.useRealTimers()
})
