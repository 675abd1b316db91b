import { getNameJsonById } from '@/core/choices'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { PersonCoverOptionEnum } from '@/core/insured'
import { labelText } from '@/core/label'
import { answersOf, recordsIn, type Form } from '@/forms'

const SECTION = 'beneficiarySection'
const PLACES = [0, 1]

/** How many people are named to receive the benefit. */
export const countBeneficiaries = ({ ids, get }: Pick<Form, 'ids' | 'get'>) =>
  ids(SECTION).filter((id) => get(id)).length

const nameTwo = (isTwo: boolean) => ({ [fieldIdOf(SECTION, 1)]: isTwo, beneficiaries: isTwo ? 2 : 1 })

export const addBeneficiary = (form: Form) => form.put(nameTwo(true))

const kindsIn = (form: Form) =>
  form.ids().flatMap((id) => {
    const { kind, place: own } = readFieldId(id)
    return own === 0 && kind !== SECTION && kind.toLowerCase().includes('beneficiary') ? [kind] : []
  })

export const forgetBeneficiaries = (form: Form) =>
  form.put({ ...answersOf([], kindsIn(form), PLACES), ...nameTwo(false), beneficiaries: 0 })

/** The other one moves to the first place, with all that was told of them. */
export function removeBeneficiary(form: Form, place: number) {
  const kinds = kindsIn(form)
  const stay = recordsIn(form, kinds, PLACES).toSpliced(place, 1)
  form.put({ ...answersOf(stay, kinds, PLACES), ...nameTwo(false) })
}

/** What a beneficiary is to the policy holder. */
export function relationName({ get, entry }: Form, place: number) {
  const id = fieldIdOf('beneficiaryRelation', place)
  const relation = get(id)
  return relation === PersonCoverOptionEnum.Others
    ? get(fieldIdOf('otherBeneficiaryRelation', place))
    : labelText(getNameJsonById(entry(id)?.options, relation))
}
