/*
 * Shows marital status and number of children in place of a single section field, each bound to
 * its own entry in the form. Stored values may be of another type or missing, so they are turned
 * into text, with '' for nothing.
 */
import { SelectField, TextField } from '@/components'
import { maritalStatuses } from '@/core/insured'
import { useField, type FieldTable } from '@/forms'
import { I18n } from '@/i18n'

/** Two fields that come without words of their own, and are shown where this one stands. */
function Family() {
  const status = useField<unknown>('maritalStatus')
  const children = useField<unknown>('numberOfChildren')
  return (
    <>
      <SelectField
        {...status}
        label={I18n.maritalStatus}
        hint={I18n.maritalStatus}
        options={maritalStatuses()}
        value={String(status.value ?? '')}
      />
      <TextField
        {...children}
        kind="digits"
        label={I18n.numberOfChildren}
        hint="0"
        value={String(children.value ?? '')}
      />
    </>
  )
}

/**
 * The section renders its two fields itself, so they need no place of their own on the page.
 */
export const family: FieldTable = { familyInformationSection: { kind: 'own', Input: Family } }
