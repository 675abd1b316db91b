/*
 * Assembles one customer's policies as short rows, each with a plan, an age in days and what sets
 * it apart. Small builders make the people, questions, beneficiaries and trips that the rows
 * combine. Dates are counted from the moment the module loads, so a payment due in nine days is so
 * again after a restart, but they stand still while the program runs. Several rows hold the very
 * same objects, so a change made in place to one of these shows in the other rows too.
 */
import type { Person, Policy } from './policies.ts'

/** What is told of a policy besides its people and their answers. */
export type Told = Record<string, unknown>

const DAY = 86_400_000
/**
 * Cutting at 19 characters drops the milliseconds and the Z, which leaves a UTC time that no
 * longer says so. Negative days lie in the past.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 19)

/**
 * Takes the birthday as a bare day and adds the hour. The national ID may be left out, as it is
 * for the son.
 */
const person = (relation: string, name: string, gender: string, birth: string, nationalId = '') => ({
  relation,
  name,
  gender,
  dateOfBirth: `${birth}T07:00:00`,
  nationalId,
})
const self = person('1', 'Tạ Hồng Vân', 'F', '1987-06-17', '079187006677')
/**
 * The same person as self, with a shop. SEP_2 needs both: the owner is its holder, while the
 * insured is told without the business.
 */
const owner = {
  ...self,
  business: {
    companyName: 'Quán Cơm Vân',
    taxCode: '0312345678',
    businessAddress: '8 Đồng Khởi,, Quận 1',
    typeOfBusiness: '1',
  },
}
const husband = person('2', 'Lý Hoàng Phúc', 'M', '1986-02-11', '079086001122')
const son = person('3', 'Lý Gia Bảo', 'M', '2016-08-20')
const mother = person('5', 'Tạ Thị Lan', 'F', '1958-01-05', '079058004455')
/**
 * The index is pasted in as a single digit: the third, with index 2, is born on 1992-05-12 and has
 * the ID 079092001122. An eleventh name would give the impossible date 19910-05-110.
 */
const colleagues = ['Mai Văn Hưng', 'Trịnh Thu Trang', 'Cao Nhật Minh', 'Dương Bích Ngọc'].map(
  (name, index) =>
    person('22', name, index % 2 ? 'F' : 'M', `199${index}-05-1${index}`, `07909${index}00112${index}`),
)
/** What they are to the owner isn't asked. */
const employees = colleagues.map((colleague) => ({ ...colleague, relation: '' }))

/**
 * Terms come as pairs of English and Vietnamese and are split into one list for each language.
 * Both lists keep the order, so a term has the same place in each.
 */
const question = (en: string, vi: string, answer: string, terms: [string, string][] = []) => ({
  question: {
    lang: {
      en: { text: en, terms: terms.map(([text]) => text) },
      vi: { text: vi, terms: terms.map(([, text]) => text) },
    },
  },
  answer,
})
const questionList = [
  question(
    'Have you been in hospital during the last <b>12 months</b>?',
    'Bạn có nằm viện trong <b>12 tháng</b> qua không?',
    'N',
  ),
  question('Do you have one of these illnesses?', 'Bạn có mắc một trong các bệnh sau không?', 'N', [
    ['Cancer of any kind', 'Ung thư các loại'],
    ['Diseases of the heart', 'Bệnh tim mạch'],
  ]),
  question('Do you smoke?', 'Bạn có hút thuốc không?', 'Y'),
]

/**
 * The last argument holds what differs between beneficiaries, such as idNo for an adult and bcNo
 * for a child. It is spread last, so it would win over the fields above it.
 */
const beneficiary = (name: string, genderCode: string, siRatioPercent: number, more: object) => ({
  beneficiaryName: name,
  dateOfBirth: '1986-02-11T07:00:00',
  genderCode,
  siRatioPercent,
  ...more,
})
/**
 * The shares are percentages and add up to 100: 60 + 40.
 */
const policyBeneficiaryList = [
  beneficiary('Lý Hoàng Phúc', 'M', 60, { relationshipWithInsured: '2', idNo: '079086001122' }),
  beneficiary('Lý Gia Bảo', 'M', 40, { relationshipWithInsured: '4', bcNo: '112/2016' }),
]

/**
 * Both car policies spread this into their own answers, so what one adds, such as photos, doesn't
 * reach the other.
 */
const car = {
  mrcOwnerFullName: 'Tạ Hồng Vân',
  mrcBrandCar: 'TOYOTA',
  mrcModelCodeCar: 'VIOS',
  mrcPlateNumber: '51K-23456',
  mrcChassisNumber: 'RL4BT9F39H5012345',
  mrcEngineNumber: '2NRX123456',
  mrcNumberOfSeats: '5',
  yearOfManufacturer: '2021',
  purposeOfUsingVehicle: 1,
  pickupOrMinivan: 'OTHERS',
  engineType: 'GASOLINE',
}
/**
 * Bought 30 days ago, which is no later than the 30 and 28 days of the two rows that hold it.
 */
