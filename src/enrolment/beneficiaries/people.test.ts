/*
 * Tests adding and removing a beneficiary on the shared `application`, which `open` fills anew for
 * each test. The checks look both at the values the form gives and at the entries it lists. The
 * two imports without names are there for what loading them does.
 */
import type { SectionEntry } from '@/sections'

import '../fields'
import '../journey/members'
import { application, keepJourney } from '../journey/state'
import { addBeneficiary, countBeneficiaries, removeBeneficiary } from './people'

const open = (fields: SectionEntry[]) =>
  keepJourney({ processId: 'P', applicationStage: 'IDENTITY', currentStage: 'Identity', fields })

describe('beneficiaries', () => {
  // Only place 0 starts in use, so the form opens with one beneficiary although the fields of both
  // are there.
  const section = (place: number): SectionEntry[] => [
    { id: `beneficiarySection_${place}`, type: 'headline', params: { isUsed: place === 0 } },
    { id: `beneficiaryRelation_${place}`, required: true },
    { id: `beneficiaryFullName_${place}`, required: true },
    { id: `beneficiaryGender_${place}`, required: true },
  ]
  const sent = (id: string) => application.list().find((entry) => entry.id === id) as SectionEntry

  test('the second one moves up whole when the first is taken off', () => {
    open([{ id: 'beneficiaries' }, ...section(0), ...section(1)])
    // The entry says required, but that doesn't count while its section is unused; adding the
    // second person below brings it into force.
    expect(application.state('beneficiaryFullName_1').isRequired).toBe(false)
    addBeneficiary(application)
    expect([countBeneficiaries(application), sent('beneficiaries').value]).toEqual([2, 2])
    expect(application.state('beneficiaryFullName_1').isRequired).toBe(true)

    // No gender is given here, so the 'F' found at place 0 after the removal can only have moved
    // up from place 1.
    application.put({ beneficiaryRelation_0: '2', beneficiaryFullName_0: 'Trần Hùng' })
    application.put({
      beneficiaryRelation_1: '4',
      beneficiaryFullName_1: 'Trần Lan',
      beneficiaryGender_1: 'F',
    })
    removeBeneficiary(application, 0)
    expect(['Relation', 'FullName', 'Gender'].map((kind) => sent(`beneficiary${kind}_0`).value)).toEqual([
      '4',
      'Trần Lan',
      'F',
    ])
    // The place that was left must be emptied, or the same person would be told twice.
    expect([application.get('beneficiaryFullName_1'), application.get('beneficiaryGender_1')]).toEqual([
      '',
      '',
    ])
    // The headline carries the flag in its params, so it is checked there as well as through the
    // count.
    expect(sent('beneficiarySection_1').params?.isUsed).toBe(false)
    expect([countBeneficiaries(application), sent('beneficiaries').value]).toEqual([1, 1])
  })

  test('the first one stays as it is when the second is taken off', () => {
    open([{ id: 'beneficiaries' }, ...section(0), ...section(1)])
    addBeneficiary(application)
    application.put({ beneficiaryFullName_0: 'Trần Hùng', beneficiaryFullName_1: 'Trần Lan' })
    // Taking off the last place moves nobody: the first record stays and the second is cleared.
    removeBeneficiary(application, 1)
    expect(application.get('beneficiaryFullName_0')).toBe('Trần Hùng')
    expect(application.get('beneficiaryFullName_1')).toBe('')
  })
})
