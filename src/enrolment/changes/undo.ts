import { toDay } from '@/core/day'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { coversShop } from '@/core/products'

import { application } from '../journey/state'
import type { JourneyInfo } from '../journey/types'

const BIRTHDAYS = ['policyHolderDateOfBirth', 'insuredDateOfBirth', 'insuredMemberDob']
const OF_EMPLOYEE = [
  'insuredFullName',
  'insuredMemberDob',
  'insuredNationalId',
  'insuredGender',
  'insuredMobileNumber',
]

/** Gives the person whose birthday made the price their former one. */
function restoreBirthday({ oldDateOfBirth, newDateOfBirth }: JourneyInfo) {
  if (!oldDateOfBirth) return
  const id = application
    .ids()
    .find((one) => BIRTHDAYS.includes(readFieldId(one).kind) && isBirthday(one, newDateOfBirth))
  if (id && !application.state(id).isReadOnly) application.put({ [id]: toDay(oldDateOfBirth) })
}
const isBirthday = (id: string, day: string | null | undefined) =>
  !!day && toDay(application.get(id)) === toDay(day)

/** All employees are told anew, in the places that the price counts: it isn't known who of them was too many. */
function emptyEmployees({ oldNumberOfPeople = 0, newNumberOfPeople = 0 }: JourneyInfo) {
  const most = Math.max(Number(oldNumberOfPeople), Number(newNumberOfPeople))
  const places = Array.from({ length: most }, (_, index) => index + 1)
  const ids = places.flatMap((place) => OF_EMPLOYEE.map((kind) => fieldIdOf(kind, place)))
  application.put(Object.fromEntries(ids.map((id) => [id, null])))
}

/** On the stage to which the user has gone back from a new price: takes back what has led to it. */
export function undoChange(told: JourneyInfo) {
  if (coversShop(told.carrierProductId)) emptyEmployees(told)
  else restoreBirthday(told)
}
