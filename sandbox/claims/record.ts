/*
 * Derives what is told about a claim from its answers and the clock. statusOf is the base:
 * summarize uses it to decide whether the claim number shows, and describe builds on that summary
 * to choose the letter and the approved amount. The status is worked out on each call and not
 * stored, so the same claim reads differently as time passes.
 */
import type { Claim } from '../data/claims/claims.ts'
import { claimForms } from '../data/claims/documents.ts'
import { accidentQuestions, claimQuestions, claimTypes, type Question } from '../data/claims/questions.ts'
import type { State } from '../state.ts'
import { circumstancesOf } from './circumstances.ts'
import { formsOf } from './forms.ts'

const DAY = 86_400_000
/** How long the insurer looks at a claim. */
export const DECISION_TIME = DAY

/** The insurer approves within a day, and pays within a week. */
export function statusOf({ objection, completedAt = 0 }: Claim, state: State) {
  // An objection wins over time. Without one, a claim completed 23 hours ago is SUBMITTED, at
  // exactly 24 hours it becomes APPROVED, and at exactly 7 days DONE.
  if (objection) return objection
  const time = state.now() - completedAt
  if (time < DECISION_TIME) return 'SUBMITTED'
  return time < 7 * DAY ? 'APPROVED' : 'DONE'
}

const toTime = (time: number | undefined) => (time === undefined ? '' : new Date(time).toISOString())

/** What lists tell of a claim. */
export function summarize(claim: Claim, state: State) {
  const { policy, insured } = circumstancesOf(claim, state)
  const insurerStatus = statusOf(claim, state)
  return {
    // The insurer gives the number when somebody there has looked at the claim.
    claimId:
      insurerStatus === 'SUBMITTED' && !claim.isNumbered ? '' : `${policy.insurerId}-${claim.processId}`,
    processId: claim.processId,
    submitTime: toTime(claim.submittedAt),
    insurerKey: policy.insurerId,
    productId: policy.carrierProductId,
    product: policy.product,
    insuredPerson: insured,
    claimType: claimTypes[claim.type].reason,
    claimAmount: claim.answers.question_ClaimAmount,
    insurerStatus,
  }
}

const letter = (fileName: string) => [{ fileName }]

/** By what the insurer decided. */
const letters: Record<string, object> = {
  REJECTED: { rejected: letter('claim-denial-letter.pdf') },
  APPROVED: { approved: letter('claim-approval-letter.pdf') },
  DONE: { approved: letter('claim-approval-letter.pdf') },
}

function answerOf({ answers, type }: Claim, { id, text, options }: Question) {
  const answer = answers[id]
  const { validation } = claimTypes[type]
  // Only the part after the last '|' of an option's id is compared, so an option 'a|b' matches the
  // answer 'b'. Where several options end alike, the first whose validation is that of the claim
  // type is taken; one without a validation fits each type.
  const chosen = options?.find(
    (each) => each.id.split('|').at(-1) === answer && (each.validation ?? validation) === validation,
  )
  // An answer without a matching option, such as free text, is shown as it is in both languages; a
  // missing one becomes ''.
  const [answerDisplayEn, answerDisplayVi] = chosen?.name ?? [String(answer ?? ''), String(answer ?? '')]
  return [{ questionDisplayEn: text[0], questionDisplayVi: text[1], answerDisplayEn, answerDisplayVi }]
}

const formFile = (code: keyof typeof claimForms) => {
  const { name, file } = claimForms[code]
  return {
    fileCode: code,
    fileCategory: code,
    fileDisplayNameEn: name[0],
    fileDisplayNameVi: name[1],
    fileName: file,
  }
}

/** A claim as its own page tells it. */
export function describe(claim: Claim, state: State) {
  const { claimant, policy, insured } = circumstancesOf(claim, state)
  const { answers, type } = claim
  const summary = summarize(claim, state)
  // Other claims never had the accident step, so its questions are left out instead of showing up
  // unanswered.
  const questions = type === 'accidentClaim' ? [...accidentQuestions, ...claimQuestions] : claimQuestions
  const isApproved = summary.insurerStatus === 'APPROVED' || summary.insurerStatus === 'DONE'
  // An approval without an amount of its own covers all that was claimed, while an approved 0
  // stays 0. The insurer's forms are spread after the uploads, so they would win if a code were
  // the same.
  return {
    ...summary,
    policyNumber: policy.carrierPolicyNumber,
    approvedClaimAmount: isApproved ? (claim.approvedAmount ?? summary.claimAmount) : undefined,
    insurerDocuments: letters[summary.insurerStatus],
    claimant,
    insuredPerson: insured,
    claimAnswers: Object.fromEntries(questions.map((question) => [question.code, answerOf(claim, question)])),
    claimDocuments: {
      ...claim.documents,
      ...Object.fromEntries(formsOf(claim).map((code) => [code, [formFile(code)]])),
    },
    claimRemark: claim.remark,
    claimTreatmentType: answers.question_TreatmentType,
    paymentMethod: answers.claimPayoutMethod,
    paymentBankName: answers.payoutBank,
    paymentBankAccount: answers.payoutBankAccountNumber,
    paymentContactName: answers.payoutBankAccountName,
    paymentContactPhone: answers.payoutContactNumber,
  }
}
