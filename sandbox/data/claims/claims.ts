/*
 * Provides the claims that exist when the sandbox starts, in different states: paid out or
 * objected to, and one still being filled in. They are built once, while the module loads, and
 * each is tied to a policy looked up by user and plan, so `policies` has to be filled by then.
 * Times are counted back from that moment, which keeps the claims equally old at every start.
 * Files of a submitted claim lie in `documents` under their codes, whereas the unfinished claim
 * still has them among its answers, under the ids of the upload fields.
 */
import { policies, toLocalTime } from '../policies.ts'
import type { ClaimType } from './questions.ts'

/**
 * COMPLETED doesn't mean that the insurer agreed: claims with the objection REJECTED or
 * WAITING_DOCUMENT stand at this stage too. Whoever wants the outcome has to look at `objection`
 * as well.
 */
export type ClaimStage =
  | 'REGISTRATION'
  | 'QUESTIONNAIRES'
  | 'UPLOADING_DOCUMENTS'
  | 'PAYMENT'
  | 'REVIEW'
  | 'E_SIGN'
  | 'COMPLETED'

/** A photo of a document, as the app describes it. */
export interface ClaimFile {
  /**
   * The same code as in `claimDocuments` or `otherDocumentCodes`, and for a submitted claim also
   * the key under which the file lies in `documents`.
   */
  fileCode: string
  fileCategory: string
  fileDisplayNameEn: string
  fileDisplayNameVi: string
  /**
   * Made from the code in lower case: CD_001 gives "claim-cd_001.png".
   */
  fileName: string
  /**
   * Null for the files made here, although their names end in ".png".
   */
  fileExtension: string | null
  /** The insurer wants it again. */
  isUpdateNeeded?: boolean
}

export interface Claim {
  /**
   * Made of the policy number and the age in days: a claim of 45 days on policy 12 gets "12-45".
   * Two claims on one policy therefore need different ages, or they would share an id.
   */
  processId: string
  userId: string
  /**
   * The policy's number converted to a numeric value, not an index into `policies`.
   */
  policyId: number
  /**
   * Derived from the policy by appending the digit 1: policy 12 gives 12 * 10 + 1 = 121.
   */
  memberId: number
  type: ClaimType
  stage: ClaimStage
  /** By the id of the field. */
  answers: Record<string, unknown>
  /** What was sent to the insurer, by the code of the document. */
  documents: Record<string, ClaimFile[]>
  /**
   * Milliseconds since the epoch; undefined as long as the claim hasn't been submitted.
   */
  submittedAt?: number
  /** When the insurer had all that was needed. */
  completedAt?: number
  /** Without an objection the insurer approves of it after a while. */
  objection?: 'WAITING_DOCUMENT' | 'REJECTED'
  /** What the insurer pays, where that is less than was claimed. */
  approvedAmount?: number
  /**
   * One plain string, not a pair of languages. Where a document is awaited, it names what the
   * insurer wants.
   */
  remark?: string
  /** It has its number already, and keeps it while the insurer looks at it again. */
  isNumbered?: boolean
}

/**
 * Milliseconds in a day: 24 * 60 * 60 * 1000.
 */
const DAY = 86_400_000

/** The morning of a day in the past. */
const daysAgo = (days: number) => `${toLocalTime(Date.now() - days * DAY).slice(0, 10)}T07:00:00`

/**
 * Uses the code as the category too, and leaves `isUpdateNeeded` unset. A claim whose file is
 * wanted again sets that flag on a copy.
 */
const photo = (fileCode: string, nameEn: string, nameVi: string): ClaimFile => ({
  fileCode,
  fileCategory: fileCode,
  fileDisplayNameEn: nameEn,
  fileDisplayNameVi: nameVi,
  fileName: `claim-${fileCode.toLowerCase()}.png`,
  fileExtension: null,
})

/**
 * One object shared by all the claims below, so a change for a single claim has to be made on a
 * spread copy.
 */
