/*
 * Tests the field with an owner that keeps the address in state, so each choice comes back as a
 * new `value`. The units are mocked and arrive asynchronously, which is why most tests wait for a
 * name to be shown before they go on.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'
import { useState } from 'react'

import { administrativeUnits } from '@/backend/data/administrativeUnits'
import { I18n } from '@/i18n'

import { renderInApp } from '../testing/renderInApp'
import { readUnits, type Address } from './address'
import { AddressField } from './AddressField'
import * as builtInUnits from './builtInUnits'

// Answers with the backend's table, so the codes and names used below have to exist there.
jest.spyOn(builtInUnits, 'loadBuiltInUnits').mockResolvedValue(readUnits(administrativeUnits))

const home: Address = { city: '01', district: '001', ward: '00001', addressLine1: '12 Hoe Nhai' }

beforeEach(() => I18n.setLanguage('en'))

/**
 * The returned mock has the owner's setter as its implementation: a call is recorded and applied
 * as well.
 */
function open(first: Address) {
  const onChange = jest.fn()
  function Owner() {
    const [address, setAddress] = useState(first)
    onChange.mockImplementation(setAddress)
    return <AddressField label="Address" value={address} onChange={onChange} />
  }
  renderInApp(<Owner />)
  return onChange
}

const part = (name: string) => screen.getByRole('combobox', { name })
/**
 * A part with no known unit reads as its hint, so `reads('Ward', 'Ward')` means that none is
 * shown.
 */
const reads = (name: string, text: string) => waitFor(() => expect(part(name).textContent).toBe(text))
const street = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Address Detail' }).value

function choose(name: string, unit: string) {
  fireEvent.click(part(name))
  fireEvent.click(screen.getByRole('radio', { name: unit }))
}

test('an address is shown as far as its units are known, and nobody is told', async () => {
  const onChange = open({ ...home, ward: '99999' })
  await reads('City / Province', 'Thành phố Hà Nội')
  await reads('District', 'Quận Ba Đình')
  await reads('Ward', 'Ward')
  expect(street()).toBe('12 Hoe Nhai')
  expect(onChange).not.toHaveBeenCalled()
})

test('an empty list says what is to be chosen first', () => {
  open({ ...home, city: '', district: '', ward: '' })
  // District and city are both missing; the message names the city, the upper one.
  fireEvent.click(part('Ward'))
  expect(screen.getByText(I18n.chooseCityFirst)).toBeTruthy()
})

test('a district without wards offers none', async () => {
  open({ ...home, city: '31', district: '318', ward: '' })
  await reads('District', 'Huyện Bạch Long Vĩ')
  expect(part('Ward').getAttribute('aria-disabled')).toBe('true')
  expect(part('District').getAttribute('aria-disabled')).not.toBe('true')
})

test('another province leaves no district and ward, but the street', async () => {
  const onChange = open(home)
  await reads('City / Province', 'Thành phố Hà Nội')
  choose('City / Province', 'Tỉnh Hà Giang')
  expect(onChange).toHaveBeenCalledWith({ ...home, city: '02', district: '', ward: '' })
  await reads('District', 'District')
  await reads('Ward', 'Ward')
  expect(street()).toBe('12 Hoe Nhai')
})

test('the districts of another province are not searched for the earlier text', async () => {
  open(home)
  await reads('District', 'Quận Ba Đình')
  fireEvent.click(part('District'))
  // Typed without marks, this still finds "Quận Ba Đình", and nothing else in the province.
  fireEvent.change(screen.getByPlaceholderText('Enter district to search'), { target: { value: 'dinh' } })
  expect(screen.getAllByRole('radio')).toHaveLength(1)
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  // The province is part of the district field's key, so that field is mounted anew with an empty
  // search. Were "dinh" kept, "Huyện Đồng Văn" would not be listed.
  choose('City / Province', 'Tỉnh Hà Giang')
  fireEvent.click(part('District'))
  expect(screen.getByRole('radio', { name: 'Huyện Đồng Văn' })).toBeTruthy()
})
