/*
 * A form field that shows the names of the chosen countries and opens a picker to change them. The
 * form owns the value; the field itself remembers only whether the picker is open. Ids come back
 * from the picker on submit and go on to `onChange`, whereas closing leaves the value as it was.
 */
import { useState } from 'react'

import { OfflineSettingSelector } from '@/backend'
import { DropDownButton, InputWrapper, type FieldBinding, type FrameOptions } from '@/components'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { countryName } from './countries'
import { DestinationCountryOptionDropdown } from './DestinationPicker'

interface DestinationFieldProps extends FieldBinding<readonly string[]>, FrameOptions {
  /** How many countries may be chosen. */
  most: number
}

/** The countries that a trip leads to, by their ids. */
export function DestinationField({ value, onChange, most, isReadOnly, ...frame }: DestinationFieldProps) {
  // The result is not needed: the hook is there to draw the field again when the language changes,
  // since the texts are read while drawing.
  useLanguage()
  // The button's title is filtered from this list, so names stand in its order, not in the order
  // of choosing, and an id that it lacks is not shown.
  const countries = useRootSelector(OfflineSettingSelector.destinationCountrySelector)
  const [isOpen, setOpen] = useState(false)
  return (
    <InputWrapper {...frame}>
      <DropDownButton
        title={countries
          .filter(({ id }) => value.includes(id))
          .map(countryName)
          .join(', ')}
        placeHolder={I18n.selectDestinationCountry}
        disable={isReadOnly}
        isOpen={isOpen}
        onPress={() => setOpen(true)}
      />
      <DestinationCountryOptionDropdown
        visible={isOpen}
        title={I18n.selectDestinationCountry}
        countries={countries}
        value={value}
        most={most}
        onSubmit={(ids) => {
          // The picker closes here, since it does not close itself on submit.
          setOpen(false)
          onChange(ids)
        }}
        onClose={() => setOpen(false)}
      />
    </InputWrapper>
  )
}
