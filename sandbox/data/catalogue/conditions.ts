/*
 * Gives the waiting periods and exclusions that go with a cover, as pairs of English and
 * Vietnamese text. Each block of terms is written once, and a table maps cover names to blocks, so
 * several covers can share one. A lookup goes through `conditionsOf`, which falls back to the
 * health terms for a name that the table leaves out.
 */
import type { CoverName } from './covers.ts'
import type { Text } from './subCategories.ts'

interface Conditions {
  /** How long until which cover begins; `group` is a row of the gateway's table WaitingPeriodGroupRelation. */
  waiting: { name: Text; about: Text; group?: string }[]
  exclusions: Text[]
}

/**
 * Also the fallback, so an edit here reaches covers without a row in the table, such as `dental`
 * or `maternity`. The 270 days have to agree with the note on giving birth in the benefits.
 */
const health: Conditions = {
  waiting: [
    { name: ['0 days', '0 ngày'], about: ['Accidents', 'Tai nạn'] },
    { name: ['30 days', '30 ngày'], about: ['Illnesses', 'Bệnh thông thường'] },
    {
      name: ['90 days', '90 ngày'],
      about: [
        'Special illnesses\n(Diabetes, high blood pressure, hepatitis and asthma)',
        'Bệnh đặc biệt\n(Tiểu đường, cao huyết áp, viêm gan và hen suyễn)',
      ],
    },
    { name: ['270 days', '270 ngày'], about: ['Giving birth', 'Sinh con'] },
  ],
  exclusions: [
    ['Illnesses that you knew of before you bought the policy', 'Bệnh có từ trước khi mua bảo hiểm'],
    ['Beauty treatments and plastic surgery', 'Điều trị làm đẹp và phẫu thuật thẩm mỹ'],
    ['Injuries under the influence of alcohol or drugs', 'Thương tích do rượu bia hoặc ma túy'],
    ['Treatment at home or by a relative', 'Điều trị tại nhà hoặc do người thân thực hiện'],
  ],
}

/**
 * The one block with `group`: cancer stands alone in '1', while death by illness (30 days) and by
 * accident (0 days) share '2'.
 */
const cancer: Conditions = {
  waiting: [
    { name: ['90 days', '90 ngày'], about: ['Cancer at any stage', 'Ung thư mọi giai đoạn'], group: '1' },
    { name: ['30 days', '30 ngày'], about: ['Death by illness', 'Tử vong do bệnh'], group: '2' },
    { name: ['0 days', '0 ngày'], about: ['Death by accident', 'Tử vong do tai nạn'], group: '2' },
  ],
  exclusions: [
    ['Cancer found before or during the waiting period', 'Ung thư phát hiện trước hoặc trong thời gian chờ'],
    ['Tumours that are benign', 'Khối u lành tính'],
    ['HIV and illnesses that come with it', 'HIV và các bệnh liên quan'],
  ],
}

/**
 * Serves three covers, so wording that suits just one of them needs a block of its own.
 */
const accident: Conditions = {
  waiting: [{ name: ['0 days', '0 ngày'], about: ['All benefits', 'Mọi quyền lợi'] }],
  exclusions: [
    ['Races and dangerous bets', 'Đua xe và các trò mạo hiểm'],
    ['Injuries that you caused on purpose', 'Thương tích do cố ý gây ra'],
    ['Driving without a licence', 'Điều khiển xe không có giấy phép lái xe'],
  ],
}

const property: Conditions = {
  waiting: [{ name: ['0 days', '0 ngày'], about: ['All benefits', 'Mọi quyền lợi'] }],
  exclusions: [
    ['Damage from before you bought the policy', 'Hư hỏng có từ trước khi mua bảo hiểm'],
    ['Wear and rust', 'Hao mòn và gỉ sét'],
    ['Damage caused on purpose', 'Thiệt hại do cố ý'],
    ['Repairs without our consent', 'Tự ý sửa chữa khi chưa được đồng ý'],
  ],
}

/**
 * The two years of the suicide exclusion have to agree with the `life` benefits, which cover it
 * from the third year on.
 */
const life: Conditions = {
  waiting: [
    { name: ['0 days', '0 ngày'], about: ['Accidents', 'Tai nạn'] },
    { name: ['90 days', '90 ngày'], about: ['Critical illnesses', 'Bệnh hiểm nghèo'] },
  ],
  exclusions: [
    ['Suicide during the first two years', 'Tự tử trong hai năm đầu'],
    [
      'Crimes of the insured person or the beneficiary',
      'Hành vi phạm tội của người được bảo hiểm hoặc thụ hưởng',
    ],
    ['War and unrest', 'Chiến tranh và bạo loạn'],
  ],
}

/**
 * `Partial` allows names to be missing; a misspelt name still fails the type check.
 */
const conditions: Partial<Record<CoverName, Conditions>> = {
  cancer,
  accident,
  passengers: accident,
  travel: accident,
  motorbikeLiability: property,
  carLiability: property,
  vehicleDamage: property,
  phoneScreen: property,
  life,
  investment: life,
  loan: life,
}

/**
 * Returns the shared object itself, not a copy, so a caller that changes it changes the terms of
 * other covers too.
 */
export const conditionsOf = (cover: CoverName) => conditions[cover] ?? health
