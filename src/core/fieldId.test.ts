/*
 * Checks that an id split into kind and place is joined again to the same id.
 */
import { fieldIdOf, readFieldId } from './fieldId'

// Only digits after the last underscore make a place, so "_esign" stays in the kind.
test.each([
  ['insuredFullName', 'insuredFullName', undefined],
  ['insuredFullName_0', 'insuredFullName', 0],
  ['informationOfInsured_12', 'informationOfInsured', 12],
  ['policyHolderMobileNumber_esign', 'policyHolderMobileNumber_esign', undefined],
  ['uploadClaimDocument_otherDocument_1', 'uploadClaimDocument_otherDocument', 1],
])('%s is read and written back', (id, kind, place) => {
  expect(readFieldId(id)).toEqual({ kind, place })
  expect(fieldIdOf(kind, place)).toBe(id)
})
