/*
 * Checks which files a claimant has to send again, which codes are free for more, and how
 * treatments are named.
 */
import { I18n } from '@/i18n'

import { getDocumentNeedUpdate } from './documents'
import { getClaimTreatmentType } from './treatments'

test('of each kind of document the first file wanted again counts', () => {
  // File 3 comes after file 2 in the same kind, file 4 isn't wanted and 'unknown' isn't a claim
  // code, so only file 2 is left. CD_016 holds a file and is no longer free.
  const documents = {
    CD_003: [
      { id: 1, isUpdateNeeded: false },
      { id: 2, isUpdateNeeded: true },
      { id: 3, isUpdateNeeded: true },
    ],
    CD_016: [{ id: 4, isUpdateNeeded: false }],
    unknown: [{ id: 5, isUpdateNeeded: true }],
  }
  expect(getDocumentNeedUpdate(documents)).toEqual({
    listDocumentNeedUpdate: [{ id: 2, isUpdateNeeded: true }],
    listOtherDocumentUpdate: ['CD_017', 'CD_018', 'CD_019', 'CD_020'],
  })
})

test('a treatment is named after the reason of the claim', () => {
  I18n.setLanguage('en')
  const name = (reason: string) => getClaimTreatmentType('outpatientTreatment', reason)
  expect(name('HEALTH_GENERAL_IDM')).toBe('Out-patient due to illness/ disease')
  expect(name('HEALTH_ACCIDENT')).toBe('Out-Patient treatment')
  expect(name('HEALTH_GENERAL_MAT')).toBe('')
  expect(name('OTHER')).toBe('')
})
