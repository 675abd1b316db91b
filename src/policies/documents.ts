/*
 * Gives each known type of document the text of its download button; a type that isn't in the
 * table gets an empty title.
 */
import { I18n, type TextKey } from '@/i18n'

export const DocumentEnum = {
  InsuranceIllustration: 'insurance-illustration',
  InsuranceCertificate: 'insurance-certificate',
  InsuranceApplication: 'insurance-application',
  InsuranceIllustrationUVL: 'insurance-illustration-UVL',
  InsuranceApplicationUVL: 'insurance-application-UVL',
  PolicyDetailForEmployees: 'policy-detail-for-employees',
} as const

/**
 * The UVL types share their titles with the plain ones, so a title alone doesn't tell two
 * documents apart.
 */
const TITLES = {
  [DocumentEnum.InsuranceIllustration]: 'downloadIllustration',
  [DocumentEnum.InsuranceCertificate]: 'downloadIllustrationCertificate',
  [DocumentEnum.InsuranceApplication]: 'downloadApplicationForm',
  [DocumentEnum.InsuranceIllustrationUVL]: 'downloadIllustration',
  [DocumentEnum.InsuranceApplicationUVL]: 'downloadApplicationForm',
  [DocumentEnum.PolicyDetailForEmployees]: 'downloadPolicyDetail',
} as const satisfies Record<string, TextKey>

/**
 * Looks at the table's own keys only: with the in operator, an inherited name such as 'toString'
 * would pass for a type.
 */
const isKnown = (type: string): type is keyof typeof TITLES => Object.hasOwn(TITLES, type)

/** What the button that downloads a document says. */
export const getTitleOfPolicyDocumentType = ({ type }: { type: string }) =>
  isKnown(type) ? I18n[TITLES[type]] : ''
