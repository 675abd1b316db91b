/*
 * Checks what describeClaim makes of one sample claim: its answers, its documents and the rows on
 * the payout. The sample's codes are out of order and mixed with some that must drop out, so the
 * first two tests prove sorting and filtering as well. English is set before each test, as the
 * texts depend on the language.
 */
import { I18n } from '@/i18n'

import type { ClaimDetail } from '../records'
import { describeClaim } from './describe'

/**
 * One answer in the list form that claimAnswers has; the Vietnamese text equals the English one
 * unless it is given.
 */
const told = (question: string, en: string, vi = en) => [
  { questionDisplayEn: question, questionDisplayVi: question, answerDisplayEn: en, answerDisplayVi: vi },
]
const file = (fileName: string, name: string, fileCategory = name) => ({
  fileName,
  fileCategory,
  fileDisplayNameEn: name,
  fileDisplayNameVi: name,
})

const claim: ClaimDetail = {
  claimAnswers: {
    CQ_G08: told('How much?', '2000000'),
    CQ_A06: told('Witnesses?', 'Yes'),
    CQ_G06: told('Since when?', '2026-12-04T07:00:00'),
    CQ_G01: told('Unanswered in English', '', 'Có'),
    CQ_A02: told('On which day?', '2026-12-03T07:00:00'),
  },
  claimDocuments: {
    CD_016: [file('1', 'Taxi')],
    CD_010: [file('2', 'Bill')],
    CL001: [file('3', 'Form')],
    CD_017: [file('4', 'Taxi'), file('5', 'Wound')],
    CD_002: [file('6', 'Report')],
  },
  claimType: 'HEALTH_ACCIDENT',
  claimTreatmentType: 'outpatientTreatment',
  paymentMethod: 'banking',
  paymentBankName: 'VCB',
  paymentContactName: 'Ngọc',
}
const banks = [{ id: 'VCB', nameVi: 'Ngoại thương', nameEn: 'Vietcombank' }] as never

beforeEach(() => I18n.setLanguage('en'))

test('answers are told in the order of their codes, apart from those about the accident', () => {
  // CQ_A06 is about witnesses and CQ_G01 has no English answer, so neither appears; each list
  // starts its numbers at 1.
  const { accident, general } = describeClaim(claim, banks).answers
  expect(accident.map(({ question, answer }) => [question, answer])).toEqual([
    ['1. On which day?', '03/12/2026'],
  ])
  expect(general.map(({ question, answer }) => [question, answer])).toEqual([
    ['1. Since when?', '04/12/2026'],
    ['2. How much?', '2,000,000 đ'],
  ])
})

test('documents stand by their codes, and what the claimant named by its name', () => {
  // CL001 is left out. File 1 under CD_016 and file 4 under CD_017 share the category Taxi and
  // become one entry with 2 photos.
  const { asked, named } = describeClaim(claim, banks).documents
  expect(asked.map(({ title }) => title)).toEqual(['1. Report', '2. Bill'])
  expect(named.map(({ title, photos }) => [title, photos.length])).toEqual([
    ['Taxi', 2],
    ['Wound', 1],
  ])
})

test('the money went to an account, or is handed over', () => {
  const values = (changes: Partial<ClaimDetail>) =>
    describeClaim({ ...claim, ...changes }, banks).payout.map(({ value }) => value)
  // The empty fourth value is the account number, which the sample lacks.
  expect(values({})).toEqual(['Internet banking', 'Accident', 'Vietcombank', '', 'Ngọc'])
  expect(values({ paymentBankName: 'unknown' })[2]).toBe('')
  expect(values({ paymentMethod: 'cash', paymentContactPhone: '84912345678' })).toEqual([
    'Receive Cash',
    'Accident',
    '0912345678',
  ])
})
