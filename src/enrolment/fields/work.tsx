/*
 * Defines the fields about the policy holder's work. One combobox edits two of them, the
 * occupation and the free text for another one; the latter draws nothing itself and is required
 * only while the "other" occupation is chosen.
 */
import { ID_OTHER_OPTION_OCCUPATION, OfflineSettingSelector } from '@/backend'
import { ComboboxInputOccupation } from '@/components'
import { RootStore } from '@/core/state'
import { useField, type FieldTable, type OwnInputProps } from '@/forms'

import { currentJourney } from '../journey/state'

function Occupation(field: OwnInputProps<string>) {
  const other = useField('otherOccupation')
  return (
    <ComboboxInputOccupation
      {...field}
      productId={currentJourney().carrierProductId ?? ''}
      otherOccupation={other.value}
      onOtherValueChange={other.onChange}
    />
  )
}

/** The published id, which may be a number. */
const publishedId = (id: string) =>
  OfflineSettingSelector.occupationsSelector(RootStore.getState()).find((one) => String(one.id) === id)?.id

export const work: FieldTable = {
  policyHolderOccupation: {
    kind: 'text',
    Input: Occupation,
    // Ids are compared as strings: '12' finds a published 12 and is written as that number. An id
    // that isn't published is written as it came.
    write: (id, entry) => ({ ...entry, value: publishedId(id) ?? id }),
  },
  otherOccupation: {
    kind: 'text',
    Input: () => null,
    isSilentWhenEmpty: true,
    isRequired: (form) => form.get('policyHolderOccupation') === ID_OTHER_OPTION_OCCUPATION,
  },
  policyHolderJobTitle: { kind: 'text', as: 'personName', hint: 'enterYourJobTitle' },
}
