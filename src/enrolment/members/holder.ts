import { isEmpty, type Form } from '@/forms'
import { divideForm, type SectionEntry } from '@/sections'

const PASSPORT = 'policyHolderPassportNumber'

/** What the policy holder may tell later, or in another way. */
const exempt = [
  'nationalIdSubJourney',
  'nationalIdFrontLink',
  'nationalIdBackLink',
  'inputManually',
  'otherOccupation',
  'policyHolderCurrentAddress',
  PASSPORT,
]

/** Whether the policy holder has told about themselves; "passport" when that alone stops them. */
export function stateOfHolder(form: Form): 'complete' | 'passport' | 'incomplete' {
  const entries = form.ids().flatMap((id) => (form.entry(id) as SectionEntry | undefined) ?? [])
  const ids = divideForm(entries).groups[0]?.fields.map(({ id }) => id) ?? []
  const isMissing = (id: string) => form.state(id).isRequired && isEmpty(form.state(id).value)
  const wrong = ids.filter((id) => form.state(id).error)
  if (ids.some((id) => isMissing(id) && !exempt.includes(id))) return 'incomplete'
  if (wrong.length === 0) return 'complete'
  return wrong.every((id) => exempt.includes(id)) && form.entry(PASSPORT) && isMissing(PASSPORT)
    ? 'passport'
    : 'incomplete'
}