const phone = {
  brand: 'Samsung',
  model: 'Galaxy S23',
  imei: '356789102345678',
  valueOfProperty: 18_990_000,
  purchaseDate: inDays(-30),
  invoicePicture: '/dms/download/file/invoice.png',
  imeiPicture: '/dms/download/file/imei.png',
}
/** To Singapore and Thailand. */
function trip(travelType: string, travellers: Person[]) {
  // Only the days are kept, since the cover and the answers add different hours to them. Loaded on
  // 1 May, the trip runs from 21 May at 00:00:00 to 28 May at 23:59:59. The map gives two values,
  // so the empty defaults are there for the types alone.
  const [departure = '', arrival = ''] = [20, 27].map((days) => inDays(days).slice(0, 10))
  return {
    from: `${departure}T00:00:00`,
    to: `${arrival}T23:59:59`,
    insured: travellers.map((traveller, place) => ({ ...traveller, passport: `C700667${place}` })),
    answers: {
      travelType,
      travelReturnOrOneway: '1',
      destinationCountry: '188,206',
      travelDepartureDate: `${departure}T07:00:00`,
      travelArrivalDate: `${arrival}T07:00:00`,
    },
  }
}

/**
 * The last two places may be left out. A key that is told as undefined still counts as a key:
 * spread over other values, it blanks the one of that name.
 */
type Row = [planId: string, daysAgo: number, told?: Told, more?: Partial<Policy>]

/** One customer's policies: one for each kind of page that a policy can have, and for each way it can stand. */
export const layouts: Row[] = [
  ['30003_1', 50, { questionList }, { insured: [self, husband, son, mother] }],
  ['10007_1', 45, {}, { insured: [self, husband, son, mother] }],
  ['travel-easy_1', 3, {}, trip('2', [self, ...colleagues])],
  ['travel-easy_2', 3, {}, trip('3', [self, husband, son, mother])],
  [
    'SEP_1',
    25,
    { questionList },
    {
      insured: [owner, ...employees],
      answers: { numberOfEmployees: 4, policyRaiderId: '20', productElementCode: 'SEP-E1' },
    },
  ],
  [
    'SEP_2',
    24,
    { selfEmployedProtectionMember: true, numberOfEmployees: 0, riderOpted: '0' },
    { holder: owner, insured: [self] },
  ],
  ['CSP_1', 30, { propertyInformation: [phone], claimUrl: '{origin}/claim-portal/login' }],
  ['CSP_OPES_1', 28, { propertyInformation: [phone] }],
  [
    '10016_1',
    70,
    {},
    {
      answers: {
        riders: '19',
        mrcOwnerFullName: 'Tạ Hồng Vân',
        mrcBrand: 'YAMAHA',
        mrcModel: 'GRANDE',
        mrcPlateNumber: '59X2-12345',
      },
    },
  ],
  ['XE_1', 80, {}, { answers: { ...car, riders: '6' } }],
  [
    'XE_PD_1',
    82,
    {},
    {
      answers: {
        ...car,
        estimateValueOfVehicle: 480_000_000,
        photo1: 'car-1.png',
        photo2: 'car-2.png',
        photo3: 'car-3.png',
      },
    },
  ],
  [
    'BV-NAUVL05_1',
    200,
    {
      policyBeneficiaryList,
      status: 'due-day-coming',
      paymentDueDate: inDays(9),
    },
    { answers: { insuredPeriod: '2', annualPremium: 6 } },
  ],
  [
    '20001_1',
    400,
    {
      policyBeneficiaryList,
      questionList,
      status: 'overdue',
      paymentDueDate: inDays(-5),
      policyRenewStatus: undefined,
    },
    { premium: 611_100, to: inDays(3000) },
  ],
  [
    '30010_1',
    33,
    {},
    { answers: { equatedMonthlyInstallment: '8', insuredPeriod: '1', creditCompany: 'DIRIZIVE' } },
  ],
  [
    '30006_1',
    60,
    { coveredLocations: [{ address: '8 Đồng Khởi,, Quận 1' }, { address: '25 Hai Bà Trưng, Đà Lạt' }] },
  ],
  ['30009_1', 90],
  // The insurer still works on it, and has written nothing yet.
  ['30005_1', 0, { isPendingInsurer: true, s3DocLink: undefined }],
  ['CN.6_1', 1, { s3DocLink: undefined, whatYouPay: '900000' }],
]
