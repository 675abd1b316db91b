/*
 * Offers the choice of gender and fills it in where the relation already settles it. For a member
 * who is a parent or parent-in-law the field is locked and its value derived.
 */
import { GenderGroup } from '@/components'
import { PersonCoverOptionEnum } from '@/core/insured'
import type { FieldTable, Surroundings } from '@/forms'

import { askToChange } from './cardData'
import { isMember, relationOf, waitsForRelation } from './siblings'

const { Father, FatherInLaw, Mother, MotherInLaw } = PersonCoverOptionEnum

const settled: Record<string, string> = {
  [Father]: 'M',
  [FatherInLaw]: 'M',
  [Mother]: 'F',
  [MotherInLaw]: 'F',
}

/** The gender that goes without saying. */
const genderByRelation = (form: Surroundings) => (isMember(form) ? settled[relationOf(form)] : undefined)

export const gender = { kind: 'choice', Input: GenderGroup } as const

export const genders: FieldTable = {
  policyHolderGender: { ...gender, onLocked: askToChange.gender },
  memberGender: gender,
  insuredGender: {
    ...gender,
    isReadOnly: (form) => waitsForRelation(form) || genderByRelation(form) !== undefined,
    // A readonly entry keeps what it came with, even if the relation would say otherwise.
    // Relations that settle nothing keep the user's own choice.
    derives: (own: string, form: Surroundings) =>
      form.entry()?.readonly ? own : (genderByRelation(form) ?? own),
  },
}
