/*
 * Checks when all is told of one insured person, by product, age and what is filled in. Each case
 * keeps a journey whose fields form a single member at place 1 and then asks for the verdict on
 * the shared application.
 */
import { addMonths, today } from '@/core/day'

import '../fields'
import { publish } from '../testing'
import { isMemberComplete } from './memberCheck'
import './members'
import { application, keepJourney } from './state'

const TRIP = 'travel-easy'

function tell(productId: string, years: number, nationalId: string | null, optional: string | null) {
  // This setting alone makes a product a trip, where the easing for children is off.
  publish({ productShowInforCardTrip: [TRIP] })
  // The birthday lies whole years before today, so 16 means a birthday today: 16 < 16 is false,
  // and the card is needed already.
  keepJourney({
    processId: 'P',
    applicationStage: 'IDENTITY',
    currentStage: 'Identity',
    carrierProductId: productId,
    fields: [
      { id: 'informationOfInsured_1', type: 'subHeadline', params: { isUsed: true } },
      { id: 'insuredFullName_1', value: 'Trần Lan', required: true },
      { id: 'insuredMemberDob_1', value: `${addMonths(today(), -12 * years)}T07:00:00`, required: true },
      { id: 'insuredNationalId_1', value: nationalId, required: true },
      { id: 'insuredMobileNumber_1', value: optional },
    ],
  })
  return isMemberComplete(application, 1, productId)
}

test.each([
  ['a child needs neither a card nor what is optional', 'SEP', 15, null, null, true],
  ['from 16 on a card is needed', 'SEP', 16, null, '0912345678', false],
  ['and everything else', 'SEP', 16, '001090012345', null, false],
  ['until all is there', 'SEP', 16, '001090012345', '0912345678', true],
  ['on a trip children tell everything, too', TRIP, 15, '001090012345', null, false],
])('%s', (_, productId, years, nationalId, optional, isComplete) => {
  expect(tell(productId, years, nationalId, optional)).toBe(isComplete)
})

test('nobody is complete about whom something is wrong', () => {
  tell('10007', 15, null, null)
  // At 15 the missing card and number would be forgiven, and the name is there, so only this error
  // makes the member incomplete. Errors are looked at before values.
  application.refuse('insuredFullName_1', 'No such person')
  expect(isMemberComplete(application, 1)).toBe(false)
})
