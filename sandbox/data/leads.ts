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
