/*
 * Offers the published occupations, narrowed to one product when its id is given, and shows a text
 * input below once the entry for another occupation is chosen. Both the chosen id and the written
 * occupation are held by the parent, which hears of them through separate callbacks.
 */
import { StyleSheet, View } from 'react-native'

import { ID_OTHER_OPTION_OCCUPATION, OfflineSettingSelector } from '@/backend'
import { getListOccupations } from '@/core/insured'
import { getMatchingLanguage } from '@/core/language'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { CustomTextInputComponent, type FieldBinding } from '../fields'
import { SelectField } from '../pickers'

interface ComboboxInputOccupationProps extends FieldBinding<string> {
  /** Leaves out what this product doesn't offer. */
  productId?: string
  otherOccupation: string
  onOtherValueChange: (occupation: string) => void
}

export function ComboboxInputOccupation({
  productId,
  otherOccupation,
  onOtherValueChange,
  onChange,
  ...field
}: ComboboxInputOccupationProps) {
  useLanguage()
  const published = useRootSelector(OfflineSettingSelector.occupationsSelector)
  const occupations = productId === undefined ? published : getListOccupations(published, productId)

  // Empties the written occupation with each choice, so that words written for an earlier one
  // don't stay with the parent while their input is hidden.
  function choose(id: string) {
    onChange(id)
    onOtherValueChange('')
  }

  // `field` is spread last, so a label from the caller replaces the usual one. `onChange` was
  // taken out of it beforehand; otherwise it would override `choose` and the written occupation
  // would no longer be emptied. Ids are turned into strings to match the type of `value`.
  return (
    <View style={styles.fields}>
      <SelectField
        label={I18n.yourOccupations}
        hint={I18n.selectYourOccupations}
        options={occupations.map(({ id, job_vi, job_en }) => ({
          id: String(id),
          name: getMatchingLanguage(job_vi, job_en),
        }))}
        onChange={choose}
        {...field}
      />
      {field.value === ID_OTHER_OPTION_OCCUPATION && (
        <CustomTextInputComponent
          kind="personName"
          hint={I18n.enterYourOccupation}
          value={otherOccupation}
          onChange={onOtherValueChange}
          isReadOnly={field.isReadOnly}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: Sizes.Medium },
})
