/**
 * Describes an account of the sandbox and lists the accounts that exist at its start. newUser
 * gives a complete record with blanks, and each entry of the list spreads it first and then
 * overrides what makes that person a separate case, such as wrong PINs, a bound device or a
 * missing card image. The spread has to stay first, or its blanks would overwrite the details. The
 * list and its records are mutable and shared by whoever imports them.
 */
export interface User {
  /**
   * Digits as a string. The list isn't sorted by it: 1010 stands before 1009, and 1026 before
   * 1012, so a position can't be derived from an id.
   */
  id: string
  name: string
  /**
   * Empty until it is told. The journey forms in enrolment.test.ts write "M" and "F" instead of
   * these words.
   */
  gender: 'Male' | 'Female' | ''
  /** "yyyy-MM-dd" */
  dateOfBirth: string
  /**
   * With the country code and a plus sign; the tests sign in with exactly this form.
   */
  mobileNumber: string
  email: string
  /**
   * Separate from whether there is an address: user 1010 has one that isn't verified.
   */
  emailVerified: boolean
  /** Path in the resource store. */
  profileImage: string
  /**
   * Not derived from customerModel: user 1008 has this set with blank card details, while user
   * 1010 has an image of the card and no completed check.
   */
  kycCompleted: boolean
  /**
   * Present for everybody, with blank strings instead of gaps, so that nested reads such as
   * customerModel.address.ward need no check.
   */
  customerModel: {
    nationalId: string
    dateOfIssue: string
    /**
     * The first line is free text, while ward, district and city are codes, such as "26740", "760"
     * and "79". They are strings because leading zeros count, as in "00082"; wards has the words
     * for these ward codes.
     */
    address: { addressLine1: string; ward: string; district: string; city: string }
    /**
     * A code such as "1", in contrast to jobTitle, which is in words.
     */
    occupation: string
    otherOccupation: string
    jobTitle: string
    /**
     * An empty link means that this side of the card isn't there; the two sides can differ.
     */
    nationalIdFrontLink: string
    nationalIdBackLink: string
  }

  language: 'en' | 'vi'
  /** Empty until the registration is finished. */
  mpin: string
  /**
   * Zero for a new account. User 1003 starts with 5, so there is an account with failed tries from
   * the beginning.
   */
  wrongMPins: number
  hasBiometricLogin: boolean
  /**
   * True for a new account, unlike the other flags, which newUser sets to false.
   */
  hasConsent: boolean
  /** Why a purchase is refused until the identity is proved; others buy without it. */
  refusedUntilProved?: 'KYC_NOT_COMPLETE(400030)' | 'INVALID_JOURNEY_START_CONDITION(405003)'
  /** Where the user signed in last. */
  device?: { id: string; name: string; addedDate: string }
  /** By what messages find the app there. */
  deviceToken?: string
  /**
   * Keeps every other device out. The backend does so to everybody; here most people can be tried from several
   * browsers.
   */
  isBoundToDevice: boolean
  /** As "google:…". */
  socialAccounts: string[]
  /**
   * Both ids belong together: the planId is the productId with an underscore and a number after
   * it, as in "MIC-FH_2" of "MIC-FH".
   */
  wishList: { planId: string; productId: string }[]
}

/**
 * Makes a new object, including the nested address, at each call. With one shared constant, a
 * change to one person's blank details would show up in every other account that still had them.
 */
const noCustomer = (): User['customerModel'] => ({
  nationalId: '',
  dateOfIssue: '',
  address: { addressLine1: '', ward: '', district: '', city: '' },
  occupation: '',
  otherOccupation: '',
  jobTitle: '',
  nationalIdFrontLink: '',
  nationalIdBackLink: '',
})

/**
 * Leaves refusedUntilProved, device and deviceToken undefined, and sets the empty mpin that marks
 * an unfinished registration. Whether the id or the number is taken already isn't checked here, so
 * the caller has to see to that.
 */
export const newUser = (id: string, mobileNumber: string): User => ({
  id,
  mobileNumber,
  name: '',
  gender: '',
  dateOfBirth: '',
  email: '',
  emailVerified: false,
  profileImage: '',
  kycCompleted: false,
  customerModel: noCustomer(),
  language: 'vi',
  mpin: '',
  wrongMPins: 0,
  hasBiometricLogin: false,
  hasConsent: true,
  isBoundToDevice: false,
  socialAccounts: [],
  wishList: [],
})

/** Where these people live, in words: all wards of the country would take long to load. */
export const wards: Readonly<Record<string, string>> = {
  '00082': 'Phường Trần Hưng Đạo, Quận Hoàn Kiếm, Thành phố Hà Nội',
  26740: 'Phường Bến Nghé, Quận 1, Thành phố Hồ Chí Minh',
}

