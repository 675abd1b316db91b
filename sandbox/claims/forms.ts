/*
 * Builds the fields of the steps where a claimant enters something, and works out from the answers
 * which documents and insurer forms a claim needs. The builders only read the claim and return a
 * new list. The id of a field is also its key in claim.answers, so what was stored under an id
 * comes back as the value when the step is built again. documentsOf decides what to ask for, and
 * uploadedFor applies the same choice to what was given.
 */
import type { Claim, ClaimFile } from '../data/claims/claims.ts'
import { claimDocuments, claimForms, otherDocumentCodes } from '../data/claims/documents.ts'
import { accidentQuestions, claimQuestions, claimTypes, type Question } from '../data/claims/questions.ts'
import { type Choice, type Field, field, headline, hidden, subHeadline } from '../formFields.ts'

/**
 * An optional question tells in isUsed whether it holds an answer, and falsy values such as '' or
 * 0 count as none. A required question gets no params.
 */
export const ask = ({ id, text, options, isOptional }: Question, value: unknown) =>
  field(id, {
    text,
    options,
    value,
    required: !isOptional,
    params: isOptional ? { isUsed: !!value } : undefined,
  })

// What each step asks. Steps that go by the answers to earlier ones hold those too, unseen.

const typeOptions: Choice[] = Object.entries(claimTypes).map(([id, { name }]) => ({ id, name }))

export const claimType = ({ type }: Claim) => hidden('question_ClaimType', type, typeOptions)

/**
 * Unanswered questions are dropped rather than held empty, so a claim that never had the accident
 * step recalls nothing from it. The result follows the order of questions, not that of ids.
 */
const recall = ({ answers }: Claim, questions: Question[], ...ids: string[]) =>
  questions
    .filter(({ id }) => ids.includes(id) && answers[id] !== undefined)
    .map(({ id, options }) => hidden(id, answers[id], options))

/**
 * Places count from 0 in the ids and from 1 in the titles: place 0 gives witnessName_0 under
 * "Witness 1".
 */
const witness = ({ answers }: Claim, place: number) => {
  // The name alone decides for the title and both fields, so a phone number without a name leaves
  // all three unused.
  const isUsed = !!answers[`witnessName_${place}`]
  const part = (id: string, text: readonly [string, string]) =>
    field(`${id}_${place}`, { text, value: answers[`${id}_${place}`], params: { isUsed } })
  return [
    subHeadline(`witness_${place}`, {
      text: [`Witness ${place + 1}`, `Nhân chứng ${place + 1}`],
      params: { isUsed },
    }),
    part('witnessName', ['Full name', 'Họ và tên']),
    part('witnessPhone', ['Phone number', 'Số điện thoại']),
  ]
}

/**
 * Both witnesses are listed from the start, used or not, because takeAnswers in journey.ts drops
 * answers whose id isn't in the form.
 */
export const accidentForm = (claim: Claim): Field[] => [
  field('description', {
    text: ['Please tell us how the accident happened.', 'Vui lòng cho biết tai nạn xảy ra như thế nào.'],
  }),
  headline('questionSection', { text: ['The accident', 'Thông tin tai nạn'] }),
  ...accidentQuestions.map((question) => ask(question, claim.answers[question.id])),
  headline('witnessesSection', { text: ['Witnesses', 'Nhân chứng'] }),
  ...witness(claim, 0),
  ...witness(claim, 1),
  hidden('question_Witnesses', claim.answers.question_Witnesses ?? []),
]

/**
 * The accident date belongs to the step before, which only accident claims have; for others recall
 * finds no answer and adds nothing.
 */
export const questionForm = (claim: Claim): Field[] => [
  field('description', {
    text: [
      'Please answer these questions, so that the insurer can settle your claim.',
      'Vui lòng trả lời các câu hỏi sau để công ty bảo hiểm giải quyết bồi thường cho bạn.',
    ],
  }),
  claimType(claim),
  ...recall(claim, accidentQuestions, 'question_AccidentDate'),
  ...claimQuestions.map((question) => ask(question, claim.answers[question.id])),
]

