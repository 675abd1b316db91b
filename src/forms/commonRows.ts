/*
 * Supplies ready rows for a name, a phone number, a bank and its account number, for field tables
 * to take in. Their literal types keep each kind exact.
 */
import { OfflineSettingSelector } from '@/backend'
import { getMatchingLanguage } from '@/core/language'
import { capitalizeWords } from '@/core/names'
import { fmtPhoneNumberNot84, PHONE_NUMBER_REGEX } from '@/core/phone'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'

import { reading } from './cells'
import type { Entry } from './entries'

// What several features ask.

function nameFault(name: string) {
  // Blank text counts as missing, " An " as one word that lacks a space, and "An Binh" passes.
  const words = name.trim().split(/\s+/).filter(Boolean)
  if (words.length === 0) return I18n.requiredField
  return words.length === 1 ? I18n.fullNameNeedSpace : undefined
}

export const fullName = {
  kind: 'text',
  as: 'fullName',
  hint: 'exFullName',
  tidy: capitalizeWords,
  check: nameFault,
} as const

export const mobileNumber = {
  kind: 'text',
  as: 'phone',
  // Some are stored with the country's number before them.
  read: ({ value }: Entry) => fmtPhoneNumberNot84(String(value ?? '')),
  missing: 'phoneNumberIsRequired',
  check: (phone: string) => (PHONE_NUMBER_REGEX.test(phone) ? undefined : I18n.phoneNumberIsInvalid),
} as const

/** Where money is paid to: one of the published banks, by its id. */
export const bank = {
  kind: 'choice',
  hint: 'selectBank',
  // Only the selector stands inside reading, which compares results by identity. The mapped array
  // is new on each call, so inside it would look changed at every check.
  options: () =>
    reading(() => OfflineSettingSelector.bankListSelector(RootStore.getState())).map(
      ({ id, nameVi, nameEn }) => ({ id, name: getMatchingLanguage(nameVi, nameEn) }),
    ),
} as const

export const accountNumber = {
  kind: 'text',
  as: 'accountNumber',
  hint: 'enterBankAccountNumber',
  isSilentWhenEmpty: true,
} as const
