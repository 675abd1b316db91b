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
const CODES: readonly string[] = ['promotionCodelist', 'agentCode'] satisfies FieldName[]

/** What is told of a vehicle, a phone, a home or a shop, with its photos. */
const OF_THING = /^(mrc|photo\d|property|household|yearOf|pickup|engine)|vehicle|business|invoice/i

const people: readonly FieldName[] = [
  'policyHolderRelation',
  'policyHolderDateOfBirth',
  'policyHolderNationalId',
  'insuredDateOfBirth',
  'insuredMemberDob',
  'insuredNationalId',
  'numberOfInsuredMember',
  'informationOfInsured',
]
const vehicles: readonly FieldName[] = [
  'mrcBrandCar',
  'mrcModelCodeCar',
  'yearOfManufacturer',
  'mrcBrand',
  'mrcModel',
  'mrcPlateNumber',
  'mrcChassisNumber',
  'mrcEngineNumber',
]
/** What says who or what is insured. */
export const insured = [...people, ...vehicles]

export const corrections: Corrections = {
  subjects: [
    { names: people, isTied: (id) => !CODES.includes(id) && !OF_THING.test(id) },
    { names: vehicles, isTied: (id) => OF_THING.test(id) },
    {
      names: [
        'beneficiaryRelation',
        'beneficiaryDateOfBirth',
        'beneficiaryNationalId',
        'beneficiaryBirthCertificate',
      ],
      isTied: (id) => id.startsWith('beneficiaryCompensationRatio'),
    },
  ],
  confirming: consentIds,
}
