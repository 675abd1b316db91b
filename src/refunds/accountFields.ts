import { OfflineSettingSelector } from '@/backend'
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { removeVietnameseAccent } from '@/core/text'
import {
  accountNumber,
  bank,
  entriesOf,
  fullName,
  reading,
  type Answers,
  type Entry,
  type FieldTable,
} from '@/forms'

import { viewRefund, type RefundRecord } from './record'

/** Banks know holders by plain capitals. */
const inCapitals = (name: string) => removeVietnameseAccent(name).trim().toUpperCase()

const banks = () => OfflineSettingSelector.bankListSelector(RootStore.getState())

/** By the names that are sent, which every statement of theirs bears. */
const inVietnamese = () => reading(banks).map(({ id, nameVi }) => ({ id, name: nameVi }))

export const accountFields: FieldTable = {
  bankName: {
    ...bank,
    options: inVietnamese,
    label: 'BankName',
    title: 'selectBankName',
    searchHint: 'BankName',
  },
  bankBranchName: { kind: 'text', label: 'bankBranch', hint: 'bankBranch', tidy: (text) => text.trim() },
  accountNumber: { ...accountNumber, label: 'accountNumber', hint: 'enterBankAccountNumberRefund' },
  accountHolder: { ...fullName, label: 'accountHolderName', hint: 'enterHisHerName', tidy: inCapitals },
}

/** Refunds name their bank in either language. */
const bankOf = ({ bankName }: RefundRecord) =>
  banks().find(({ nameVi, nameEn }) => [nameVi, nameEn].includes(bankName ?? ''))

export function bankNameOf(refund: RefundRecord) {
  const known = bankOf(refund)
  return getMatchingLanguage(known?.nameVi, known?.nameEn) || refund.bankName
}

/** The form with what is known of the account. */
export function entriesFor(refund: RefundRecord): Entry[] {
  const values: Answers = {
    bankName: bankOf(refund)?.id,
    ...(viewRefund(refund).isInsurer && { bankBranchName: refund.bankBranchName }),
    accountNumber: refund.accountNumber,
    accountHolder: refund.accountHolder,
  }
  return entriesOf(values)
}

/** What the backend is told: banks go by their Vietnamese names. */
export const accountOf = ({ bankName, ...account }: Answers): Partial<RefundRecord> => ({
  ...account,
  bankName: findBy(banks(), 'id', String(bankName))?.nameVi,
  accountHolder: inCapitals(String(account.accountHolder ?? '')),
})
