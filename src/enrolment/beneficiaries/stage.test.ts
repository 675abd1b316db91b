/*
 * Tests when the beneficiaries count as fully told, and what skipping them leaves in the form.
 * Both start from a journey opened with sections made by `person`, and the dialog is answered from
 * the test through `answerQuestion`.
 */
import { addMonths, today } from '@/core/day'
import { answerQuestion } from '@/core/questions'
import type { SectionEntry } from '@/sections'

import '../fields'
import '../journey/members'
import { application, keepJourney } from '../journey/state'
import { areBeneficiariesTold } from './isTold'
import { skipBeneficiaries } from './ways'

/**
 * Kinds without a given value still get an entry, so the form has the field but finds it empty.
 */
const person = (place: number, values: Record<string, unknown> = {}): SectionEntry[] => [
  { id: `beneficiarySection_${place}`, type: 'headline', params: { isUsed: place === 0 } },
  ...['Relation', 'FullName', 'DateOfBirth', 'Gender', 'NationalId', 'BirthCertificate'].map((kind) => ({
    id: `beneficiary${kind}_${place}`,
    value: values[kind],
  })),
]
const open = (...fields: SectionEntry[]) =>
  keepJourney({
    processId: 'P',
    applicationStage: 'IDENTITY',
    currentStage: 'TER_BeneficiaryInformation',
    carrierId: 'FWD',
    carrierPlanId: '20001_1',
    fields: [{ id: 'beneficiaries' }, ...fields],
  })
const valueOf = (id: string) => application.list().find((entry) => entry.id === id)?.value

// The rows circle the age limits: at 18 the birth certificate no longer does, at 14 either paper
// does, and at 13 the national id doesn't yet.
test.each([
  [18, { BirthCertificate: '1/2008' }, false],
  [18, { NationalId: '001090012345' }, true],
  [14, { BirthCertificate: '1/2008' }, true],
  [14, { NationalId: '001090012345' }, true],
  [13, { NationalId: '001090012345' }, false],
  [13, { BirthCertificate: '1/2008' }, true],
])('at %i years with %j', (years, papers, isTold) => {
  // Born exactly that many years ago today: 14 years are -168 months, so the limits are tried on
  // the birthday itself.
  open(...person(0, { Relation: '4', DateOfBirth: addMonths(today(), -12 * years), ...papers }))
  expect(areBeneficiariesTold(application)).toBe(isTold)
})

test('who was named before is asked about again, and of nobody anything is sent once that is skipped', async () => {
  open(...person(0, { Relation: '2', FullName: 'Hùng' }), ...person(1, { Relation: '4', Gender: 'F' }))
  // The second section was opened with `isUsed` false, yet counts as used because something had
  // been told of that person.
  expect(application.get('beneficiarySection_1')).toBe(true)

  // Not awaited yet: the call waits for the dialog, so awaiting it before the answer would never
  // end.
  const closing = skipBeneficiaries()
  // An undefined answer stands for no consent, and what was told must survive it.
  answerQuestion('PopupStopRegisterBeneficiary', undefined)
  await closing
  expect(valueOf('beneficiaryFullName_0')).toBe('Hùng')

  const skipping = skipBeneficiaries()
  answerQuestion('PopupStopRegisterBeneficiary', true)
  await skipping
  // The filter also lets a 0 drop out, which is why the count is checked separately below.
  const values = application.list().filter(({ value }) => value)
  expect(values).toEqual([])
  expect(valueOf('beneficiaries')).toBe(0)
})
