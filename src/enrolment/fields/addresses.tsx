import { AddressField, addressInWords, hasWards, withoutLostUnits, type Address } from '@/components'
import { fieldIdOf, readFieldId } from '@/core/fieldId'
import {
  reading,
  useForm,
  useFormValue,
  type FieldTable,
  type OwnInputProps,
  type Surroundings,
  type TextRow,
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

/** What a field of one part holds, unless that can't be shown. */
export function shownPart(form: Surroundings, id: string) {
  const part = parts.find((one) => id.endsWith(endings[one])) ?? 'addressLine1'
  const address = addressIn(form, idsOf(id.slice(0, -endings[part].length), ''))
  return reading(() => withoutLostUnits(address)[part])
}

interface AddressRow {
  /** How the fields of its parts begin. */
  prefix: string
  /** What it is called where its entry doesn't say it. */
  label?: TextKey
  /** Another unit at this level or above empties the street; without a level, none does. */
  streetLevel?: 'city' | 'ward'
  streetHint?: TextKey
  /** The address in words, where another one tells it. */
  words?: (form: Surroundings) => string | undefined
  /** What else the fields of its parts follow. */
  part?: (row: TextRow) => TextRow
  /** Whether it can't be changed, where that isn't as it came. */
  isReadOnly?: (form: Surroundings) => boolean
}

const cameLocked = (form: Surroundings) => !!form.entry()?.readonly

/** One address: the field that tells it in words, with those of its parts, which have no face of their own. */
export function addressRows(
  whole: string,
  {
    prefix,
    label,
    streetLevel,
    streetHint = 'addressDetail',
    words,
    part: follow = (row) => row,
    isReadOnly: isClosed = cameLocked,
  }: AddressRow,
): FieldTable {
  function AddressInput({ id, label: title, error, isOptional, isReadOnly }: OwnInputProps<string>) {
    const form = useForm()
    const ids = idsOf(prefix, id)
    const value = useFormValue((each) => addressIn(each, ids))
    const locked = useFormValue((each) => parts.filter((part) => each.state(ids[part]).isReadOnly))
    return (
      <AddressField
        {...{ error, isOptional, isReadOnly, value, locked, streetLevel }}
        label={title}
        streetHint={I18n[streetHint]}
        onChange={(next) =>
          form.put(Object.fromEntries(parts.map((part) => [ids[part], next[part] || null])))
        }
      />
    )
  }

  /** A text that came stays while a unit's name isn't known, until the user changes a part. */
  function inWords(came: string, form: Surroundings) {
    if (isClosed(form)) return came
    const told = words?.(form)
    if (told !== undefined) return told
    const ids = idsOf(prefix, form.id)
    const current = addressIn(form, ids)
    const isUntouched = () => parts.every((part) => (form.entry(ids[part])?.value ?? '') === current[part])
    return reading(() => addressInWords(current)) ?? (isUntouched() ? came : '')
  }

  const isWardRequired = (form: Surroundings) =>
    !!form.entry()?.required && reading(() => hasWards(addressIn(form, idsOf(prefix, form.id))))

  /**
   * Such as one that was merged since. Where the address is hidden or locked, or its district has no wards any more,
   * nobody could choose another.
   */
  function wardFault(_: string, form: Surroundings) {
    const address = form.entry(fieldIdOf(whole, readFieldId(form.id).place))
    const isOpen = address && !address.params?.isHidden && !address.readonly
    const isLost = reading(() => {
      const shown = withoutLostUnits(addressIn(form, idsOf(prefix, form.id)))
      return !shown.ward && hasWards(shown)
    })
    return isOpen && isLost ? I18n.requiredField : undefined
  }

  const part: TextRow = { kind: 'text', Input: () => null }
  return {
    [whole]: { kind: 'text', label, Input: AddressInput, derives: inWords, isReadOnly: isClosed },
    [`${prefix}Province`]: follow(part),
    [`${prefix}District`]: follow(part),
    [`${prefix}Ward`]: follow({ ...part, isRequired: isWardRequired, check: wardFault }),
    [`${prefix}Address`]: follow(part),
  }
}

const SAME = 'isSamePermanentAddress'

/** While both addresses are the same, the current one follows the permanent one. */
const isSame = (form: Surroundings) => form.get<boolean>(SAME) && !form.entry()?.readonly
const permanentTwin = ({ id }: Surroundings) => id.replace('policyHolder', 'permanent')

const followPermanent = (row: TextRow): TextRow => ({
  ...row,
  derives: (own, form) => (isSame(form) ? form.get(permanentTwin(form)) : own),
  isReadOnly: (form) => !!form.entry()?.readonly || form.get<boolean>(SAME),
})

const currentParts = Object.values(endings).map((ending) => `policyHolder${ending}`)

export const addresses: FieldTable = {
  ...addressRows('householdCurrentAddress', {
    prefix: 'household',
    streetLevel: 'ward',
    streetHint: 'inputAddressDetail',
  }),
  ...addressRows('permanentCurrentAddress', { prefix: 'permanent', streetLevel: 'city' }),
  ...addressRows('locationOfBusinessPremises', { prefix: 'currentBusiness', streetLevel: 'city' }),
  ...addressRows('policyHolderCurrentAddress', {
    prefix: 'policyHolder',
    streetLevel: 'city',
    words: (form) => (isSame(form) ? form.get(permanentTwin(form)) : undefined),
    part: followPermanent,
  }),
  [SAME]: {
    kind: 'tick',
    isReadOnly: (form) => !form.get('permanentCurrentAddress'),
    /** What was the same stays, and can be changed from then on. */
    fills: (isSame, form) =>
      isSame
        ? {}
        : Object.fromEntries(currentParts.map((id) => [id, form.get(permanentTwin({ ...form, id }))])),
  },
}
