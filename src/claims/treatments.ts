/*
 * Turns the codes for a claim's reason and treatment into words for the reader. Reasons lead to
 * translation keys, whereas treatments carry both languages here, because their wording depends on
 * the reason too. Unknown codes give an empty string in both lookups.
 */
import { inLanguage } from '@/core/language'
import { I18n, type TextKey } from '@/i18n'

/**
 * `as const` keeps each value as its literal type instead of a plain string.
 */
export const ClaimReasonEnum = {
  HEALTH_ACCIDENT: 'HEALTH_ACCIDENT',
  HEALTH_GENERAL_MAT: 'HEALTH_GENERAL_MAT',
  HEALTH_GENERAL_IDM: 'HEALTH_GENERAL_IDM',
} as const

/**
 * Undefined is allowed as a key type so that a claim without a reason can be looked up directly;
 * it finds nothing.
 */
const reasons = new Map<string | undefined, TextKey>([
  [ClaimReasonEnum.HEALTH_ACCIDENT, 'accidentType'],
  [ClaimReasonEnum.HEALTH_GENERAL_MAT, 'maternityType'],
  [ClaimReasonEnum.HEALTH_GENERAL_IDM, 'illnessOrDiseasType'],
])

/** Why a claim was made, in words. */
export function getReasonClaim(reason: string | undefined) {
  // The map holds keys, so the words are fetched from `I18n` at each call and not fixed when the
  // module loads.
  const key = reasons.get(reason)
  return key ? I18n[key] : ''
}

/**
 * Both languages are required, so a treatment can't be added with one of them left out.
 */
interface TreatmentName {
  vi: string
  en: string
}

/** How someone was treated, for each reason of a claim: the same treatment is named after its reason. */
const CLAIM_TREATMENT_TYPES: Record<string, Record<string, TreatmentName>> = {
  [ClaimReasonEnum.HEALTH_GENERAL_IDM]: {
    outpatientTreatment: {
      en: 'Out-patient due to illness/ disease',
      vi: 'Điều trị ngoại trú do ốm đau, bệnh tật',
    },
    inpatientTreatment: {
      en: 'Hospitalization due to lllness/ disease',
      vi: 'Nhập viện do ốm đau, bệnh tật',
    },
    inpatientAndSurgery: {
      en: 'Hospitalization + Surgery due to llness/ disease',
      vi: 'Nhập viện + Phẫu thuật do ốm đau, bệnh tật',
    },
  },
  [ClaimReasonEnum.HEALTH_ACCIDENT]: {
    outpatientTreatment: { en: 'Out-Patient treatment', vi: 'Điều trị ngoại trú do tai nạn' },
    inpatientTreatment: { en: 'Hospitalization', vi: 'Nhập viện do tai nạn' },
    inpatientAndSurgery: { en: 'Hospitalization & Surgery', vi: 'Nhập viện + Phẫu thuật do tai nạn' },
  },
  [ClaimReasonEnum.HEALTH_GENERAL_MAT]: {
    outpatientMaternity: { en: 'Out-patient due to maternity ', vi: 'Điều trị ngoại trú do thai sản' },
    inpatientNormalBirth: {
      en: 'Hospitalization due to maternity (Normal birth)',
      vi: 'Nhập viện điều trị thai sản/ sinh thường',
    },
    inpatientCaesarean: {
      en: 'Hospitalization + Surgery due to maternity (Caesarean)',
      vi: 'Nhập viện + Phẫu thuật do thai sản/ Sinh mổ',
    },
  },
}

/**
 * The reason is looked up before the treatment. `inpatientTreatment` gives "Hospitalization" in
 * English for an accident, but a longer name for an illness; `outpatientMaternity` under an
 * accident finds nothing and gives an empty string. `inLanguage` takes the Vietnamese name first.
 */
export function getClaimTreatmentType(treatment: string, reason: string) {
  const name = CLAIM_TREATMENT_TYPES[reason]?.[treatment]
  return name ? inLanguage(name.vi, name.en) : ''
}
