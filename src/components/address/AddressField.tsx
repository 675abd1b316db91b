import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, Sizes } from '@/theme'

import { CustomTextInputComponent, InputWrapper, type FieldBinding, type FrameOptions } from '../fields'
import { SelectField } from '../pickers'
import { choicesFor, choose, levels, type Address } from './address'
import { useUnits } from './useUnits'

const texts = {
  city: { hint: 'cityProvince', title: 'selectCityProvince', searchHint: 'enterCityProvinceToSearch' },
  district: { hint: 'district', title: 'selectDistrict', searchHint: 'enterDistrictToSearch' },
  ward: { hint: 'ward', title: 'selectWard', searchHint: 'enterWardToSearch' },
} as const

interface AddressFieldProps extends FieldBinding<Address>, FrameOptions {
  /** Told how many wards the chosen district has: a few have none. */
  onCBLenOfWards?: (count: number) => void
}

/** Province, district and ward, each chosen from the parts of the one before it, and the street. */
export function AddressField({ value, onChange, isReadOnly, onCBLenOfWards, ...frame }: AddressFieldProps) {
  useLanguage()
  const choices = choicesFor(value, useUnits())

  const wardCount = choices[2]?.length ?? 0
  const tellWardCount = useEffectEvent((count: number) => onCBLenOfWards?.(count))
  useEffect(() => tellWardCount(wardCount), [wardCount])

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
            value={value[level]}
            onChange={(code) => onChange(choose(value, level, code))}
            isReadOnly={isReadOnly}
          />
        ))}
        <CustomTextInputComponent
          hint={I18n.addressDetail}
          hintColor={Colors.Black}
          value={value.addressLine1}
          onChange={(addressLine1) => onChange({ ...value, addressLine1 })}
          isReadOnly={isReadOnly}
        />
      </View>
    </InputWrapper>
  )
}

const styles = StyleSheet.create({
  parts: { gap: Sizes.Medium },
})
