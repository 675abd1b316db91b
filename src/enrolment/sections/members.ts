import { ageOn } from '@/core/day'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { isEmpty, type Form } from '@/forms'

/** From then on people have an identity card. */
const AGE_OF_CARD = 16

/** Whether all is there that is asked of an insured person. Children need neither a card nor what is optional. */
export function isMemberComplete(form: Form, ids: readonly string[]) {
  const { place } = readFieldId(ids[0] ?? '')
  const isChild = ageOn(form.get(fieldIdOf('insuredMemberDob', place))) < AGE_OF_CARD
  return ids.every((id) => {
    const { value, error, isRequired, isHidden } = form.state(id)
    if (error) return false
    if (isHidden || !isEmpty(value)) return true
    return isChild && (!isRequired || readFieldId(id).kind === 'insuredNationalId')
  })
}
