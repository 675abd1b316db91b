/*
 * Asks who saw the accident and collects the witnesses in one list. A yes opens the first numbered
 * place, and each taken place requires a name and a phone number. The fields decide by
 * namedWitnesses whether they are shown, required and marked as used, so they agree with each
 * other. question_Witnesses is derived from the same places.
 */
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { fullName, mobileNumber, type FieldTable, type Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { numberedPlaces } from './places'

export const witnesses = numberedPlaces({
  head: 'witness',
  opened: true,
  others: ['witnessName', 'witnessPhone'],
})

/** The places of those who saw it; none while nobody did. */
export const namedWitnesses = (form: Pick<Surroundings, 'ids' | 'get'>) =>
  form.get('question_AccidentWitnesses') === 'Y' ? witnesses.taken(form) : []

const isNamed = (form: Surroundings) => namedWitnesses(form).includes(readFieldId(form.id).place ?? 0)

/** What is asked of everybody who saw it, and of nobody else. */
const ofWitness = {
  isHidden: (form: Surroundings) => !isNamed(form),
  isRequired: isNamed,
  adds: (form: Surroundings) => ({ params: { ...form.entry()?.params, isUsed: isNamed(form) } }),
}

/**
 * Both sides of the comparison go through the same formatting, so 84901234567 and 0901234567 count
 * as one number. The field's own place is left out, or each number would clash with itself.
 */
const phonesOfOthers = (form: Surroundings) =>
  namedWitnesses(form)
    .filter((place) => place !== readFieldId(form.id).place)
    .map((place) => fmtPhoneNumberNot84(form.get(fieldIdOf('witnessPhone', place))))

function phoneFault(phone: string, form: Surroundings) {
  // A number that is invalid by itself is reported first; only a valid one is compared with the
  // others.
  const fault = mobileNumber.check(phone)
  if (fault) return fault
  return phonesOfOthers(form).includes(fmtPhoneNumberNot84(phone)) ? I18n.phoneNumberNeedDifferent : undefined
}

export const witnessFields: FieldTable = {
  question_AccidentWitnesses: {
    kind: 'choice',
    as: 'tiles',
    options: () => [
      { id: 'Y', name: I18n.yesClaim },
      { id: 'N', name: I18n.no },
    ],
    isReadOnly: false,
    // Any answer but "Y" keeps no place, which sets each head to null.
    fills: (answer, form) => (answer === 'Y' ? { witness_0: true } : witnesses.keep(form, [])),
  },
  witness: {
    kind: 'tick',
    Input: () => null,
    // Whether a place is taken is stored in params.isUsed, not in the entry's value; write puts it
    // back there.
    read: ({ params }) => params?.isUsed === true,
    write: (isUsed, entry) => ({ ...entry, params: { ...entry.params, isUsed } }),
  },
  witnessName: { ...fullName, ...ofWitness, hint: 'enterHisHerName' },
  witnessPhone: {
    ...mobileNumber,
    ...ofWitness,
    label: 'mobileNumber',
    hint: 'enterHisHerPhoneNumber',
    check: phoneFault,
  },
  question_Witnesses: {
    kind: 'own',
    Input: () => null,
    derives(own, form) {
      // A form without places for witnesses keeps the value it came with.
      if (!form.ids('witness').length) return own
      return namedWitnesses(form).map((place) => ({
        witnessName: form.get(fieldIdOf('witnessName', place)),
        witnessPhone: form.get(fieldIdOf('witnessPhone', place)),
      }))
    },
  },
}
