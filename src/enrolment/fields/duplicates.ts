import { fieldIdOf, readFieldId } from '@/core/fieldId'
import type { Surroundings } from '@/forms'

import { isMe } from './siblings'

/** Whose data a field holds: the policy holder may be among the insured, too. */
function ownerOf(form: Surroundings, id: string) {
  const { kind, place } = readFieldId(id)
  const isHolder = place !== undefined && isMe(form.get(fieldIdOf('policyHolderRelation', place)))
  return isHolder || kind.startsWith('policyHolder') ? 'holder' : id
}

/** An insured person who isn't numbered has fields of their own only when the holder buys for a child. */
const isAsked = (form: Surroundings, id: string) =>
  !id.startsWith('insured') ||
  readFieldId(id).place !== undefined ||
  ['isRenderInsuredSection', 'isUnderEighteen'].every((flag) => form.get(flag) === 'true')

/** Whether somebody else has the same number. Only fields of these kinds are looked at. */
export function isTaken(form: Surroundings, number: string, kinds: readonly string[]) {
  const owner = ownerOf(form, form.id)
  return kinds
    .flatMap((kind) => form.ids(kind))
    .some((id) => form.get(id) === number && ownerOf(form, id) !== owner && isAsked(form, id))
}
