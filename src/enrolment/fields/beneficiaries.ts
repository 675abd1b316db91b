/*
 * Holds the rules for the fields of two beneficiaries: what they show, when they are required,
 * hidden or locked, and which answers empty others. A rule finds its neighbours by building their
 * ids from the place of its own field, as in `beneficiaryRelation_1`. The relation steers the
 * rest: it decides whether the policy holder's data is shown, and a new answer empties and opens
 * what came before. `askedOfNamed` wraps the finished table, so its rules for requiring and
 * locking come on top of those of each row.
 */
import type { FieldOption } from '@/core/choices'
import { today, type Day, type DayLike } from '@/core/day'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { AgeRangesEnum, getAgeRangeOfTermLife, PersonCoverOptionEnum } from '@/core/insured'
import { capitalizeWords } from '@/core/names'
import { askUser } from '@/core/questions'
import { follow, fullName, type Answers, type FieldRow, type FieldTable, type Surroundings } from '@/forms'
import { I18n } from '@/i18n'

import { addressRows, shownPart } from './addresses'
import { gender } from './genders'
import { validateNID } from './nationalIds'
import { isMe, ofPerson } from './siblings'

const { FieldMe, FieldMySpouse, Others } = PersonCoverOptionEnum

/**
 * A place is free only if the journey has a section field for it and that field is off. Without a
 * section field, the beneficiary is asked for.
 */
function isPlaceFree(form: Surroundings) {
  const section = fieldIdOf('beneficiarySection', readFieldId(form.id).place)
  return !!form.entry(section) && !form.get<boolean>(section)
}

/** These go back open where they are entered: the backend takes nothing from locked ones. */
const sentOpen = [
  'beneficiaryRelation',
  'beneficiaryFullName',
  'beneficiaryDateOfBirth',
  'beneficiaryNationalId',
  'beneficiaryGender',
]

const RELATION = 'beneficiaryRelation'

/** Another relation is another person: what came of the one before is emptied, and open. */
const isAnotherPerson = (form: Surroundings) =>
  form.isAnswered(fieldIdOf(RELATION, readFieldId(form.id).place))
/**
 * A lock that came with a field holds until the relation in the same place is answered.
 */
const cameLocked = (form: Surroundings) => !!form.entry()?.readonly && !isAnotherPerson(form)

/**
 * Lifts the lock in two cases: for the kinds in `sentOpen` if the journey has
 * `beneficiarySection_0`, whatever the field's own place, and for any kind once its relation is
 * answered. Otherwise the empty object changes nothing.
 */
const openOnItsWay = (form: Surroundings) => {
  const isTaken = sentOpen.includes(readFieldId(form.id).kind) && !!form.entry('beneficiarySection_0')
  return form.entry()?.readonly && (isTaken || isAnotherPerson(form)) ? { readonly: false } : {}
}

/** Only people who are named have to be told of. */
const askedOfNamed = (table: FieldTable): FieldTable =>
  Object.fromEntries(
    Object.entries(table).map(([kind, row]) => {
      // Taken out before the spread below replaces them, so that the new rules can still ask the
      // row's own. A row that says nothing is required and open.
      const { isRequired = true, isReadOnly = false } = row
      const rules: Partial<FieldRow> = {
        isRequired: (form) => !isPlaceFree(form) && follow(isRequired, form),
        // Where the user can choose another person, the fields open.
        isReadOnly: (form) => kind !== RELATION && (cameLocked(form) || follow(isReadOnly, form)),
        adds: openOnItsWay,
      }
      return [kind, { ...row, ...rules } as FieldRow]
    }),
  )

const relationOf = (form: Surroundings) => ofPerson(form, RELATION)

// There are two at most.
const otherOf = (form: Surroundings, kind: string) => {
  // Place 1 looks at place 0, and any other place looks at 1. A third beneficiary would need more
  // than this.
  const { place } = readFieldId(form.id)
  return form.get(fieldIdOf(kind, place === 1 ? 0 : 1))
}

/** The fields of a beneficiary who is the policy holder, and whose data they show. */
const ofHolder: Record<string, string> = {
  beneficiaryFullName: 'policyHolderFullName',
  beneficiaryDateOfBirth: 'policyHolderDateOfBirth',
  beneficiaryGender: 'policyHolderGender',
  beneficiaryNationalId: 'policyHolderNationalId',
  beneficiaryPermanentProvince: 'permanentProvince',
  beneficiaryPermanentDistrict: 'permanentDistrict',
  beneficiaryPermanentWard: 'permanentWard',
  beneficiaryPermanentAddress: 'permanentAddress',
}

/**
 * Gives `undefined` for kinds that `ofHolder` doesn't list and for anybody but the policy holder.
 * Parts of the address go through `shownPart`, so a unit that can't be shown isn't taken over;
 * other values come as they are.
 */
function fromHolder(form: Surroundings) {
  const source = ofHolder[readFieldId(form.id).kind]
  if (!source || !isMe(relationOf(form))) return undefined
  return source.startsWith('permanent') ? shownPart(form, source) : form.get(source)
}

/** What the policy holder hasn't told, or can't be shown, can still be filled in here. */
const followHolder = <Row extends FieldRow>(row: Row): Row => ({
  ...row,
  // With `||`, an empty text of the policy holder's gives way to the beneficiary's own answer just
  // as a missing one does. The lock below asks the same question, so a field is never locked on a
  // value that isn't there.
  derives: (own: unknown, form: Surroundings) => fromHolder(form) || own,
  isReadOnly: (form: Surroundings) => !!fromHolder(form),
})

