import type { Person } from './policies.ts'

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
  /** Who has insured them already, and what that one told. */
  employer?: { company: Person; employee: Person }
  wrongNationalIds: number
}

export const leads: Lead[] = [
  {
    mobileNumber: '+84909123123',
    userData: {
      name: 'Ngô Thanh Tùng',
      email: '',
      gender: 'Male',
      leadType: '',
      companyName: '',
      isKycCompleted: false,
    },
    policy: {
      policyId: 'POL-2024-0007',
      productId: '10014',
      register: 'Ngô Thanh Tùng',
      nationalId: '079085001234',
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
    employer: {
      company: {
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
      employee: {
        relation: '22',
        name: 'Hồ Ngọc Mai',
        dateOfBirth: '1998-07-21T07:00:00',
        gender: 'F',
        nationalId: '079198007721',
        phone: '+84909456456',
        email: 'ngocmai@example.com',
      },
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
