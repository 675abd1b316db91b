/*
 * Turns a claim's record into texts ready to show: answers, documents and payout rows. Answers and
 * documents are keyed by codes, and the codes decide what is left out, which group an entry joins
 * and in which order it is numbered. Numbers are given after the filtering, so skipped codes leave
 * no gaps. Texts are picked for the language of the moment, hence the result has to be made again
 * when that changes.
 */
import type { OfflineSettingSelector } from '@/backend'
import { fmtDong, readAmount } from '@/core/amount'
import { getMatchingLanguage } from '@/core/language'
import { findBy, groupCollections, recordsOf } from '@/core/lists'
import { fmtPhoneNumberNot84 } from '@/core/phone'
import { convertStringLocalTimeToFormat } from '@/core/timestamps'
import { I18n } from '@/i18n'

import { OTHER_DOCUMENTS } from '../documents'
import type { ClaimDetail, ClaimFile } from '../records'
import { getClaimTreatmentType, getReasonClaim } from '../treatments'

/** Whether there were witnesses is told by their names. */
const WITNESSES = 'CQ_A06'
const AMOUNT = 'CQ_G08'
/**
 * Answers to these codes come as timestamps and are shown as days: '2026-12-03T07:00:00' becomes
 * 03/12/2026.
 */
const DAYS = ['CQ_A02', 'CQ_G06', 'CQ_G07']

interface Told {
  question: string
  answer: string
  isAmount: boolean
}

function answerOf(code: string, answer: string) {
  // An amount that can't be read shows as 0.
  if (code === AMOUNT) return fmtDong(readAmount(answer) ?? 0)
  return DAYS.includes(code) ? convertStringLocalTimeToFormat(answer, '/') : answer
}

function tellAnswers({ claimAnswers }: ClaimDetail) {
  const accident: Told[] = []
  const general: Told[] = []
  // Sorted as text, which follows the numbers because they are padded with zeros: CQ_G06 comes
  // before CQ_G08.
  for (const code of Object.keys(claimAnswers ?? {}).toSorted()) {
    const told = claimAnswers?.[code]?.[0]
    // The English answer decides whether there is one, in whichever language it is then shown.
    if (!told?.answerDisplayEn || code === WITNESSES) continue
    // 'CQ_A02' splits into 'CQ' and 'A02', so it goes to the accident; a code without an
    // underscore is general.
    const list = code.split('_')[1]?.startsWith('A') ? accident : general
    list.push({
      question: `${list.length + 1}. ${getMatchingLanguage(told.questionDisplayVi, told.questionDisplayEn)}`,
      answer: answerOf(code, getMatchingLanguage(told.answerDisplayVi, told.answerDisplayEn)),
      isAmount: code === AMOUNT,
    })
  }
  return { accident, general }
}

const nameOf = (files: readonly ClaimFile[]) =>
  getMatchingLanguage(files[0]?.fileDisplayNameVi, files[0]?.fileDisplayNameEn)

function tellDocuments({ claimDocuments }: ClaimDetail) {
  const documents = Object.entries(claimDocuments ?? {}).flatMap(([code, files]) =>
    files && !code.startsWith('CL')
      ? [[code, recordsOf<ClaimFile>(files).filter(({ fileName }) => fileName)] as const]
      : [],
  )
  const isNamed = ([code]: readonly [string, unknown]) => OTHER_DOCUMENTS.includes(code)
  // Files under the claimant's own codes are pooled first and grouped by category afterwards, so
  // one name spread over several codes gives one entry.
  const named = documents.filter(isNamed).flatMap(([, files]) => files)
  return {
    asked: documents
      .filter((document) => !isNamed(document))
      .toSorted(([one], [other]) => (one < other ? -1 : 1))
      .map(([, files], index) => ({ title: `${index + 1}. ${nameOf(files)}`, photos: files })),
    named: groupCollections(named, 'fileCategory').map((photos) => ({ title: nameOf(photos), photos })),
  }
}

interface Row {
  label: string
  value: string
  /** Below the value. */
  note?: string
  kind?: 'identity'
}

type Banks = ReturnType<typeof OfflineSettingSelector.bankListSelector>

function tellPayout(claim: ClaimDetail, banks: Banks): Row[] {
  const { claimType, claimTreatmentType, paymentBankName } = claim
  const reason: Row = {
    label: I18n.reasonForReceivingMoney,
    value: getReasonClaim(claimType),
    note: getClaimTreatmentType(claimTreatmentType ?? '', claimType ?? ''),
    kind: 'identity',
  }
  // Whatever isn't 'banking', a missing method included, is told as cash.
  if (claim.paymentMethod !== 'banking')
    return [
      { label: I18n.receiveMethod, value: I18n.cashMethod },
      reason,
      { label: I18n.contactNumber, value: fmtPhoneNumberNot84(claim.paymentContactPhone ?? '') },
    ]
  // An id that isn't among the banks finds nothing, and the bank's name is then empty.
  const bank = findBy(banks, 'id', paymentBankName)
  return [
    { label: I18n.receiveMethod, value: I18n.banking },
    reason,
    { label: I18n.BankName, value: getMatchingLanguage(bank?.nameVi, bank?.nameEn) },
    { label: I18n.bankAccountNo, value: claim.paymentBankAccount ?? '' },
    { label: I18n.bankAccountName, value: claim.paymentContactName ?? '' },
  ]
}

/** What there is to read of a submitted claim, in the present language. */
export const describeClaim = (claim: ClaimDetail, banks: Banks) => ({
  answers: tellAnswers(claim),
  documents: tellDocuments(claim),
  payout: tellPayout(claim, banks),
})
