/*
 * Checks how a comma-separated list of country ids becomes a line of names, first from the
 * built-in countries, then with published ones on top.
 */
import { OfflineSettingService } from '@/backend'
import { I18n } from '@/i18n'

import { getNameOfDestinationCountry } from './countries'

// Names keep the order of the ids. The unknown 999 is left out, and '--' appears when no name
// remains.
test.each([
  ['12,110', 'Australia, Korea, Republic of (South Korea)'],
  ['233,999,1', 'Zimbabwe, Albania'],
  ['999', '--'],
  ['', '--'],
])('the destinations "%s" are %s', (ids, names) => {
  expect(getNameOfDestinationCountry(ids)).toBe(names)
})

test('what is published comes before what is built in', () => {
  const published = [
    { id: '12', nameEn: 'Australia', nameVi: 'Úc' },
    { id: '999', nameEn: 'Atlantis', nameVi: 'Atlantis' },
  ]
  // The list is published as JSON text inside `_value`. It lacks id 1, so Albania must still come
  // from the built-in countries.
  OfflineSettingService.setRemoteConfig({ destinationsJson: { _value: JSON.stringify(published) } })
  I18n.setLanguage('vi')
  expect(getNameOfDestinationCountry('999,12,1')).toBe('Atlantis, Úc, Albania')
})
