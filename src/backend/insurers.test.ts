/*
 * Checks how an insurer's name and phone number are found: built-in names come first, then the
 * held carrier list in the current language, and a code unknown to both, even one differing only
 * in case, gives an empty text.
 */
import { contactHotline } from '@/core/constants'
import { I18n } from '@/i18n'

import { getPartnerPhone, getPartnerText } from './insurers'
import { holdMasterData } from './masterData'

// CHUBB has no built-in name, so its rows depend on this list.
beforeAll(() =>
  holdMasterData({
    carriersMaster: [
      { Id: '9', Code: 'CHUBB', Description: 'Chubb Insurance', VN_Description: 'Bảo hiểm Chubb' },
    ],
  }),
)

test.each([
  ['en', 'BMI', 'Bao Minh'],
  ['vi', 'BMI', 'Bảo Minh'],
  ['en', 'CHUBB', 'Chubb Insurance'],
  ['vi', 'CHUBB', 'Bảo hiểm Chubb'],
  ['vi', 'bmi', ''],
  ['vi', undefined, ''],
] as const)('in "%s" the insurer %s is called "%s"', (language, code, name) => {
  I18n.setLanguage(language)
  expect(getPartnerText(code)).toBe(name)
})

test('an insurer without a number of its own is reached through the app’s hotline', () => {
  expect(getPartnerPhone('MIC')).toBe(contactHotline)
})
