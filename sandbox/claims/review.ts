/*
 * Builds the two steps before a claim is complete: the read-through of what was entered, and the
 * signature. Both are drawn from the claim and its circumstances and change neither. The review
 * reuses ask, payoutOf and uploadedFor from the entry forms, so questions keep their wording and
 * only documents that are still called for appear.
 */
import type { Text } from '../data/catalogue/subCategories.ts'
import type { Claim, ClaimStage } from '../data/claims/claims.ts'
import { otherDocumentCodes } from '../data/claims/documents.ts'
import { accidentQuestions, claimQuestions, type Question } from '../data/claims/questions.ts'
import type { Circumstances, Member } from './circumstances.ts'
import { type Field, field, headline, hidden, subHeadline } from '../formFields.ts'
import { ask, claimType, documentsOf, payoutOf, uploadedFor } from './forms.ts'

/** A part of the review that leads back to the step where it was entered. */
const section = (id: string, editScreenPrefix: ClaimStage, text: Text) =>
  headline(id, { text, params: { editScreenPrefix } })

/**
 * A question without an answer gets '' here, where the entry forms pass undefined. If it is
 * optional, isUsed is still false, as '' is falsy.
 */
const answered = ({ answers }: Claim, questions: Question[]) =>
  questions.map((question) => ask(question, answers[question.id] ?? ''))

/**
 * The role goes in front of each id because claimant and insured person stand in the same form and
 * would otherwise share ids.
 */
const person = (role: 'claimant' | 'insuredPerson', { name, nid, nidIssuedDate, dob, gender }: Member) => [
  field(`${role}Name`, { text: ['Full name', 'Họ và tên'], value: name }),
  field(`${role}NID`, { text: ['NID/Citizen Card', 'Số CMND/CCCD'], value: nid }),
  field(`${role}NIDDateOfIssue`, { text: ['Date of issue', 'Ngày cấp'], value: nidIssuedDate }),
  field(`${role}NIDDOB`, { text: ['Date of birth', 'Ngày sinh'], value: dob }),
  field(`${role}Gender`, { text: ['Gender', 'Giới tính'], value: gender }),
]

function uploaded(claim: Claim): Field[] {
  // Keyed by document code and free of empty lists, which is why files[code] alone tells whether
  // there is something to show.
  const files = uploadedFor(claim)
  const others = otherDocumentCodes.filter((code) => files[code])
  // Called without a value for the title of the other documents, which has no files of its own.
  const inUse = (value?: unknown) => ({ value, params: { isUsed: true } })
  // That title appears only if at least one other document was uploaded, so it never stands above
  // nothing.
  return [
    ...documentsOf(claim).flatMap(({ id, code, name }) =>
      files[code] ? [subHeadline(id, { text: name, ...inUse(files[code]) })] : [],
    ),
    ...(others.length > 0
      ? [
          subHeadline('uploadClaimOtherDocuments', {
            text: ['Other documents', 'Các chứng từ khác'],
            ...inUse(),
          }),
        ]
      : []),
    ...others.map((code) => field(code, inUse(files[code]))),
  ]
}

const policyNumber: Text = ['Policy Number', 'Số hợp đồng']

/** Everything that was entered, to be read once more. */
export function reviewForm(
  claim: Claim,
  { claimant, mobileNumber, insured, policy, language }: Circumstances,
): Field[] {
  // choice has to come along, since its hidden flags are what the fields of bank and cash depend
  // on. The contact number falls back to the mobile number if none was entered.
  const { choice, bank, cash } = payoutOf(claim, mobileNumber)
  // Picks one language for name, while text carries both; any language but 'en' gets the
  // Vietnamese.
  const say = ([en, vi]: Text) => (language === 'en' ? en : vi)
  // The section that leads back to REGISTRATION is there for accident claims only, as returnTo
  // refuses that stage for the others.
  return [
    field('description', {
      text: ['Please check what you entered.', 'Vui lòng kiểm tra lại thông tin bạn đã nhập.'],
    }),
    claimType(claim),
    hidden('policyHolderRelation', insured.relation),
    headline('policyClaimInformation'),
    field('policyNumber', { text: policyNumber, name: say(policyNumber), value: policy.carrierPolicyNumber }),
    headline('claimInformation'),
    field('claimAmount', { text: ['Claim amount', 'Số tiền yêu cầu'] }),
    field('claimReason', { text: ['Claim reason', 'Lý do yêu cầu'] }),
    headline('claimantInformation', { text: ['Claimant', 'Người yêu cầu bồi thường'] }),
    ...person('claimant', claimant),
    headline('insuredPersonInformation', { text: ['Insured person', 'Người được bảo hiểm'] }),
    ...person('insuredPerson', insured),
    ...(claim.type === 'accidentClaim'
      ? [
          section('accidentQuestionsAnswers', 'REGISTRATION', ['Accident Information', 'Thông tin tai nạn']),
          ...answered(claim, accidentQuestions),
          field('question_Witnesses', {
            text: ['Witnesses', 'Nhân chứng'],
            value: claim.answers.question_Witnesses,
          }),
        ]
      : []),
    section('claimQuestionsAnswers', 'QUESTIONNAIRES', ['Claim Questions', 'Câu hỏi bồi thường']),
    ...answered(claim, claimQuestions),
    section('claimUploadedDocuments', 'UPLOADING_DOCUMENTS', ['Documents', 'Chứng từ']),
    ...uploaded(claim),
    section('payoutInformation', 'PAYMENT', ['Payment', 'Thông tin nhận tiền']),
    ...choice,
    ...bank,
    ...cash,
  ]
}

/**
 * isEsigned only reports the state. Before completing the claim, submitStep asks isSigned itself
 * and doesn't go by what was given for this field.
 */
export const signatureForm = ({ mobileNumber }: Circumstances, isSigned: boolean): Field[] => [
  field('description', {
    text: [
      'Sign your claim with the code that we send to your phone.',
      'Ký yêu cầu bồi thường bằng mã được gửi đến điện thoại của bạn.',
    ],
  }),
  headline('esignSection'),
  field('claimantEsignMobileNumber', { value: mobileNumber, required: true }),
  hidden('isEsigned', String(isSigned)),
]
