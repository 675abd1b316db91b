import { StyleSheet, View } from 'react-native'
import { useState } from 'react'

import { Link, TextField } from '@/components'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import {
  accountNumber,
  bank,
  fullName,
  mobileNumber,
  type Entry,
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

const numberOf = (entry: Entry | undefined) => fmtPhoneNumberNot84(String(entry?.value ?? ''))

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
    read: numberOf,
    // Nobody has to correct the number that the backend knows.
    check: (phone: string, form: Surroundings) =>
      phone === numberOf(form.entry()) ? undefined : mobileNumber.check(phone),
  },
}

const styles = StyleSheet.create({ contact: { gap: Sizes.Light, alignItems: 'stretch' } })