/** The people who have an account when the sandbox starts. */
export const users: User[] = [
  {
    ...newUser('1001', '+84912345678'),
    name: 'Nguyễn Minh Anh',
    gender: 'Female',
    dateOfBirth: '1992-04-18',
    email: 'minhanh@example.com',
    emailVerified: true,
    kycCompleted: true,
    customerModel: {
      nationalId: '079192004518',
      dateOfIssue: '2021-06-10',
      address: { addressLine1: '12 Nguyễn Huệ', ward: '26740', district: '760', city: '79' },
      occupation: '1',
      otherOccupation: '',
      jobTitle: 'Designer',
      nationalIdFrontLink: '/dms/download/file/nid-front.png',
      nationalIdBackLink: '/dms/download/file/nid-back.png',
    },
    mpin: '123456',
  },
  {
    ...newUser('1002', '+84987654321'),
    name: 'Trần Quốc Bảo',
    gender: 'Male',
    dateOfBirth: '1985-11-02',
    email: 'quocbao@example.com',
    emailVerified: true,
    kycCompleted: true,
    customerModel: {
      nationalId: '001085011022',
      dateOfIssue: '2022-01-25',
      address: { addressLine1: '5 Hàng Bài', ward: '00082', district: '002', city: '01' },
      occupation: '2',
      otherOccupation: '',
      jobTitle: 'Accountant',
      nationalIdFrontLink: '/dms/download/file/nid-front.png',
      nationalIdBackLink: '/dms/download/file/nid-back.png',
    },
    mpin: '123456',
    hasBiometricLogin: true,
    socialAccounts: ['google:quocbao'],
  },
  {
    ...newUser('1003', '+84901112233'),
    name: 'Lê Thị Hoa',
    gender: 'Female',
    dateOfBirth: '1978-07-30',
    mpin: '123456',
    wrongMPins: 5,
  },
  {
    ...newUser('1004', '+84355667788'),
    name: 'Phạm Đức',
    gender: 'Male',
    mpin: '123456',
    refusedUntilProved: 'KYC_NOT_COMPLETE(400030)',
  },
  {
    ...newUser('1005', '+84377889900'),
    name: 'Võ Thu Hà',
    gender: 'Female',
    dateOfBirth: '1996-12-05',
    email: 'thuha@example.com',
    emailVerified: true,
    mpin: '123456',
    socialAccounts: ['google:thuha', 'facebook:thuha', 'apple:thuha'],
  },
  {
    ...newUser('1006', '+84388990011'),
    name: 'Đặng Văn Long',
    gender: 'Male',
    mpin: '123456',
    isBoundToDevice: true,
    device: { id: 'another-phone', name: 'Another phone', addedDate: '2024-03-05T09:30:00.000Z' },
  },
  {
    ...newUser('1007', '+84399001122'),
    name: 'Bùi Gia Hân',
    gender: 'Female',
    dateOfBirth: '1990-03-08',
    email: 'giahan@example.com',
    emailVerified: true,
    mpin: '123456',
    wishList: [
      { planId: 'MIC-FH_2', productId: 'MIC-FH' },
      { planId: '30005_3', productId: '30005' },
    ],
  },
  {
    ...newUser('1008', '+84933445566'),
    name: 'Đinh Khánh Linh',
    gender: 'Female',
    dateOfBirth: '1990-03-08',
    email: 'khanhlinh@example.com',
    emailVerified: true,
    kycCompleted: true,
    mpin: '123456',
  },
  {
    ...newUser('1010', '+84366554433'),
    name: 'Hồ Thanh Tâm',
    gender: 'Female',
    dateOfBirth: '1988-09-21',
    email: 'thanhtam@example.com',
    mpin: '123456',
    // The back of the card never arrived.
    customerModel: { ...noCustomer(), nationalIdFrontLink: '/dms/download/file/nid-front.png' },
    refusedUntilProved: 'INVALID_JOURNEY_START_CONDITION(405003)',
  },
  {
    ...newUser('1009', '+84966778899'),
    name: 'Hồ Hữu Phước',
    gender: 'Male',
    dateOfBirth: '1984-02-20',
    email: 'huuphuoc@example.com',
    emailVerified: true,
    kycCompleted: true,
    mpin: '123456',
  },
  {
    ...newUser('1011', '+84944556677'),
    name: 'Hoàng Bích Ngọc',
    gender: 'Female',
    dateOfBirth: '1983-05-27',
    email: 'bichngoc@example.com',
    emailVerified: true,
    kycCompleted: true,
    mpin: '123456',
  },
  {
    ...newUser('1026', '+84977001026'),
    name: 'Tạ Hồng Vân',
    gender: 'Female',
    dateOfBirth: '1987-06-17',
    email: 'hongvan@example.com',
    emailVerified: true,
    kycCompleted: true,
    customerModel: {
      nationalId: '079187006677',
      dateOfIssue: '2021-03-02',
      address: { addressLine1: '8 Đồng Khởi', ward: '26740', district: '760', city: '79' },
      occupation: '1',
      otherOccupation: '',
      jobTitle: 'Owner',
      nationalIdFrontLink: '/dms/download/file/nid-front.png',
      nationalIdBackLink: '/dms/download/file/nid-back.png',
    },
    mpin: '123456',
  },
  {
    ...newUser('1012', '+84977112233'),
    name: 'Vương Gia Huy',
    gender: 'Male',
    dateOfBirth: '1979-01-16',
    email: 'giahuy@example.com',
    emailVerified: true,
    kycCompleted: true,
    mpin: '123456',
  },
]
