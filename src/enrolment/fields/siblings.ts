import { fieldIdOf, readFieldId } from '@/core/fieldId'
import { PersonCoverOptionEnum } from '@/core/insured'
import { coversShop } from '@/core/products'
import type { Surroundings } from '@/forms'

import { currentJourney } from '../journey/state'

/** Members are numbered; an insured person alone is not. */
export const isMember = ({ id }: Surroundings) => readFieldId(id).place !== undefined

/** The value of another field of exactly the same person. */
export const ofPerson = ({ id, get }: Surroundings, name: string) =>
  get(fieldIdOf(name, readFieldId(id).place))

export const relationOf = (form: Surroundings) => ofPerson(form, 'policyHolderRelation')

export const isMe = (relation: string) => relation === PersonCoverOptionEnum.FieldMe

/** A member's data waits until it is known what they are to the policy holder. */
export const waitsForRelation = (form: Surroundings) =>
  !!form.entry()?.readonly ||
  (isMember(form) && !relationOf(form) && !coversShop(currentJourney().carrierProductId))
