import { toDay } from '@/core/day'
import { readFieldId } from '@/core/fieldId'

import { application } from '../journey/state'
import type { JourneyInfo } from '../journey/types'

const BIRTHDAYS = ['policyHolderDateOfBirth', 'insuredDateOfBirth', 'insuredMemberDob']

const isBirthday = (id: string, day: string | null | undefined) =>
  !!day && toDay(application.get(id)) === toDay(day)

/**
 * On the stage to which the user has gone back from a new price: gives the person whose birthday made it their former
 * one. Who or what else has made it is left to the user.
 */
export function restoreBirthday({ oldDateOfBirth, newDateOfBirth }: JourneyInfo) {
  if (!oldDateOfBirth) return
  const id = application
    .ids()
    .find((one) => BIRTHDAYS.includes(readFieldId(one).kind) && isBirthday(one, newDateOfBirth))
  if (id && !application.state(id).isReadOnly) application.put({ [id]: toDay(oldDateOfBirth) })
}
