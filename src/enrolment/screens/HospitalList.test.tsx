/*
 * Renders the hospital list with a published title and two pictures, and checks the alternative
 * texts in the page inside the frame.
 */
import { OfflineSettingService } from '@/backend'
import { renderScreen } from '@/components/testing/renderScreen'
import { settle } from '@/components/testing/screens'
import { ScreenEnum } from '@/core/navigation'
import { I18n } from '@/i18n'

import { keepJourney } from '../journey/state'
import { journeyOf } from '../testing'
import HospitalList from './HospitalList'

test('whoever hears the list is told who reads out its pictures', async () => {
  I18n.setLanguage('en')
  // The quotation marks are the point: put unescaped into the alt attribute, they would end it
  // early.
  const published = { 'CN.6': { title: { en: 'Not "covered"' }, links: ['first', 'second'] } }
  OfflineSettingService.setRemoteConfig({ blacklistHospital: { _value: JSON.stringify(published) } })
  keepJourney(journeyOf('CN.6'))
  renderScreen(ScreenEnum.ConfirmationHospitalJourney, HospitalList, { fieldId: 'isHospitalList' })
  await settle()
  // Parsed as a browser would, so the names are compared after unescaping. Without a frame the
  // list is empty and the test fails.
  const { body } = new DOMParser().parseFromString(
    document.querySelector('iframe')?.srcdoc ?? '',
    'text/html',
  )
  const names = [...body.querySelectorAll('img')].map(({ alt }) => alt)
  expect(names).toEqual(
    [1, 2].map((page) => expect.stringContaining(`Not "covered", page ${page} of 2, as a picture`)),
  )
})
