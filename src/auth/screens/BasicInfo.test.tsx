/*
 * Follows a name from its source, a social profile or the keyboard, to the parameters of the next
 * screen.
 */
import { I18n } from '@/i18n'

import { openScreen, press, shownScreen, type } from '@/components/testing/screens'
import BasicInfo from './BasicInfo'

beforeEach(() => I18n.setLanguage('en'))

// The hyphen, the apostrophe and the digit go without leaving a gap, so "linh-trang" becomes one
// word.
test('a name from a social account keeps only what names are written with', async () => {
  const userInfor = { name: 'linh-trang o’neil 2', isMale: true }
  await openScreen('BasicInfo', BasicInfo, { phoneNumber: '0912345678', userInfor })
  await press('Continue')
  expect(shownScreen()).toMatchObject({ name: 'CreatePassword', params: { name: 'Linhtrang Oneil' } })
})

// Continue is pressed without ending the editing, so goOn itself has to trim and capitalize.
test('the name is taken as it stands, also while it is still being typed', async () => {
  await openScreen('BasicInfo', BasicInfo, { phoneNumber: '0912345678' })
  await type('Full Name', ' nguyễn văn_an3 ')
  await press('Continue')
  expect(shownScreen()).toMatchObject({
    name: 'CreatePassword',
    params: { phoneNumber: '0912345678', name: 'Nguyễn Vănan', gender: 'Male', email: '' },
  })
})
