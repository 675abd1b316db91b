/*
 * Works the date field through its dialog as a user would, finding controls by the names that are
 * read out. Form owns the value and prints it in an output element, whose role is status, so held
 * reads what the field really handed over.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'

import { I18n } from '@/i18n'

import { renderInApp } from '../testing/renderInApp'
import { DateField } from './DateField'

beforeEach(() => I18n.setLanguage('en'))

function Form({ first = '', ...range }: { first?: string; min?: string; max?: string }) {
  const [day, setDay] = useState(first)
  return (
    <>
      <DateField label="Date of birth" value={day} onChange={setDay} {...range} />
      <output>{day}</output>
    </>
  )
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }))
const open = () => fireEvent.click(screen.getByRole('combobox', { name: 'Date of birth' }))
const held = () => screen.getByRole('status').textContent

test('a day is looked up by year and month, and is the same text in every time zone', () => {
  renderInApp(<Form first="2000-02-29" />)
  open()
  press('2000')
  press('1999')
  // The year moved the page to 1999-02-28; this opens the months from there.
  press('February')
  press('March')
  press('1 March 1999')
  press('OK')
  expect(held()).toBe('1999-03-01')
})

test('another month undoes the choice, so that no day is taken by accident', () => {
  renderInApp(<Form first="2000-02-29" />)
  open()
  press('February')
  press('March')
  // Nothing is chosen now, so the field gets no day and keeps its old one.
  press('OK')
  expect(held()).toBe('2000-02-29')
})

test('an empty field offers the latest day allowed and none after it', () => {
  renderInApp(<Form max="2008-12-22" />)
  open()
  const isClosed = (name: string) =>
    screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true'
  expect(['22 December 2008', '23 December 2008'].map(isClosed)).toEqual([false, true])
  press('2008')
  expect(['2008', '2009'].map(isClosed)).toEqual([false, true])
  // 2008 is the year already shown, so the preselected 22 December survives and OK can take it.
  press('2008')
  press('OK')
  expect(held()).toBe('2008-12-22')
})

test('in a browser the keyboard goes along to the page that opens', () => {
  renderInApp(<Form first="2000-02-29" />)
  open()
  const year = screen.getByRole('button', { name: '2000' })
  // fireEvent.click does not move the focus as a real click may, so the button is focused by hand
  // before it disappears.
  act(() => year.focus())
  fireEvent.click(year)
  expect(screen.getByRole('dialog').contains(document.activeElement)).toBe(true)
})
