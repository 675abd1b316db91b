import type { Form } from '@/forms'

import { isMemberComplete } from '../journey/memberCheck'
import { usedPlaces } from '../journey/members'

/** The places that are taken, and how many of them are complete. */
export function countMembers(form: Form) {
  const places = usedPlaces(form)
  return { places, complete: places.filter((place) => isMemberComplete(form, place)).length }
}
