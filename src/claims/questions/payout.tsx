import { StyleSheet, View } from 'react-native'
import { useState } from 'react'

import { Link, TextField } from '@/components'
import {
  accountNumber,
  bank,
  fullName,
  mobileNumber,
  type FieldTable,
  type OwnInputProps,
  type Surroundings,
} from '@/forms'
import { I18n, useLanguage, type TextKey } from '@/i18n'
import { Sizes } from '@/theme'

interface PayoutParams {
  /** The field that says whether money is paid in this way. */
  dependOn?: string
}

/** Whether the money is paid in the way that a field belongs to. */
export function isWayTaken({ get, entry }: Pick<Surroundings, 'get' | 'entry'>) {
  const { dependOn } = (entry()?.params ?? {}) as PayoutParams
  return !dependOn || get(dependOn) === 'true'
}
const ofWay = { isHidden: (form: Surroundings) => !isWayTaken(form) }

const ANOTHER: TextKey = 'useAnotherPhone'

/** The number of the account stays until another one is asked for. */
function ContactNumber({ label, value, onChange, error }: OwnInputProps<string>) {
  useLanguage()
  const [isLocked, setLocked] = useState(true)

  function unlock() {
    setLocked(false)
    onChange('')
  }
  return (
    <View style={styles.contact}>
      <TextField
        {...{ label, value, onChange, error }}
        kind="phone"
        hint={I18n.examplePhone}
        isOptional
        isReadOnly={isLocked}
      />
      {isLocked && <Link isSmall title={I18n[ANOTHER]} onPress={unlock} />}
    </View>
  )
}

export const payout: FieldTable = {
  payoutBank: { ...bank, ...ofWay, isReadOnly: false },
  payoutBankAccountNumber: { ...accountNumber, ...ofWay },
  payoutBankAccountName: { ...fullName, ...ofWay, hint: 'enterHisHerName' },
  payoutContactNumber: {
    ...mobileNumber,
    ...ofWay,
    Input: ContactNumber,
    isReadOnly: false,
    isRequired: true,
    // The user needn't correct the number that the backend knows.
    check(phone: string, form: Surroundings) {
      const entry = form.entry()
      return entry && phone === mobileNumber.read(entry) ? undefined : mobileNumber.check(phone)
    },
  },
}

const styles = StyleSheet.create({ contact: { gap: Sizes.Light, alignItems: 'stretch' } })