const medicalReport = photo('CD_001', 'Medical report or prescription', 'Sổ khám bệnh hoặc đơn thuốc')
/**
 * The accident claim spreads this into a new object before it adds `isUpdateNeeded`, which leaves
 * the constant itself unflagged.
 */
const hospitalBill = photo(
  'CD_004',
  'Hospital bill with its list of costs',
  'Hóa đơn viện phí và bảng kê chi tiết',
)

/** A claim that a user made so many days before the sandbox was started. */
function made(
  userId: string,
  planId: string,
  days: number,
  claim: Pick<Claim, 'type' | 'answers' | 'documents'> & Partial<Claim>,
): Claim {
  // Takes the first policy that matches both user and plan. Without a match `Number(undefined)`
  // gives NaN, not an error, and it would run on into the process and member ids, so each pair
  // passed in has to exist in `policies`. The defaults describe a finished claim, completed at the
  // moment it was submitted; `claim` is spread last so that it can replace any of them.
  const policyId = Number(policies.find((each) => each.userId === userId && each.planId === planId)?.number)
  const submittedAt = Date.now() - days * DAY
  return {
    processId: `${policyId}-${days}`,
    userId,
    policyId,
    memberId: policyId * 10 + 1,
    stage: 'COMPLETED',
    submittedAt,
    completedAt: submittedAt,
    ...claim,
  }
}

/**
 * Grouped by user, and newest first within a user, but not sorted by time as a whole. The dates in
 * the answers lie further back than the submission: the claim made 45 days ago has its treatment
 * at 48. The unfinished claim passes `submittedAt` and `completedAt` as undefined on purpose,
 * because a spread copies such keys too and so removes the defaults; leaving them out would make
 * it look submitted.
 */
