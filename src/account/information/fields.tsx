/*
 * Describes the form of the user's own data: how each field is entered, when it is locked and what
 * counts as a fault. The rules turn on `toldOf`, which prefers a scanned card to the profile. A
 * told value is locked unless the user buys for others, and number and name pass unchecked while
 * they equal it.
 */
import { ID_OTHER_OPTION_OCCUPATION } from '@/backend'
import { ComboboxInputOccupation, GenderGroup } from '@/components'
import { today, type Day } from '@/core/day'
import { isAdult, latestAdultBirthday } from '@/core/insured'
import { addressRows, validateNID } from '@/enrolment'
import { fullName, isEmpty, useField, type FieldTable, type OwnInputProps, type Surroundings } from '@/forms'
import { I18n } from '@/i18n'

/** What an identity card tells. */
export const TOLD_BY_CARD = ['nationalId', 'dateOfIssue', 'fullName', 'dateOfBirth', 'gender'] as const
export type CardFields = Record<(typeof TOLD_BY_CARD)[number], string>

/** What the card said or, until one is scanned, the profile. */
const toldOf = (form: Surroundings): unknown =>
  form.get<Partial<CardFields> | null>('card')?.[form.id as keyof CardFields] ?? form.entry()?.value

/** What was there before isn't the user's fault. */
const unlessTold = (check: (value: string) => string | undefined) => (value: string, form: Surroundings) =>
  value === toldOf(form) ? undefined : check(value)

/**
 * An empty day is no fault here. The table uses this without `unlessTold`, so a birthday under 18
 * is refused even if a card or the profile told it.
 */
export const faultOfBirthday = (day: Day) =>
  !day || isAdult(day) ? undefined : I18n.ageMustBe18YearsOldAndAbove

/**
 * One input fills two entries: the text for another occupation is a form field of its own.
 */
function Occupation(field: OwnInputProps<string>) {
  const other = useField('otherOccupation')
  return (
    <ComboboxInputOccupation {...field} otherOccupation={other.value} onOtherValueChange={other.onChange} />
  )
}

/** The user's own data. What a card tells is corrected only by who buys for others; what is unknown, by everybody. */
export function profileFields(isForSale: boolean): FieldTable {
  // A card that leaves a value empty tells '', and `??` doesn't go on to the profile then. So the
  // field opens for typing, even if the profile had a value.
  const isReadOnly = (form: Surroundings) => !isForSale && !isEmpty(toldOf(form))
  return {
    nationalId: {
      kind: 'text',
      as: 'nationalId',
      label: 'nidCitizenCardNumber',
      hint: 'enterNIDCitizenCardNumber',
      isReadOnly,
      check: unlessTold((number) => (validateNID(number) ? undefined : I18n.errorInvalidNid)),
    },
    dateOfIssue: {
      kind: 'day',
      label: 'dateOfIssue',
      isReadOnly,
      max: today,
      // Days are text such as '2026-01-15', year first, so comparing them as text puts them in
      // order of time.
      check: (day) => (day > today() ? I18n.dateIsFuture : undefined),
    },
    fullName: {
      ...fullName,
      label: 'justFullName',
      isReadOnly,
      check: unlessTold(fullName.check),
    },
    dateOfBirth: {
      kind: 'day',
      label: 'dateOfBirth',
      isReadOnly,
      max: latestAdultBirthday,
      check: faultOfBirthday,
    },
    gender: { kind: 'choice', Input: GenderGroup, label: 'justGender', isReadOnly },
    ...addressRows('address', { prefix: 'current', label: 'currentAddress' }),
    occupation: { kind: 'text', Input: Occupation, label: 'yourOccupations' },
    otherOccupation: {
      kind: 'text',
      // Draws nothing, for `Occupation` shows this text; the field is here for its entry and its
      // rule.
      Input: () => null,
      isRequired: (form) => form.get('occupation') === ID_OTHER_OPTION_OCCUPATION,
      isSilentWhenEmpty: true,
    },
    jobTitle: { kind: 'text', as: 'personName', label: 'jobTitle', hint: 'enterYourJobTitle' },
  }
}

/** Those that are seen, in their order. */
export const SHOWN = [...TOLD_BY_CARD, 'address', 'occupation', 'jobTitle'] as const
