import type { Person, Policy } from './policies.ts'

/** Someone the backend knows of before they have an account. */
export interface Lead {
  mobileNumber: string
  /** What the registration is told about them. */
  userData: {
    name: string
    email: string
    gender: 'Male' | 'Female' | ''
    /** "DRAVIK" for users of the earlier app, "OFFLINE" for those enrolled by their employer. */
    leadType: string
    companyName: string
    isKycCompleted: boolean
  }
  /** The policy that their number stands on: they must know its national ID to register. */
  policy?: { policyId: string; productId: string; register: string; nationalId: string }
  /** What they find in their new account. */
  insurance?: Pick<Policy, 'planId' | 'holder' | 'insured' | 'answers' | 'told'>
  wrongNationalIds: number
}

const tung: Person = {
  relation: '1',
  name: 'Ngô Thanh Tùng',
  dateOfBirth: '1985-06-14T07:00:00',
  gender: 'M',
  nationalId: '079085001234',
  phone: '+84909123123',
  address: '25 Lê Lợi, Phường Bến Nghé, Quận 1, Thành phố Hồ Chí Minh',
}

/** What shops have for those who work there, without anything for the shop itself. */
const FOR_EMPLOYEES = 'SEP_1'

export const leads: Lead[] = [
  {
    mobileNumber: '+84909123123',
    userData: {
      name: tung.name,
      email: '',
      gender: 'Male',
      leadType: '',
      companyName: '',
      isKycCompleted: false,
    },
    policy: {
      policyId: 'POL-2024-0007',
      productId: '10014',
      register: tung.name,
      nationalId: tung.nationalId,
    },
    insurance: {
      planId: '10014_1',
      holder: tung,
      insured: [tung],
      answers: {
        mrcOwnerFullName: tung.name,
        mrcBrand: 'HONDA',
        mrcModel: 'VISION',
        mrcCc: '110',
        mrcPlateNumber: '59D1-30217',
        mrcChassisNumber: 'RLHJF5805LY234567',
        mrcEngineNumber: 'JF58E2345678',
        mrcPurchasedDate: '2022-05-12T07:00:00',
      },
    },
    wrongNationalIds: 0,
  },
  {
    mobileNumber: '+84909456456',
    userData: {
      name: 'Hồ Ngọc Mai',
      email: 'ngocmai@example.com',
      gender: 'Female',
      leadType: 'OFFLINE',
      companyName: 'Sao Mai Coffee',
      isKycCompleted: true,
    },
    insurance: {
      planId: FOR_EMPLOYEES,
      holder: {
        relation: '1',
        name: 'Lưu Sao Mai',
        dateOfBirth: '1980-10-04T07:00:00',
        gender: 'F',
        nationalId: '079180004410',
        business: {
          companyName: 'Sao Mai Coffee',
          taxCode: '0315556667',
          businessAddress: '40 Pasteur, Quận 1',
          typeOfBusiness: '1',
        },
      },
      insured: [
        {
          relation: '22',
          name: 'Hồ Ngọc Mai',
          dateOfBirth: '1998-07-21T07:00:00',
          gender: 'F',
          nationalId: '079198007721',
          phone: '+84909456456',
          email: 'ngocmai@example.com',
        },
      ],
      answers: {},
      told: { selfEmployedProtectionMember: true },
    },
    wrongNationalIds: 0,
  },
  {
    mobileNumber: '+84909789789',
    userData: {
      name: 'Dương Gia Huy',
      email: 'giahuy@example.com',
      gender: 'Male',
      leadType: 'DRAVIK',
      companyName: '',
      isKycCompleted: true,
    },
    wrongNationalIds: 0,
  },
]
