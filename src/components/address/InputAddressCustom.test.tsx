/*
 * Tests an address field that starts from `profileAddress` and then holds the user's choices
 * itself: the screen follows a choice although the owner passes nothing back. Beside `onChange`,
 * the tests watch `onCBLenOfWards`, which is told how many wards there are to choose from.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react'

import { administrativeUnits } from '@/backend/data/administrativeUnits'
import { I18n } from '@/i18n'

import { renderInApp } from '../testing/renderInApp'
import { readUnits, type Address } from './address'
import * as builtInUnits from './builtInUnits'
import { InputAddressCustom } from './InputAddressCustom'

// Loading is mocked with the backend's table; counts such as the 14 wards below depend on it.
jest.spyOn(builtInUnits, 'loadBuiltInUnits').mockResolvedValue(readUnits(administrativeUnits))

const home: Address = { city: '01', district: '001', ward: '00001', addressLine1: '12 Hoe Nhai' }

beforeEach(() => I18n.setLanguage('en'))

function open(profileAddress?: Partial<Address>) {
  const onChange = jest.fn()
  const onWards = jest.fn()
  // Called without an address it takes the one `open` was given; `show` renders the same field
  // again with another, like a profile that arrives late.
  const field = (address = profileAddress) => (
    <InputAddressCustom
      label="Address"
      profileAddress={address}
      onChange={onChange}
      onCBLenOfWards={onWards}
    />
  )
  const { rerender } = renderInApp(field())
  return { onChange, onWards, show: (address: Partial<Address>) => rerender(field(address)) }
}

const part = (name: string) => screen.getByRole('combobox', { name })
const reads = (name: string, text: string) => waitFor(() => expect(part(name).textContent).toBe(text))
const street = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Address Detail' }).value

function choose(name: string, unit: string) {
  fireEvent.click(part(name))
  fireEvent.click(screen.getByRole('radio', { name: unit }))
}

test('shows the address of the profile and tells nobody', async () => {
  const { onChange, onWards } = open(home)
  await reads('City / Province', 'Thành phố Hà Nội')
  await reads('District', 'Quận Ba Đình')
  await reads('Ward', 'Phường Phúc Xá')
  expect(street()).toBe('12 Hoe Nhai')
  // Only the last call counts, as the number may be reported before the units have arrived.
  expect(onWards).toHaveBeenLastCalledWith(14)
  // Filling in the profile is no change by the user, so the owner must not hear of it.
  expect(onChange).not.toHaveBeenCalled()
})

test('a profile with a unit missing fills in nothing, one with an unknown unit all the rest', async () => {
  const { show } = open({ city: '01', addressLine1: '12 Hoe Nhai' })
  expect(street()).toBe('')
  // All units are given now, so the profile is taken over. Code 99999 is not in the table and
  // leaves just the ward at its hint.
  show({ ...home, ward: '99999' })
  await reads('District', 'Quận Ba Đình')
  await reads('Ward', 'Ward')
  expect(street()).toBe('12 Hoe Nhai')
})

test('another province leaves no district and ward, but the street', async () => {
  const { onChange, onWards } = open(home)
  await reads('City / Province', 'Thành phố Hà Nội')
  choose('City / Province', 'Tỉnh Hà Giang')
  expect(onChange).toHaveBeenCalledWith({ ...home, city: '02', district: '', ward: '' })
  await reads('District', 'District')
  await reads('Ward', 'Ward')
  // Without a district there are no wards to count.
  expect(onWards).toHaveBeenLastCalledWith(0)
  expect(street()).toBe('12 Hoe Nhai')
})

test('a profile that arrives later does not undo what the user has chosen', async () => {
  const { onChange, show } = open(home)
  await reads('Ward', 'Phường Phúc Xá')
  choose('Ward', 'Phường Trúc Bạch')
  // Only the street differs from the first profile, yet its old ward must not replace the chosen
  // one.
  show({ ...home, addressLine1: '1 Trang Tien' })
  await reads('Ward', 'Phường Trúc Bạch')
  // Compared with the street last reported, not with a fixed text: screen and owner have to agree.
  expect(street()).toBe(onChange.mock.lastCall[0].addressLine1)
})

test('the districts of another province are not searched for the earlier text', async () => {
  open(home)
  await reads('District', 'Quận Ba Đình')
  fireEvent.click(part('District'))
  fireEvent.change(screen.getByPlaceholderText('Enter district to search'), { target: { value: 'dinh' } })
  expect(screen.getAllByRole('radio')).toHaveLength(1)
  // Closed without a choice, so the typed text is what the new province has to clear.
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  choose('City / Province', 'Tỉnh Hà Giang')
  fireEvent.click(part('District'))
  expect(screen.getByRole('radio', { name: 'Huyện Đồng Văn' })).toBeTruthy()
})
