import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { CustomTextInputComponent, InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import { SelectField } from '../pickers'
import { choicesFor, choose, levels, type Address, type Level } from './address'
import { hasWards, useUnits } from './units'

const texts = {
  city: { hint: 'cityProvince', title: 'selectCityProvince', searchHint: 'enterCityProvinceToSearch' },
  district: { hint: 'district', title: 'selectDistrict', searchHint: 'enterDistrictToSearch' },
  ward: { hint: 'ward', title: 'selectWard', searchHint: 'enterWardToSearch' },
} as const

interface AddressFieldProps extends FieldBinding<Address>, FrameOptions {
  /** Parts that can't be changed. */
  locked?: readonly (keyof Address)[]
  /**
   * Makes every part wait for the one above it. Another unit at this level or above empties the street, which
   * otherwise stays.
   */
  streetLevel?: Level
  streetHint?: string
}

/** Province, district and ward, each chosen from the parts of the one before it, and the street. */
export function AddressField({
  value,
  onChange,
  isReadOnly,
  locked = [],
  streetLevel,
  streetHint = I18n.addressDetail,
  ...frame
}: AddressFieldProps) {
  useLanguage()
  const choices = choicesFor(value, useUnits(value))

  const needed: readonly Level[] = hasWards(value) ? levels : ['city', 'district']

  /** The parts of a unit are known once it was chosen. */
  function whatIsFirst(level: Level) {
    if (level !== 'city' && !value.city) return I18n.chooseCityFirst
    return level === 'ward' && !value.district ? I18n.chooseDistrictFirst : undefined
  }

  function isClosed(part: keyof Address) {
    if (isReadOnly || locked.includes(part) || (part === 'ward' && !needed.includes(part))) return true
    if (!streetLevel) return false
    const above = part === 'addressLine1' ? needed : levels.slice(0, levels.indexOf(part))
    return above.some((level) => !value[level])
  }

  return (
    <InputWrapper isGroup {...frame}>
      <View style={styles.parts}>
        {levels.map((level, index) => (
          <SelectField
            // Another unit above has other parts: the search among them begins anew.
            key={[level, ...levels.slice(0, index).map((above) => value[above])].join()}
            hint={I18n[texts[level].hint]}
            title={I18n[texts[level].title]}
            searchHint={I18n[texts[level].searchHint]}
            options={choices[index] ?? []}
            ifEmpty={whatIsFirst(level)}
            value={value[level]}
            onChange={(code) => onChange(choose(value, level, code, streetLevel))}
            isReadOnly={isClosed(level)}
          />
        ))}
        <CustomTextInputComponent
          hint={streetHint}
          value={value.addressLine1}
          onChange={(addressLine1) => onChange({ ...value, addressLine1 })}
          onEndEditing={(street) => {
            if (street !== street.trim()) onChange({ ...value, addressLine1: street.trim() })
          }}
          isReadOnly={isClosed('addressLine1')}
        />
      </View>
    </InputWrapper>
  )
}

const styles = StyleSheet.create({
  parts: { gap: Sizes.Medium },
})
