/*
 * Checks that an insurer's name comes from the app's own table before the carriers, and that its
 * phone number falls back to the hotline.
 */
import { I18n } from '@/i18n'

import { contactHotline } from './constants'
import { getPartnerPhone, getPartnerText } from './insurers'

const carriers = [{ Code: 'CHUBB', Description: 'Chubb Insurance', VN_Description: 'Bảo hiểm Chubb' }]

test('insurers are named in the current language', () => {
  I18n.setLanguage('en')
  expect(getPartnerText('BMI')).toBe('Bao Minh')
  expect(getPartnerText('CHUBB', carriers)).toBe('Chubb Insurance')
  I18n.setLanguage('vi')
  // The table holds functions, so the name is read at each call and follows a change of language.
  expect(getPartnerText('BMI')).toBe('Bảo Minh')
  expect(getPartnerText('CHUBB', carriers)).toBe('Bảo hiểm Chubb')
})

test('an insurer nobody knows has no name', () => {
  // Codes are matched with their case, so "bmi" doesn't find "BMI".
  expect(getPartnerText('bmi', carriers)).toBe('')
  expect(getPartnerText(undefined)).toBe('')
})

test('an insurer without a number of its own is reached through the app’s hotline', () => {
  expect(getPartnerPhone('MIC')).toBe(contactHotline)
})
