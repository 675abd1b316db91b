import { OfflineSettingSelector } from '@/backend'
import { findBy } from '@/core/lists'
import { RootStore } from '@/core/state'
import { removeVietnameseAccent } from '@/core/text'
import { accountNumber, bank, entriesOf, fullName, type Answers, type Entry, type FieldTable } from '@/forms'

import { viewRefund, type RefundRecord } from './record'

/** Banks know holders by plain capitals. */
const inCapitals = (name: string) => removeVietnameseAccent(name).trim().toUpperCase()

export const accountFields: FieldTable = {
  bankName: { ...bank, label: 'BankName', title: 'selectBankName', searchHint: 'BankName' },
  bankBranchName: { kind: 'text', label: 'bankBranch', hint: 'bankBranch', tidy: (text) => text.trim() },
  accountNumber: { ...accountNumber, label: 'accountNumber', hint: 'enterBankAccountNumberRefund' },
  accountHolder: { ...fullName, label: 'accountHolderName', hint: 'enterHisHerName', tidy: inCapitals },
}

const banks = () => OfflineSettingSelector.bankListSelector(RootStore.getState())

/** The form with what is known of the account. */
export function entriesFor(refund: RefundRecord): Entry[] {
  const known = banks().find(({ nameVi, nameEn }) => [nameVi, nameEn].includes(refund.bankName ?? ''))
  const values: Answers = {
    bankName: known?.id,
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