/** The documents that the answers call for. */
export const documentsOf = ({ answers }: Claim) =>
  claimDocuments.filter(
    ({ for: causes }) =>
      !causes ||
      [answers.question_TreatmentType, answers.question_AccidentType].some((answer) =>
        causes.includes(String(answer)),
      ),
  )

/**
 * The prefix matters: forgetDocuments in journey.ts finds uploads by ids that start with
 * uploadClaimDocument_, so with another prefix these files would outlive a change of treatment.
 */
const otherDocumentId = (place: number) => `uploadClaimDocument_otherDocument_${place}`

/** What was uploaded and is still called for, by the code of the document. */
export function uploadedFor(claim: Claim) {
  // Pairs the code that names a document in the result with the id that its files are answered
  // under. Going through documentsOf leaves out files whose document is no longer called for, even
  // while the answers still hold them.
  const codesAndIds = [
    ...documentsOf(claim).map(({ code, id }) => [code, id] as const),
    ...otherDocumentCodes.map((code, place) => [code, otherDocumentId(place)] as const),
  ]
  const files = codesAndIds.map(([code, id]) => [code, (claim.answers[id] ?? []) as ClaimFile[]] as const)
  // Documents without files are left out altogether, so a caller can test for the code instead of
  // a length, as uploaded in review.ts does. If two entries with files shared a code, the later
  // one would win.
  return Object.fromEntries(files.filter(([, list]) => list.length > 0))
}

/** The forms of the insurer that belong to a claim. */
export const formsOf = ({ type }: Claim) =>
  type === 'accidentClaim' ? (['CL001', 'CL002'] as const) : (['CL001'] as const)

/**
 * By code, the id of the section title and then that of the file field; documentForm takes them
 * apart in this order. A code added to formsOf needs an entry here and in claimForms.
 */
const formIds = {
  CL001: ['insuranceClaimFormSection', 'insuranceClaimForm'],
  CL002: ['accidentReportFormSection', 'accidentReportForm'],
} as const

/**
 * The name and the files of one document are tied together by their place alone; the code goes
 * with the files.
 */
const otherDocument = ({ answers }: Claim, documentCode: string, place: number) => [
  subHeadline(`otherDocumentName_${place}`, {
    text: ['Document name', 'Tên chứng từ'],
    value: answers[`otherDocumentName_${place}`],
    params: { isUsed: false },
  }),
  field(otherDocumentId(place), {
    value: answers[otherDocumentId(place)] ?? [],
    params: { isUsed: false, documentCode },
  }),
]

/**
 * The answers that documentsOf goes by are recalled as hidden fields, beside the documents they
 * lead to. Being part of the form, they are among the ids that takeAnswers accepts, and a changed
 * one makes it forget the uploads.
 */
export const documentForm = (claim: Claim): Field[] => [
  field('description', {
    text: ['Please take photos of these documents.', 'Vui lòng chụp ảnh các chứng từ sau.'],
  }),
  field('uploadDocumentWarning', {
    text: [
      'Keep the originals: the insurer may ask for them.',
      'Hãy giữ lại bản gốc: công ty bảo hiểm có thể yêu cầu.',
    ],
  }),
  field('uploadDescription', {
    text: [
      'Photos must show the <b>whole page</b> and be easy to read.',
      'Ảnh cần thấy <b>toàn bộ trang</b> và rõ chữ.',
    ],
  }),
  claimType(claim),
  ...recall(claim, accidentQuestions, 'question_AccidentType'),
  ...recall(claim, claimQuestions, 'question_TreatmentType'),
  ...documentsOf(claim).map(({ id, code, name, isOptional }) =>
    headline(id, {
      text: name,
      value: claim.answers[id] ?? [],
      required: !isOptional,
      params: { isUsed: true, documentCode: code },
    }),
  ),
  headline('uploadClaimOtherDocuments', { text: ['Other documents', 'Các chứng từ khác'] }),
  ...otherDocumentCodes.flatMap((code, place) => otherDocument(claim, code, place)),
  ...formsOf(claim).flatMap((code) => {
    const [section, id] = formIds[code]
    const { name: text, file } = claimForms[code]
    return [headline(section, { text }), field(id, { text, value: file })]
  }),
]

