import { AddressField, addressInWords, hasWards, type Address } from '@/components'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import {
  reading,
  useForm,
  useFormValue,
  type FieldTable,
  type OwnInputProps,
  type Surroundings,
} from '@/forms'
import { I18n, type TextKey } from '@/i18n'

const endings = { city: 'Province', district: 'District', ward: 'Ward', addressLine1: 'Address' } as const
const parts = Object.keys(endings) as (keyof Address)[]

const eachPart = <Value,>(valueOf: (part: keyof Address) => Value) =>
  Object.fromEntries(parts.map((part) => [part, valueOf(part)])) as Record<keyof Address, Value>

/** The fields that hold the parts of an address: "householdProvince", "householdDistrict" … */
const idsOf = (prefix: string, id: string) =>
  eachPart((part) => fieldIdOf(prefix + endings[part], readFieldId(id).place))

const addressIn = ({ get }: Pick<Surroundings, 'get'>, ids: Record<keyof Address, string>): Address =>
  eachPart((part) => String(get(ids[part]) ?? ''))

interface AddressRow {
  /** How the fields of its parts begin. */
  prefix: string
  /** Another unit at this level or above empties the street. */
  streetLevel: 'city' | 'ward'
  streetHint?: TextKey
}

/** One address: the field that tells it in words, with those of its parts, which have no face of their own. */
function address({ prefix, streetLevel, streetHint = 'addressDetail' }: AddressRow): FieldTable {
  function AddressInput({ id, label, error, isOptional, isReadOnly }: OwnInputProps<string>) {
    const form = useForm()
    const ids = idsOf(prefix, id)
    const value = useFormValue((each) => addressIn(each, ids))
    const locked = useFormValue((each) => parts.filter((part) => each.state(ids[part]).isReadOnly))
    return (
      <AddressField
        {...{ label, error, isOptional, isReadOnly, value, locked, streetLevel }}
        streetHint={I18n[streetHint]}
        onChange={(next) =>
          form.put(Object.fromEntries(parts.map((part) => [ids[part], next[part] || null])))
        }
      />
    )
  }

  /** A text that came stays while a unit's name isn't known, until the user changes a part. */
  function inWords(came: string, form: Surroundings) {
    if (form.entry()?.readonly) return came
    const ids = idsOf(prefix, form.id)
    const current = addressIn(form, ids)
    const isUntouched = () => parts.every((part) => (form.entry(ids[part])?.value ?? '') === current[part])
    return reading(() => addressInWords(current)) ?? (isUntouched() ? came : '')
  }

  const isWardRequired = (form: Surroundings) =>
    !!form.entry()?.required && reading(() => hasWards(addressIn(form, idsOf(prefix, form.id))))

  const part = { kind: 'text', Input: () => null } as const
  return {
    [`${prefix}Province`]: part,
    [`${prefix}District`]: part,
    [`${prefix}Ward`]: { ...part, isRequired: isWardRequired },
    [`${prefix}Address`]: part,
    [prefix === 'currentBusiness' ? 'locationOfBusinessPremises' : `${prefix}CurrentAddress`]: {
      kind: 'text',
      Input: AddressInput,
      derives: inWords,
    },
  }
}

export const addresses: FieldTable = {
  ...address({ prefix: 'household', streetLevel: 'ward', streetHint: 'inputAddressDetail' }),
  ...address({ prefix: 'policyHolder', streetLevel: 'city' }),
}
