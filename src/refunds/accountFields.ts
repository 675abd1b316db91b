import { OfflineSettingSelector } from '@/backend'
import { getMatchingLanguage } from '@/core/language'
import { findBy } from '@/core/lists'
import { defineState, RootStore } from '@/core/state'
import { removeVietnameseAccent } from '@/core/text'
import {
  accountNumber,
  bank,
  createForm,
  entriesOf,
  fullName,
  noForm,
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

const accountFields: FieldTable = {
  bankName: {
    ...bank,
    options: inVietnamese,
    label: 'BankName',
    title: 'selectBankName',
    searchHint: 'BankName',
  },
  bankBranchName: { kind: 'text', label: 'bankBranch', hint: 'bankBranch' },
  accountNumber: { ...accountNumber, label: 'accountNumber', hint: 'enterBankAccountNumberRefund' },
  accountHolder: { ...fullName, label: 'accountHolderName', hint: 'enterHisHerName', tidy: inCapitals },
}

const unsent = defineState({ name: 'refundAccount', initial: noForm, user: 'all' })

/** Keeps what was entered for each refund until it is sent, for whoever leaves to look up an account. */
export const accountForm = createForm(unsent, accountFields)

/** Refunds name their bank in either language. */
const bankOf = ({ bankName }: RefundRecord) =>
  banks().find(({ nameVi, nameEn }) => [nameVi, nameEn].includes(bankName ?? ''))

export function bankNameOf(refund: RefundRecord) {
  const known = bankOf(refund)
  return getMatchingLanguage(known?.nameVi, known?.nameEn) || refund.bankName
}

/** With what is known of the account. */
function entriesFor(refund: RefundRecord): Entry[] {
  const values: Answers = {
    bankName: bankOf(refund)?.id,
    ...(viewRefund(refund).isInsurer && { bankBranchName: refund.bankBranchName }),
    accountNumber: refund.accountNumber,
    accountHolder: refund.accountHolder,
  }
  return entriesOf(values)
}

export const openAccountForm = (refund: RefundRecord) =>
  accountForm.open(entriesFor(refund), refund.ebaoPolicyNo)

/** What the backend is told: banks go by their Vietnamese names. */
export const accountOf = ({ bankName, ...account }: Answers): Partial<RefundRecord> => ({
  ...account,
  bankName: findBy(banks(), 'id', String(bankName))?.nameVi,
  accountHolder: inCapitals(String(account.accountHolder ?? '')),
})