const payoutMethods: Choice[] = [
  { id: 'banking', name: ['Internet banking', 'Internet Banking'] },
  { id: 'cash', name: ['Cash', 'Tiền mặt'] },
]

const payoutText = {
  claimPayoutMethod: ['How the money is paid', 'Hình thức nhận tiền'],
  payoutBank: ['Bank', 'Ngân hàng'],
  payoutBankAccountNumber: ['Account number', 'Số tài khoản'],
  payoutBankAccountName: ['Account holder', 'Tên chủ tài khoản'],
  payoutContactNumber: ['Contact number', 'Số điện thoại liên hệ'],
} as const

/** How the money is paid, with the details of both ways; the choice between them is held unseen. */
export function payoutOf({ answers }: Claim, mobileNumber: string) {
  // Until a way is chosen, the bank details are the required ones, since only the flag for banking
  // is 'true'.
  const method = answers.claimPayoutMethod ?? 'banking'
  // dependOn holds the id of a hidden flag. Each detail is marked as required, but takeAnswers
  // insists on it only while that flag is 'true': with 'cash' chosen, isRenderBankingPayoutSection
  // is 'false' and the bank fields may stay empty.
  const detail = (dependOn: string, id: keyof typeof payoutText, value = answers[id]) =>
    field(id, { text: payoutText[id], value, required: true, params: { dependOn } })
  const byBank = 'isRenderBankingPayoutSection'
  const inCash = 'isRenderCashPayoutSection'
  // The flags are worked out from the method each time and not read back from the answers, so they
  // can't disagree with the choice. They are text because takeAnswers compares them with 'true',
  // not with a boolean.
  return {
    choice: [
      hidden(byBank, String(method === 'banking')),
      hidden(inCash, String(method === 'cash')),
      field('claimPayoutMethod', {
        text: payoutText.claimPayoutMethod,
        options: payoutMethods,
        value: method,
        required: true,
      }),
    ],
    bank: [
      detail(byBank, 'payoutBank'),
      detail(byBank, 'payoutBankAccountNumber'),
      detail(byBank, 'payoutBankAccountName'),
    ],
    cash: [detail(inCash, 'payoutContactNumber', answers.payoutContactNumber ?? mobileNumber)],
  }
}

/**
 * The fields of choice have to be in the same list as bank and cash: a dependOn whose flag isn't
 * found counts as not met, and the details would no longer be required.
 */
export function payoutForm(claim: Claim, mobileNumber: string): Field[] {
  const { choice, bank, cash } = payoutOf(claim, mobileNumber)
  return [
    field('description', {
      text: ['How would you like to receive the money?', 'Bạn muốn nhận tiền bằng cách nào?'],
      subText: ['Internet banking is the fastest way.', 'Internet Banking là cách nhanh nhất.'],
    }),
    ...choice,
    headline('payoutSection'),
    subHeadline('bankingPayoutTitle', {
      text: ['Your bank account', 'Tài khoản ngân hàng của bạn'],
      subText: ['In the name of the claimant', 'Đứng tên người yêu cầu bồi thường'],
    }),
    ...bank,
    subHeadline('cashPayoutTitle', {
      text: ['Receive cash', 'Nhận tiền mặt'],
      subText: ['The insurer will call you', 'Công ty bảo hiểm sẽ gọi cho bạn'],
    }),
    ...cash,
  ]
}
