import type { Corrections, FieldName } from '@/forms'

/** What the user agrees to before the application is handed over. */
export const consentIds: readonly FieldName[] = [
  'isAgreeTNC',
  'isInformationConfirmed',
  'isAgreeWithPVI',
  'isAgreeIllustrationAndApplicationForm',
  'isHospitalList',
  'isAgreeWithChubbConsent',
]

/** Friends, agents and promotions stay, whoever is insured: only a refusal takes their codes out. */
const CODES: readonly string[] = [
  'promotionCodelist',
  'agentCode',
  'agentSupervisorCode',
  'agreeWithComplianceAt',
] satisfies FieldName[]

export const corrections: Corrections = {
  subject: [
    'policyHolderRelation',
    'policyHolderDateOfBirth',
    'policyHolderNationalId',
    'insuredDateOfBirth',
    'insuredMemberDob',
    'insuredNationalId',
    'numberOfInsuredMember',
    'informationOfInsured',
    'mrcBrandCar',
    'mrcModelCodeCar',
    'yearOfManufacturer',
    'mrcBrand',
    'mrcModel',
    'mrcPlateNumber',
    'mrcChassisNumber',
    'mrcEngineNumber',
  ],
  isTied: (id) => !CODES.includes(id),
  confirming: consentIds,
}