const emptied = (...kinds: string[]): Answers => Object.fromEntries(kinds.map((kind) => [kind, null]))
/**
 * The order counts: `CARD` and `CERTIFICATE` are taken from it by position.
 */
const numbers = ['beneficiaryNationalId', 'beneficiaryBirthCertificate'] as const

const { AgeIsGreaterThanNEqual18: ADULT, AgeIsBetween14N18: YOUTH, AgeIsLessThan14: CHILD } = AgeRangesEnum
const [CARD, CERTIFICATE] = numbers

/** One of these papers proves who somebody of an age is. */
const papers: Partial<Record<string, readonly string[]>> = {
  [ADULT]: [CARD],
  [YOUTH]: [CARD, CERTIFICATE],
  [CHILD]: [CERTIFICATE],
}
/**
 * An age range without an entry needs no paper, which hides both fields.
 */
export const papersFor = (birth: DayLike) => papers[getAgeRangeOfTermLife(birth)] ?? []

const papersOf = (form: Surroundings) => papersFor(ofPerson(form, 'beneficiaryDateOfBirth'))
/**
 * Required only where it is the sole paper. At 13 the joined list is just
 * "beneficiaryBirthCertificate" and equals that kind; at 17 it holds both names with a comma
 * between them and equals neither, so both are shown and neither is required.
 */
const paper = (kind: string) => ({
  isHidden: (form: Surroundings) => !papersOf(form).includes(kind),
  isRequired: (form: Surroundings) => papersOf(form).join() === kind,
})

function numberFault(number: string, form: Surroundings) {
  if (!validateNID(number)) return I18n.errorInvalidNid
  // The policy holder's own number is bound to match, so this has to come before the comparisons.
  if (isMe(relationOf(form))) return undefined
  // Where the other beneficiary is the policy holder, both comparisons match, and this first one
  // decides the message.
  if (number === otherOf(form, 'beneficiaryNationalId')) return I18n.duplicatedNIDNumberWithAnotherBeneficiary
  if (number === form.get('policyHolderNationalId')) return I18n.theNIDIsDuplicatedWithInsuredPersons
  return undefined
}

/** The policy holder and the spouse are there once, and others where their option says so. */
const isHeldByOther = ({ id, validation }: FieldOption, form: Surroundings) => {
  // An id may have several parts divided by "|", and only the last is compared: "x|2" counts as
  // "2". An id without the sign is taken whole.
  const own = id.split('|').pop() ?? id
  const isSingle = own === FieldMe || own === FieldMySpouse || validation === 'onlyOne'
  return isSingle && otherOf(form, 'beneficiaryRelation') === own
}

/**
 * Passing `cameLocked` replaces the default lock of `addressRows`, which would last as long as the
 * entry is read-only. With it, the address in words stays as it came until the relation is
 * answered, and is worked out from its parts after that.
 */
const permanentAddress = addressRows('beneficiaryPermanentCurrentAddress', {
  prefix: 'beneficiaryPermanent',
  streetLevel: 'city',
  part: followHolder,
  isReadOnly: cameLocked,
})

export const beneficiaries = askedOfNamed({
  ...permanentAddress,
  beneficiaryRelation: {
    kind: 'choice',
    hint: 'selectRelationship',
    title: 'selectInsuredMember',
    closes: isHeldByOther,
    // The user is asked because the new relation discards what was filled in for the person
    // before.
    confirms: () => askUser('InputMightBeClearedWarning'),
    // The certificate and the relation in words are named apart, as `ofHolder` has no entry for
    // them. The address in words needs none, since it follows its parts.
    fills: () => emptied(...Object.keys(ofHolder), 'beneficiaryBirthCertificate', 'otherBeneficiaryRelation'),
  },
  otherBeneficiaryRelation: {
    kind: 'text',
    maxLength: 100,
    tidy: capitalizeWords,
    isHidden: (form) => relationOf(form) !== Others,
    isRequired: (form) => relationOf(form) === Others,
  },
  beneficiaryFullName: followHolder(fullName),
  beneficiaryGender: followHolder(gender),
  beneficiaryDateOfBirth: followHolder({
    kind: 'day',
    max: today,
    // Days are texts such as "1990-05-12", whose order as text is that of the calendar. Today
    // itself passes.
    check: (day: Day) => (day > today() ? I18n.dateIsFuture : undefined),
    // Another birthday may call for another paper, so both numbers go, even if the age range stays
    // the same.
    fills: () => emptied(...numbers),
  }),
  beneficiaryNationalId: followHolder({
    kind: 'text',
    as: 'nationalId',
    hint: 'enterNIDCitizenCardNumber',
    ...paper(CARD),
    check: numberFault,
  }),
  beneficiaryBirthCertificate: {
    kind: 'text',
    as: 'birthCertificate',
    hint: 'enterBirthCertificateNumber',
    ...paper(CERTIFICATE),
    check: (number, form) =>
      otherOf(form, 'beneficiaryBirthCertificate') === number
        ? I18n.duplicatedBirthCertWithAnotherBeneficiary
        : undefined,
  },
})
