/*
 * Defines the types of claim and the questions asked about them, split into those about an
 * accident and those about the treatment. A claim stores its answers under the question ids, and
 * the ids of the chosen options in turn decide which documents are called for. The `validation`
 * names tie treatment options to the type of claim, so they have to be spelled alike in both
 * places.
 */
import type { Choice } from '../../formFields.ts'
import type { Text } from '../catalogue/subCategories.ts'

export interface Question {
  /**
   * The key in the `answers` of a claim; renaming it cuts off the answers already stored there.
   */
  id: string
  /** Names the answer once the claim is submitted. */
  code: string
  text: Text
  /**
   * Absent where the answer isn't picked from a list here. That covers texts, dates and amounts,
   * but also the question about witnesses, which the sample claims answer with 'Y' or 'N'.
   */
  options?: Choice[]
  /**
   * Set only for the day of discharge, which an out-patient doesn't have.
   */
  isOptional?: boolean
}

/**
 * The keys are what a claim stores as its `type`. Each `validation` recurs on exactly three
 * options of `question_TreatmentType`, so a new type needs treatments of its own there.
 */
export const claimTypes = {
  accidentClaim: { name: ['Accident', 'Tai nạn'], reason: 'HEALTH_ACCIDENT', validation: 'isAccident' },
  illnessOrDisease: {
    name: ['Illness or disease', 'Ốm đau, bệnh tật'],
    reason: 'HEALTH_GENERAL_IDM',
    validation: 'isIllness',
  },
  maternity: { name: ['Maternity', 'Thai sản'], reason: 'HEALTH_GENERAL_MAT', validation: 'isMaternity' },
} as const satisfies Record<string, { name: Text; reason: string; validation: string }>

/**
 * Follows the table above, so a new entry there becomes a valid type without a change here.
 */
export type ClaimType = keyof typeof claimTypes

/**
 * Yields the same three ids for every cause, so an id alone doesn't tell illness from accident;
 * `validation` does. The cause is put after "due to" as it stands and has to bring its own
 * article: 'an accident' gives "Out-patient treatment due to an accident".
 */
const treatments = (validation: string, cause: Text): Choice[] => [
  {
    id: 'outpatientTreatment',
    name: [`Out-patient treatment due to ${cause[0]}`, `Điều trị ngoại trú do ${cause[1]}`],
    validation,
  },
  {
    id: 'inpatientTreatment',
    name: [`Hospitalization due to ${cause[0]}`, `Nhập viện do ${cause[1]}`],
    validation,
  },
  {
    id: 'inpatientAndSurgery',
    name: [`Hospitalization and surgery due to ${cause[0]}`, `Nhập viện và phẫu thuật do ${cause[1]}`],
    validation,
  },
]

/**
 * In the first question, an id with a bar refines the option named before it: 'traffic|car'
 * belongs under 'traffic'.
 */
export const accidentQuestions: Question[] = [
  {
    id: 'question_AccidentType',
    code: 'CQ_A01',
    text: ['What kind of accident was it?', 'Đó là loại tai nạn nào?'],
    options: [
      { id: 'traffic', name: ['Traffic accident', 'Tai nạn giao thông'] },
      { id: 'traffic|motorbike', name: ['On a motorbike', 'Khi đi xe máy'] },
      { id: 'traffic|car', name: ['In a car', 'Khi đi ô tô'] },
      { id: 'traffic|onFoot', name: ['On foot', 'Khi đi bộ'] },
      { id: 'work', name: ['Accident at work', 'Tai nạn lao động'] },
      { id: 'dailyLife', name: ['Accident at home or in daily life', 'Tai nạn sinh hoạt'] },
    ],
  },
  {
    id: 'question_AccidentDate',
    code: 'CQ_A02',
    text: ['On which day did it happen?', 'Tai nạn xảy ra ngày nào?'],
  },
  {
    id: 'question_AccidentTime',
    code: 'CQ_A03',
    text: ['At what time?', 'Vào lúc mấy giờ?'],
  },
  {
    id: 'question_AccidentPlace',
    code: 'CQ_A04',
    text: ['Where did it happen?', 'Tai nạn xảy ra ở đâu?'],
  },
  {
    id: 'question_AccidentReport',
    code: 'CQ_A05',
    text: ['How did it happen?', 'Tai nạn xảy ra như thế nào?'],
  },
  {
    id: 'question_AccidentWitnesses',
    code: 'CQ_A06',
    text: ['Did anybody witness the accident?', 'Có ai chứng kiến tai nạn không?'],
  },
]

/**
 * The codes have gaps, such as the one between CQ_G04 and CQ_G06. They name submitted answers, so
 * closing the gaps would change what those answers are called.
 */
export const claimQuestions: Question[] = [
  {
    id: 'question_TreatmentType',
    code: 'CQ_G02',
    text: ['What was the form of treatment?', 'Hình thức điều trị là gì?'],
    options: [
      ...treatments('isIllness', ['illness', 'ốm đau, bệnh tật']),
      ...treatments('isAccident', ['an accident', 'tai nạn']),
      {
        id: 'outpatientMaternity',
        name: ['Out-patient treatment due to maternity', 'Điều trị ngoại trú do thai sản'],
        validation: 'isMaternity',
      },
      {
        id: 'inpatientNormalBirth',
        name: ['Hospitalization for a normal birth', 'Nhập viện sinh thường'],
        validation: 'isMaternity',
      },
      {
        id: 'inpatientCaesarean',
        name: ['Hospitalization for a caesarean', 'Nhập viện sinh mổ'],
        validation: 'isMaternity',
      },
    ],
  },
  {
    id: 'question_InitialDiagnosis',
    code: 'CQ_G03',
    text: ['What was the diagnosis?', 'Chẩn đoán ban đầu là gì?'],
  },
  {
    id: 'question_PlaceOfTreatment',
    code: 'CQ_G04',
    text: ['Where was the treatment?', 'Nơi điều trị ở đâu?'],
  },
  {
    id: 'question_HospitalizedDate',
    code: 'CQ_G06',
    text: ['When did the treatment begin?', 'Ngày bắt đầu điều trị là ngày nào?'],
  },
  {
    id: 'question_HospitalDischargeDate',
    code: 'CQ_G07',
    text: ['When did the stay in hospital end?', 'Ngày xuất viện là ngày nào?'],
    // The app asks for it once a stay in hospital is chosen.
    isOptional: true,
  },
  {
    id: 'question_ClaimAmount',
    code: 'CQ_G08',
    text: ['Which amount do you claim?', 'Số tiền bạn yêu cầu bồi thường là bao nhiêu?'],
  },
]
