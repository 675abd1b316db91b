/*
 * Checks which answers of a later stage survive when an earlier one is corrected. Each row fills
 * the later stage, changes fields on the first, settles and opens the later stage again; what
 * changes() then names has been kept. All of it runs on the shared application under one process
 * id, so the order of these calls matters.
 */
import type { SectionEntry } from '@/sections'

import '../fields'
import { application, keepJourney } from './state'

const open = (currentStage: string, fields: SectionEntry[]) =>
  keepJourney({ processId: '7', applicationStage: 'IDENTITY', currentStage, fields })

const ofPerson = ['questionnaire1', 'agentSupervisorCode', 'agreeWithComplianceAt']
const ofThing = ['photo1', 'nameOfBusinessPremises', 'householdAddress', 'estimateValueOfVehicle']
const codes = ['promotionCodelist', 'agentCode']
const shares = ['beneficiaryCompensationRatio_0', 'beneficiaryCompensationRatio_1']
const later = [...ofPerson, ...ofThing, ...codes, ...shares]

// In the last row only codes remain, the one group that the rows for a birthday and for a plate
// both keep.
test.each([
  ['an address', ['policyHolderAddress'], later],
  ['a birthday', ['policyHolderDateOfBirth'], [...ofThing, ...codes]],
  ['the card of one of several people', ['insuredNationalId_2'], [...ofThing, ...codes]],
  ['a plate', ['mrcPlateNumber'], [...ofPerson, ...codes, ...shares]],
  ['a beneficiary', ['beneficiaryRelation_0'], [...ofPerson, ...ofThing, ...codes]],
  ['a person and a vehicle', ['policyHolderNationalId', 'mrcBrandCar'], codes],
])(
  'what was entered on later steps outlasts the correction of %s only where it stays true',
  (_, ids, left) => {
    const entered = Object.fromEntries(later.map((id) => [id, '1']))
    const openLater = () =>
      open(
        'Later',
        [...later, 'isAgreeTNC'].map((id) => ({ id })),
      )
    openLater()
    // No row expects isAgreeTNC among what is left, so it has to go with each correction, even
    // that of an address.
    application.put({ ...entered, isAgreeTNC: true })

    open(
      'First',
      ids.map((id) => ({ id, value: '1990-05-12' })),
    )
    // One day off the value the field was opened with, so that it counts as a change.
    application.put(Object.fromEntries(ids.map((id) => [id, '1990-05-13'])))
    application.settle()
    openLater()
    expect(Object.keys(application.changes()).toSorted()).toEqual(left.toSorted())
  },
)
