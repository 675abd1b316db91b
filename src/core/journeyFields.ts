import { getNameJsonById, type FieldOption } from './choices'
import { labelText, type Label } from './label'
import { findBy } from './lists'

/** What look-ups need of a field of a journey. */
export interface FieldLike {
  id: string
  value?: unknown
  options?: readonly FieldOption[] | null
  params?: Label | null
}
type Fields = readonly FieldLike[] | null | undefined

/** A headline with the fields that follow it. */
export interface FieldGroup {
  headline: FieldLike
  fields: readonly FieldLike[]
}

const valueOf = (fields: Fields, id: string) => findBy(fields, 'id', id)?.value

export const getFlowFieldTitle = (field: FieldLike | null | undefined) => labelText(field?.params)

export const getInsuredFieldsFromJourney = <Group extends FieldGroup>(
  groups: readonly Group[] | null | undefined,
) => groups?.find(({ headline }) => headline.id === 'insuredInformation')

export const getDoBGenderInfoOfInsured = (group: FieldGroup | null | undefined) =>
  group && {
    dob: valueOf(group.fields, 'insuredDateOfBirth'),
    gender: valueOf(group.fields, 'insuredGender'),
  }

/** What the policy holder is to the insured person. */
export function getInsuranceHolder(fields: Fields) {
  const relation = findBy(fields, 'id', 'policyHolderRelation')
  return labelText(getNameJsonById(relation?.options, relation?.value))
}

// Riders: the field "riderDetailsList" holds one entry for each choice, "0" for no rider.

const NO_RIDER = '0'

function chosenRiders(fields: Fields) {
  const riders = valueOf(fields, 'riderDetailsList')
  return Array.isArray(riders) ? (riders as { riderOpted: string }[]) : []
}

export const checkExistedRider = (fields: Fields) =>
  chosenRiders(fields).some(({ riderOpted }) => riderOpted !== NO_RIDER)

export const getSelectedRiders = (fields: Fields) =>
  chosenRiders(fields).map(({ riderOpted }) => ({ RiderId: riderOpted }))
