/*
 * Says which documents a claim calls for, depending on the answers given to the claim questions.
 * The upload is answered under the `id`, while the `code` names the document once it is with the
 * claim. Documents that claimants name themselves take their codes from a separate list by
 * position, counted from zero: `otherDocument_2` goes with CD_018.
 */
import type { Text } from '../catalogue/subCategories.ts'

/**
 * For example, 'inpatientAndSurgery' calls for CD_003, CD_004 and CD_005, besides CD_001, which
 * has no condition.
 */
export interface ClaimDocument {
  id: string
  /**
   * Must stay distinct from the other entries and from `otherDocumentCodes`, since files are keyed
   * by it.
   */
  code: string
  name: Text
  /** Answers that call for it; without any it belongs to every claim. */
  for?: string[]
  /**
   * Set for the police report alone.
   */
  isOptional?: boolean
}

/**
 * Has to keep step with the treatment ids in `claimQuestions`: an in-patient option missing here
 * would call for neither discharge paper nor hospital bill.
 */
const inpatient = ['inpatientTreatment', 'inpatientAndSurgery', 'inpatientNormalBirth', 'inpatientCaesarean']

/**
 * 'motorbike', 'car' and 'onFoot' are the parts after the bar in accident types such as
 * 'traffic|motorbike', not whole option ids.
 */
export const claimDocuments: ClaimDocument[] = [
  {
    id: 'uploadClaimDocument_MedicalReport',
    code: 'CD_001',
    name: ['Medical report or prescription', 'Sổ khám bệnh hoặc đơn thuốc'],
  },
  {
    id: 'uploadClaimDocument_OutpatientBill',
    code: 'CD_002',
    name: ['Bills and receipts', 'Hóa đơn, biên lai'],
    for: ['outpatientTreatment', 'outpatientMaternity'],
  },
  {
    id: 'uploadClaimDocument_HospitalDischargePaper',
    code: 'CD_003',
    name: ['Hospital discharge paper', 'Giấy ra viện'],
    for: inpatient,
  },
  {
    id: 'uploadClaimDocument_HospitalBill',
    code: 'CD_004',
    name: ['Hospital bill with its list of costs', 'Hóa đơn viện phí và bảng kê chi tiết'],
    for: inpatient,
  },
  {
    id: 'uploadClaimDocument_SurgeryCertificate',
    code: 'CD_005',
    name: ['Surgery certificate', 'Giấy chứng nhận phẫu thuật'],
    for: ['inpatientAndSurgery', 'inpatientCaesarean'],
  },
  {
    id: 'uploadClaimDocument_DriverLicense',
    code: 'CD_006',
    name: ['Driving licence', 'Giấy phép lái xe'],
    for: ['motorbike', 'car'],
  },
  {
    id: 'uploadClaimDocument_PoliceAccidentReport',
    code: 'CD_007',
    name: ['Accident report of the police', 'Biên bản tai nạn của công an'],
    for: ['motorbike', 'car', 'onFoot'],
    isOptional: true,
  },
  {
    id: 'uploadClaimDocument_EmployerCertificate',
    code: 'CD_008',
    name: ['Employer’s certificate', 'Giấy xác nhận của nơi làm việc'],
    for: ['work'],
  },
]

/** The codes of documents that the claimant names. */
export const otherDocumentCodes = ['CD_016', 'CD_017', 'CD_018', 'CD_019', 'CD_020']

/** Forms of the insurer, by the code under which they stay with the claim. */
export const claimForms = {
  CL001: { name: ['Insurance claim form', 'Giấy yêu cầu bồi thường'], file: 'insurance-claim-form.pdf' },
  CL002: { name: ['Accident report', 'Bản tường trình tai nạn'], file: 'accident-report.pdf' },
} as const satisfies Record<string, { name: Text; file: string }>