export const claims: Claim[] = [
  made('1001', '30005_3', 3, {
    type: 'accidentClaim',
    answers: {
      question_AccidentType: 'dailyLife',
      question_AccidentDate: daysAgo(9),
      question_AccidentTime: '18:20',
      question_AccidentPlace: 'Công viên Tao Đàn, Quận 1',
      question_AccidentReport: 'Trượt chân khi xuống bậc thang, gãy cổ tay trái.',
      question_AccidentWitnesses: 'N',
      question_TreatmentType: 'inpatientTreatment',
      question_InitialDiagnosis: 'Gãy đầu dưới xương quay trái',
      question_PlaceOfTreatment: 'Bệnh viện Chấn thương Chỉnh hình',
      question_HospitalizedDate: daysAgo(9),
      question_HospitalDischargeDate: daysAgo(7),
      question_ClaimAmount: 8_650_000,
      claimPayoutMethod: 'cash',
      payoutContactNumber: '84912345678',
    },
    documents: { CD_001: [medicalReport], CD_004: [{ ...hospitalBill, isUpdateNeeded: true }] },
    objection: 'WAITING_DOCUMENT',
    remark: 'Bản gốc hóa đơn viện phí',
  }),
  made('1001', '30005_3', 45, {
    type: 'illnessOrDisease',
    answers: {
      question_TreatmentType: 'outpatientTreatment',
      question_InitialDiagnosis: 'Viêm họng cấp',
      question_PlaceOfTreatment: 'Phòng khám Đa khoa Nguyễn Huệ',
      question_HospitalizedDate: daysAgo(48),
      question_ClaimAmount: 1_240_000,
      claimPayoutMethod: 'banking',
      payoutBank: 'VCB',
      payoutBankAccountNumber: '0071001234567',
      payoutBankAccountName: 'Nguyễn Minh Anh',
    },
    documents: {
      CD_001: [medicalReport],
      CD_002: [photo('CD_002', 'Bills and receipts', 'Hóa đơn, biên lai')],
    },
  }),
  made('1001', '30005_3', 80, {
    type: 'illnessOrDisease',
    answers: {
      question_TreatmentType: 'outpatientTreatment',
      question_InitialDiagnosis: 'Tẩy trắng răng',
      question_PlaceOfTreatment: 'Nha khoa Sài Gòn',
      question_HospitalizedDate: daysAgo(82),
      question_ClaimAmount: 3_500_000,
      claimPayoutMethod: 'cash',
      payoutContactNumber: '84912345678',
    },
    documents: { CD_001: [medicalReport] },
    objection: 'REJECTED',
  }),
  // Left while it was being filled in, with photos in the third document that the claimant named only.
  made('1002', 'PVI-HC_1', 2, {
    type: 'illnessOrDisease',
    stage: 'UPLOADING_DOCUMENTS',
    submittedAt: undefined,
    completedAt: undefined,
    answers: {
      question_TreatmentType: 'outpatientTreatment',
      question_InitialDiagnosis: 'Viêm phế quản',
      question_PlaceOfTreatment: 'Bệnh viện Phổi Trung ương',
      question_HospitalizedDate: daysAgo(4),
      question_ClaimAmount: 780_000,
      uploadClaimDocument_MedicalReport: [medicalReport],
      otherDocumentName_2: 'Phiếu xét nghiệm',
      uploadClaimDocument_otherDocument_2: [photo('CD_018', 'Phiếu xét nghiệm', 'Phiếu xét nghiệm')],
    },
    documents: {},
  }),
  made('1011', '30005_3', 3, {
    type: 'accidentClaim',
    answers: {
      question_AccidentType: 'dailyLife',
      question_AccidentDate: daysAgo(6),
      question_AccidentTime: '07:45',
      question_AccidentPlace: 'Chợ Bến Thành, Quận 1',
      question_AccidentReport: 'Bị xe đẩy hàng va vào, rách bắp chân phải.',
      question_AccidentWitnesses: 'Y',
      question_Witnesses: [
        { witnessName: 'Lý Văn Khoa', witnessPhone: '0903112244' },
        { witnessName: 'Trịnh Thu Trang', witnessPhone: '0918223355' },
      ],
      question_TreatmentType: 'outpatientTreatment',
      question_InitialDiagnosis: 'Vết thương phần mềm cẳng chân phải',
      question_PlaceOfTreatment: 'Bệnh viện Đa khoa Sài Gòn',
      question_HospitalizedDate: daysAgo(6),
      question_ClaimAmount: 2_150_000,
      claimPayoutMethod: 'banking',
      payoutBank: 'VCB',
      payoutBankAccountNumber: '0071009876543',
      payoutBankAccountName: 'Hoàng Bích Ngọc',
    },
    documents: {
      CD_001: [medicalReport],
      CD_016: [photo('CD_016', 'Photos of the wound', 'Hình vết thương')],
      CD_017: [photo('CD_017', 'Receipt for the taxi', 'Biên lai taxi')],
    },
  }),
  // Only the remark says what is missing.
  made('1011', '10005_2', 5, {
    type: 'accidentClaim',
    answers: {
      question_AccidentType: 'dailyLife',
      question_AccidentDate: daysAgo(8),
      question_AccidentTime: '19:10',
      question_AccidentPlace: 'Ở nhà',
      question_AccidentReport: 'Bỏng tay khi nấu ăn.',
      question_AccidentWitnesses: 'N',
      question_TreatmentType: 'outpatientTreatment',
      question_InitialDiagnosis: 'Bỏng độ II bàn tay trái',
      question_PlaceOfTreatment: 'Bệnh viện Chợ Rẫy',
      question_HospitalizedDate: daysAgo(8),
      question_ClaimAmount: 980_000,
      claimPayoutMethod: 'cash',
      payoutContactNumber: '84944556677',
    },
    documents: { CD_001: [medicalReport] },
    objection: 'WAITING_DOCUMENT',
    remark: 'Bản gốc đơn thuốc, có chữ ký của bác sĩ',
  }),
]
