/*
 * Holds what the covers and riders pay, as bilingual data that is built once when the module
 * loads. A cover is a list of benefits; a benefit can break down into parts, and a part can carry
 * further details and parts of its own. Amounts are mostly shares of the plan's sum insured, so
 * one list serves plans of different sizes. The names of the covers are derived from the data, and
 * other modules refer to a cover by that name. Riders stand apart under their numbers but describe
 * their benefits in the same shape. The shared pieces (`death`, `youPay`, `hospital`) have to come
 * before the lists that use them.
 */
import { load } from '../../modules.ts'
import type { Text } from './subCategories.ts'

/**
 * Loaded at run time, with the type added by a cast. The two paths start from different folders
 * and the compiler doesn't compare them, so a move of the codes module means changing both. The
 * result is used at once, without `await`, because the lists below read `BenefitCodes` while they
 * are being built.
 */
const { BenefitCodes } = load('../src/benefits/codes.ts') as typeof import('../../../src/benefits/codes.ts')

/** Up to 1 it is a part of the plan's sum insured, above that an amount in dong. */
type Share = number

/**
 * One line of explanation with an amount of its own. Early stage cancer needs two of them: 0.5 for
 * the first payment and 0.25 for a second tumour. When there is just a sentence and no amount, the
 * plain `note` of `Described` is enough.
 */
interface Note {
  /** Sentences, with ";" between them. */
  text: Text
  /**
   * Follows the rule of `Share`: 0.25 is a quarter of the plan's sum insured, while the 300_000
   * under `loan` is an amount in dong. Left out where the sentence has no amount, as in "From the
   * fourth day on".
   */
  sum?: Share
  /**
   * Goes with a sum that is paid by the day or night. For cancer, 0.002 with 60 days means 400,000
   * dong a night on a sum insured of 200,000,000, thus 24,000,000 for all 60 nights.
   */
  days?: number
}

/**
 * The explanatory texts that benefits and parts have in common. The types would accept `note` and
 * `notes` together, but the data sets one or the other, and new entries should do the same. Texts
 * may hold line breaks, and some in `more` hold bold tags, so they can't be treated as plain
 * single lines.
 */
export interface Described {
  note?: Text
  /** In place of one note. */
  notes?: readonly Note[]
  /** What there is to learn beyond the notes. */
  more?: readonly Text[]
}

/**
 * One row of a cover. The code doesn't identify a row across covers: C0000971 is daily cash in
 * `hospitalCash` but funeral help in `life`, so look a benefit up within its cover. The
 * percentages in `rates` are strings such as '50 %', meant for reading and not for calculating.
 */
export interface Benefit extends Described {
  /** The insurers' code; the app chooses the picture by it. */
  code: string
  /**
   * English first, then Vietnamese. A line break splits off a second line, as in the help line,
   * whose name goes on with "Day and night"; both languages need the break in the same place.
   */
  name: Text
  /**
   * With a sum insured of 200,000,000 dong, 0.2 means 40,000,000, and 20_000_000 stays as it is.
   * Exactly 1 is the whole sum insured, not one dong. The help lines have 0 because they are a
   * service without an amount.
   */
  sum: Share
  /**
   * Limits within the benefit, not slices that add up to it. In the `accident` cover the medical
   * expenses have 0.2, while their parts are 0.1, 0.2 and 0.02, together 0.32. For a death under
   * `investment` the parts are alternatives: 0.5 by illness or 1 by accident.
   */
  parts?: readonly Part[]
  /** By year. */
  rates?: readonly (readonly [year: Text, rate: string])[]
  /**
   * Set on every benefit of `investment`, `loan` and `travel` and on none of the other covers. A
   * new benefit in one of those three needs it too, or it stands outside the groups. `groups` may
   * be declared further down, because `keyof typeof` is resolved by the compiler and reads nothing
   * at run time.
   */
  group?: keyof typeof groups
  /**
   * A second level below `group`, used for the `protection` benefits of `investment`. The type
   * doesn't tie the two together, so a subgroup without a group would pass the type check.
   */
  subgroup?: keyof typeof subgroups
}

/**
 * A tuple, so the position gives the meaning. A part that has further details but no limit in days
 * needs `undefined` in third place, as surgery does: name, 0.2, `undefined`, details. Without it
 * the details would land where the days belong and fail the type check.
 */
export type Part = readonly [name: Text, sum: Share, days?: number, further?: FurtherPart]

/**
 * What a part needs beyond name, sum and days, kept in an object so that simple parts stay short.
 * `isRemark` marks a line like "For everybody who is insured", whose sum of 0 is a mere
 * placeholder for the tuple. The amount in `deductible` is plain dong, such as 500_000 for
 * painting, and isn't read as a `Share`, though the compiler sees a number in both.
 */
interface FurtherPart extends Described {
  /** Where the code has a rule of its own. */
  code?: string
  /** It is told among the parts, but isn't a limit. */
  isRemark?: true
  /** What the insured pays first, and what that is called. */
  deductible?: readonly [name: Text, amount: number]
  /**
   * Makes the structure recursive: a part holds details, which may hold parts again. The data goes
   * one level down, as in `travel`, where treatment abroad splits into hospital (1) and dentist
   * (0.005). The type sets no limit to the depth, so code that walks the parts can't rely on one.
   */
  parts?: readonly Part[]
}

/**
 * Headings under which the benefits of a cover are gathered. `as const satisfies` checks the shape
 * and still keeps the exact keys. An annotation with `Record<string, ...>` would widen them to
 * `string`, and a misspelt `group` in a benefit would go unnoticed. `travel` uses `medical` and
 * `journey`; `investment` and `loan` use `protection` and `money`.
 */
export const groups = {
  medical: { id: 'MEDICAL', name: ['Medical help abroad', 'Y tế ở nước ngoài'], details: ['', ''] },
  journey: { id: 'JOURNEY', name: ['Journey and luggage', 'Chuyến đi và hành lý'], details: ['', ''] },
  protection: {
    id: '2',
    name: ['Insurance benefits', 'Quyền lợi bảo hiểm'],
    details: ['When something happens to you', 'Khi có rủi ro xảy ra với bạn'],
  },
  money: {
    id: '11',
    name: ['Financial benefits', 'Quyền lợi tài chính'],
    details: ['When your income stops', 'Khi thu nhập của bạn bị gián đoạn'],
  },
} as const satisfies Record<string, { id: string; name: Text; details: Text }>

/** What the insurance benefits of an investment are made of. */
export const subgroups = {
  basic: { id: '1', name: ['Basic benefits', 'Quyền lợi cơ bản'] },
  further: { id: '2', name: ['Further benefits', 'Quyền lợi bổ sung'] },
} as const satisfies Record<string, { id: string; name: Text }>

/**
 * The base for death benefits, which most users spread and then adapt. The spread has to come
 * first, since later properties win: `{ ...death, sum: 0.1 }` gives 0.1, the reverse order would
 * give 1 again. What a cover doesn't replace is taken from here, so a new note shows up in
 * `cancer` and `life`, but not in `loan`, which has its own. `criticalIllness` holds this very
 * object.
 */
const death: Benefit = {
  code: 'C0001634',
  name: ['Death', 'Tử vong'],
  sum: 1,
  note: ['Paid at once to your beneficiaries', 'Chi trả một lần cho người thụ hưởng'],
}

/**
 * The label for deductibles, shared so that the wording is the same for painting, phone screens
 * and luggage. In the luggage benefit it is also the name of the part itself, whose sum is 0
 * because the real figure, 200_000, is in the deductible.
 */
const youPay: Text = ['You pay first', 'Bạn tự chi trả']

/**
 * Stands outside `sets` because other covers take its beginning: `woman` uses the first benefit
 * and `shopOwner` the first two. The order therefore matters: a benefit put in at the top would
 * replace hospitalization in `woman`. The slices hold the same objects, so a change to
 * hospitalization shows in all three covers. The part "Where" has no amount either; its 0 fills
 * the tuple, and the message is in its note.
 */
const hospital: Benefit[] = [
  {
    code: 'B00317',
    name: ['Hospitalization', 'Điều trị nội trú'],
    sum: 0.5,
    note: ['Covered in full from the first day', 'Chi trả toàn bộ từ ngày đầu tiên'],
    parts: [
      [['Room and board', 'Tiền phòng và ăn uống'], 0.005, 60],
      [
        ['Surgery', 'Phẫu thuật'],
        0.2,
        undefined,
        {
          more: [
            [
              'Covers surgeon, operating room and anaesthetic. <b>Cosmetic surgery</b> is left out.',
              'Bao gồm phẫu thuật viên, phòng mổ và gây mê. Không bao gồm <b>phẫu thuật thẩm mỹ</b>.',
            ],
          ],
        },
      ],
      [['Ambulance', 'Xe cấp cứu'], 0.01],
    ],
  },
  {
    code: 'B00355',
    name: ['Treatment after an accident', 'Điều trị do tai nạn'],
    sum: 0.2,
    note: ['Clinics and pharmacies included', 'Bao gồm phòng khám và nhà thuốc'],
  },
  {
    code: 'C0001638',
    name: ['Day treatment', 'Điều trị trong ngày'],
    sum: 0.05,
    note: ['Without a night in hospital', 'Không cần nằm viện qua đêm'],
    parts: [
      [['Dialysis', 'Lọc máu'], 0.03],
      [['Chemotherapy', 'Hóa trị'], 0.04],
      [
        ['Where', 'Nơi điều trị'],
        0,
        undefined,
        {
          code: BenefitCodes.FRAME,
          note: [
            'At every hospital of the network; - others: 80 %',
            'Tại mọi bệnh viện liên kết; - nơi khác: 80 %',
          ],
        },
      ],
    ],
  },
  {
    code: 'C0000931',
    name: ['Permanent disability', 'Thương tật vĩnh viễn'],
    sum: 1,
    note: ['By the degree of the injury', 'Theo tỷ lệ thương tật'],
    more: [
      [
        'The table of the Ministry of Health tells the degree: <b>5 to 100 %</b>.',
        'Tỷ lệ theo bảng của Bộ Y tế: <b>5 đến 100 %</b>.',
      ],
    ],
  },
  {
    code: BenefitCodes.HELP_LINE,
    name: ['Medical help line\nDay and night', 'Đường dây y tế\nCả ngày lẫn đêm'],
    sum: 0,
  },
]

/**
 * `satisfies` checks each list against `Benefit[]` but keeps the property names, from which
 * `CoverName` is made. Shares for daily cash have to fit the limit in the note: in `hospitalCash`,
 * 1 / 60 a day for 60 days comes to the whole sum insured, and intensive care at 1 / 30 is twice
 * the daily cash, so 20 days come to two thirds. If you change the days, change the share as well.
 */
const sets = {
  hospital,

  hospitalCash: [
    {
      code: 'C0000971',
      name: ['Cash for each day in hospital', 'Trợ cấp mỗi ngày nằm viện'],
      sum: 1 / 60,
      note: ['Up to 60 days a year', 'Tối đa 60 ngày mỗi năm'],
    },
    {
      code: 'B00323',
      name: ['Intensive care', 'Chăm sóc đặc biệt'],
      sum: 1 / 30,
      note: ['Twice the daily cash, up to 20 days', 'Gấp đôi trợ cấp ngày, tối đa 20 ngày'],
    },
  ],

  dental: [
    {
      code: 'B00361',
      name: ['Dental care', 'Chăm sóc răng'],
      sum: 1,
      parts: [
        [['Check-up and scaling', 'Khám và cạo vôi răng'], 0.1],
        [['Fillings', 'Trám răng'], 0.3],
        [['Root canal treatment', 'Điều trị tủy'], 0.5],
      ],
    },
    {
      code: 'B00355',
      name: ['Teeth broken in an accident', 'Gãy răng do tai nạn'],
      sum: 0.5,
      note: ['At any hospital', 'Tại mọi bệnh viện'],
    },
  ],

  cancer: [
    {
      code: 'C0001628',
      name: ['Early stage cancer', 'Ung thư giai đoạn sớm'],
      sum: 0.5,
      notes: [
        {
          text: ['Paid within 15 days of the diagnosis', 'Chi trả trong 15 ngày từ khi chẩn đoán'],
          sum: 0.5,
        },
        { text: ['For a second tumour', 'Cho khối u thứ hai'], sum: 0.25 },
      ],
    },
    {
      code: 'C0001432',
      name: ['Late stage cancer', 'Ung thư giai đoạn muộn'],
      sum: 1,
      note: ['Less what was paid before', 'Trừ đi khoản đã chi trả trước đó'],
    },
    {
      code: 'C0000971',
      name: ['Cash for each day in hospital', 'Trợ cấp mỗi ngày nằm viện'],
      sum: 0.002,
      notes: [{ text: ['For each night', 'Cho mỗi đêm'], sum: 0.002, days: 60 }],
    },
    { ...death, sum: 0.1 },
  ],

  criticalIllness: [
    {
      code: 'C0000610',
      name: ['Severe illness', 'Bệnh giai đoạn nặng'],
      sum: 1,
      note: ['Heart attack; stroke; kidney failure; cancer', 'Nhồi máu cơ tim; đột quỵ; suy thận; ung thư'],
    },
    {
      code: 'B00342',
      name: ['Early stage of an illness', 'Bệnh giai đoạn sớm'],
      sum: 0.25,
      note: ['Once for each group of illnesses', 'Mỗi nhóm bệnh một lần'],
    },
    {
      code: 'C0001633',
      name: ['Second medical opinion', 'Ý kiến y tế thứ hai'],
      sum: 20_000_000,
      note: ['From a specialist of your choice', 'Từ chuyên gia do bạn chọn'],
      more: [
        ['In Vietnam, Thailand or Singapore.', 'Tại Việt Nam, Thái Lan hoặc Singapore.'],
        ['The written opinion takes up to ten days.', 'Ý kiến bằng văn bản có trong mười ngày.'],
      ],
    },
    death,
  ],

  accident: [
    { ...death, name: ['Death by accident', 'Tử vong do tai nạn'] },
    {
      code: 'C0000931',
      name: ['Permanent disability', 'Thương tật vĩnh viễn'],
      sum: 1,
      note: ['By the degree of the injury', 'Theo tỷ lệ thương tật'],
    },
    {
      code: 'B00355',
      name: ['Medical expenses', 'Chi phí y tế'],
      sum: 0.2,
      note: ['For each accident', 'Cho mỗi vụ tai nạn'],
      parts: [
        [['Doctor and medicine', 'Khám và thuốc'], 0.1],
        [['Surgery', 'Phẫu thuật'], 0.2],
        [['Ambulance', 'Xe cấp cứu'], 0.02],
      ],
    },
  ],

  passengers: [
    { ...death, name: ['Death of a passenger', 'Tử vong của người trên xe'] },
    {
      code: 'B00355',
      name: ['Medical expenses', 'Chi phí y tế'],
      sum: 0.5,
      note: ['For each person in the car', 'Cho mỗi người trên xe'],
    },
  ],

  woman: [
    ...hospital.slice(0, 1),
    {
      code: 'B00359',
      name: ['Woman’s check-up', 'Khám phụ khoa định kỳ'],
      sum: 0.02,
      note: ['Once a year', 'Mỗi năm một lần'],
    },
    {
      code: 'C0001628',
      name: ['Cancer of breast or womb', 'Ung thư vú hoặc tử cung'],
      sum: 1,
      note: ['Half of it at an early stage', 'Một nửa ở giai đoạn sớm'],
    },
  ],

  maternity: [
    {
      code: 'C0001639',
      name: ['Giving birth', 'Sinh con'],
      sum: 1,
      note: ['After 270 days', 'Sau 270 ngày'],
      parts: [
        [
          ['Natural birth', 'Sinh thường'],
          0.6,
          undefined,
          { more: [['With up to five nights in hospital.', 'Gồm tối đa năm đêm nằm viện.']] },
        ],
        [
          ['Caesarean section', 'Sinh mổ'],
          1,
          undefined,
          { more: [['When a doctor advises it.', 'Theo chỉ định của bác sĩ.']] },
        ],
        [['Check-ups', 'Khám thai'], 0.1],
      ],
    },
    {
      code: 'C0001745',
      name: ['Care of the newborn', 'Chăm sóc trẻ sơ sinh'],
      sum: 0.2,
      note: ['During the first 30 days', 'Trong 30 ngày đầu'],
    },
  ],

  motorbikeLiability: [
    {
      code: 'C0001745',
      name: ['Injury of other people', 'Thiệt hại về người'],
      sum: 150_000_000,
      note: ['For each person in an accident', 'Cho mỗi người trong một vụ tai nạn'],
    },
    {
      code: 'C0001717',
      name: ['Damage to property', 'Thiệt hại về tài sản'],
      sum: 50_000_000,
      note: ['For each accident', 'Cho mỗi vụ tai nạn'],
    },
    {
      code: 'C0001718',
      name: ['Roadside assistance', 'Cứu hộ trên đường'],
      sum: 500_000,
      note: ['Day and night', 'Cả ngày lẫn đêm'],
    },
  ],

  carLiability: [
    {
      code: 'C0001745',
      name: ['Injury of other people', 'Thiệt hại về người'],
      sum: 150_000_000,
      note: ['For each person in an accident', 'Cho mỗi người trong một vụ tai nạn'],
    },
    {
      code: 'C0001686',
      name: ['Damage to property', 'Thiệt hại về tài sản'],
      sum: 100_000_000,
      note: ['For each accident', 'Cho mỗi vụ tai nạn'],
    },
  ],

  vehicleDamage: [
    {
      code: 'C0001720',
      name: ['Collision and overturning', 'Đâm va, lật đổ'],
      sum: 1,
      note: ['Repair at the maker’s workshop', 'Sửa chữa tại xưởng chính hãng'],
      more: [
        [
          'Repair at the maker’s workshop\nA car to use meanwhile\nTowing up to 70 km',
          'Sửa chữa tại xưởng chính hãng\nXe dùng tạm trong lúc chờ\nKéo xe tối đa 70 km',
        ],
      ],
      parts: [
        [['Painting', 'Sơn xe'], 0.1, undefined, { deductible: [youPay, 500_000] }],
        [['Windows and lights', 'Kính và đèn'], 0.05],
      ],
    },
    {
      code: 'C0001704',
      name: ['Fire, flood and storm', 'Cháy nổ, ngập nước, bão'],
      sum: 1,
      note: ['Natural disasters of every kind', 'Mọi loại thiên tai'],
    },
    {
      code: 'C0001686',
      name: ['Theft of the whole vehicle', 'Mất cắp toàn bộ xe'],
      sum: 1,
      note: ['Confirmed by the police', 'Có xác nhận của công an'],
    },
  ],

  phoneScreen: [
    {
      code: 'C0001715',
      name: ['Broken screen', 'Vỡ màn hình'],
      sum: 1,
      note: ['Once a year', 'Mỗi năm một lần'],
      parts: [
        [['Screen of the maker', 'Màn hình chính hãng'], 1, undefined, { deductible: [youPay, 200_000] }],
      ],
    },
    {
      code: 'C0001716',
      name: ['A phone to use meanwhile', 'Điện thoại dùng tạm'],
      sum: 300_000,
      note: ['When the repair takes more than a day', 'Khi sửa chữa lâu hơn một ngày'],
    },
  ],

  life: [
    {
      ...death,
      more: [
        [
          'Suicide is covered from the third year on\nThe age was told correctly',
          'Tự tử được chi trả từ năm thứ ba\nTuổi được khai đúng',
        ],
      ],
    },
    {
      code: 'C0001636',
      name: ['Total permanent disability', 'Thương tật toàn bộ vĩnh viễn'],
      sum: 1,
      note: ['Paid in place of the death benefit', 'Chi trả thay cho quyền lợi tử vong'],
      rates: [
        [['First year', 'Năm đầu'], '50 %'],
        [['Second year', 'Năm thứ hai'], '80 %'],
        [['From the third year on', 'Từ năm thứ ba'], '100 %'],
      ],
    },
    {
      code: 'C0000971',
      name: ['Funeral help', 'Hỗ trợ mai táng'],
      sum: 0.1,
      note: ['Within 24 hours', 'Trong vòng 24 giờ'],
    },
  ],

  investment: [
    {
      ...death,
      parts: [
        [['By illness', 'Do bệnh tật'], 0.5],
        [['By accident', 'Do tai nạn'], 1],
      ],
      group: 'protection',
      subgroup: 'basic',
    },
    {
      code: 'C0001636',
      name: ['Total permanent disability', 'Thương tật toàn bộ vĩnh viễn'],
      sum: 1,
      note: ['Paid in place of the death benefit', 'Chi trả thay cho quyền lợi tử vong'],
      group: 'protection',
      subgroup: 'basic',
    },
    {
      code: 'C0000971',
      name: ['Cash for days in hospital', 'Trợ cấp nằm viện'],
      sum: 0.001,
      note: ['Up to 60 days a year\nFrom the second night on', 'Tối đa 60 ngày mỗi năm\nTừ đêm thứ hai'],
      group: 'protection',
      subgroup: 'further',
    },
    {
      code: 'C0001711',
      name: ['Premiums paid for you', 'Miễn đóng phí'],
      sum: 0.1,
      note: ['After a serious illness', 'Sau khi mắc bệnh hiểm nghèo'],
      more: [
        [
          'You are at most 60 years old\nTwo yearly premiums are paid',
          'Bạn không quá 60 tuổi\nĐã đóng đủ hai năm phí',
        ],
      ],
      group: 'protection',
      subgroup: 'further',
    },
    {
      code: 'C0001722',
      name: ['Loyalty bonus', 'Thưởng duy trì hợp đồng'],
      sum: 0.05,
      note: ['Every fifth year', 'Mỗi năm năm'],
      group: 'money',
    },
    {
      code: 'C0001723',
      name: ['Account value at maturity', 'Giá trị tài khoản khi đáo hạn'],
      sum: 1,
      note: ['By the interest credited each year', 'Theo lãi suất công bố hằng năm'],
      group: 'money',
    },
  ],

  loan: [
    {
      ...death,
      name: ['Death or disability', 'Tử vong hoặc thương tật'],
      note: ['The rest of the loan is paid', 'Chi trả toàn bộ khoản vay còn lại'],
      group: 'protection',
    },
    {
      code: 'C0001632',
      name: ['Days in hospital', 'Nằm viện'],
      sum: 0.1,
      notes: [
        { text: ['From the fourth day on', 'Từ ngày thứ tư'] },
        { text: ['Paid to you', 'Trả trực tiếp cho bạn'], sum: 300_000 },
      ],
      parts: [
        [
          ['After an accident', 'Sau tai nạn'],
          0.1,
          undefined,
          { more: [['Also at home, when a doctor comes.', 'Cả khi bác sĩ điều trị tại nhà.']] },
        ],
        [['Help in the household', 'Hỗ trợ việc nhà'], 500_000, undefined, { code: BenefitCodes.MONTHLY }],
      ],
      group: 'protection',
    },
    {
      code: 'C0001710',
      name: ['Loss of your job', 'Mất việc làm'],
      sum: 0.5,
      note: ['Up to three installments', 'Tối đa ba kỳ trả góp'],
      group: 'money',
    },
  ],

  shopOwner: [
    {
      code: 'C0001705',
      name: ['Income while the shop is closed', 'Thu nhập khi cửa hàng tạm nghỉ'],
      sum: 0.01,
      note: ['For each day, up to 30 days', 'Mỗi ngày, tối đa 30 ngày'],
    },
    ...hospital.slice(0, 2),
  ],

  /** For those who work in a shop. */
  staff: [
    {
      code: 'B00317',
      name: ['Hospitalization', 'Điều trị nội trú'],
      sum: 0.5,
      note: ['From the first day', 'Từ ngày đầu tiên'],
      parts: [
        [['Room and board', 'Tiền phòng và ăn uống'], 0.01, 30],
        [
          ['Surgery', 'Phẫu thuật'],
          0.3,
          undefined,
          {
            code: BenefitCodes.PACKAGE_AMOUNT,
            notes: [
              {
                text: ['For each operation; twice a year at most', 'Cho mỗi ca mổ; tối đa hai lần mỗi năm'],
                sum: 0.15,
              },
            ],
          },
        ],
      ],
    },
    {
      code: 'B00355',
      name: ['Treatment after an accident', 'Điều trị do tai nạn'],
      sum: 0.2,
      note: ['At work and on the way there', 'Khi làm việc và trên đường đi làm'],
    },
    { ...death, name: ['Death by accident', 'Tử vong do tai nạn'] },
  ],

  travel: [
    {
      code: 'C0000610',
      name: ['Medical expenses', 'Chi phí y tế'],
      sum: 1,
      note: ['Hospital, doctor and medicine', 'Nằm viện, khám bệnh và thuốc'],
      parts: [
        [['For everybody who is insured', 'Cho mọi người được bảo hiểm'], 0, undefined, { isRemark: true }],
        [
          ['Treatment abroad', 'Điều trị ở nước ngoài'],
          1,
          undefined,
          {
            parts: [
              [['Hospital', 'Bệnh viện'], 1],
              [['Dentist', 'Nha sĩ'], 0.005],
            ],
          },
        ],
        [
          ['Treatment after your return', 'Điều trị sau khi về nước'],
          0.05,
          30,
          { more: [['Begins within 48 hours.', 'Bắt đầu trong vòng 48 giờ.']] },
        ],
      ],
      more: [['Illnesses that you had before are left out.', 'Không bao gồm bệnh có từ trước.']],
      group: 'medical',
    },
    {
      code: 'C0001645',
      name: ['Emergency transport', 'Vận chuyển cấp cứu'],
      sum: 1,
      note: ['Back to Vietnam when a doctor advises it', 'Về Việt Nam theo chỉ định của bác sĩ'],
      group: 'medical',
    },
    {
      code: 'EMRGNCY_MEDI_HLPLINE',
      name: [
        'Help line\nDay and night: in English and Vietnamese',
        'Đường dây hỗ trợ\nCả ngày lẫn đêm: tiếng Anh và tiếng Việt',
      ],
      sum: 0,
      group: 'medical',
    },
    {
      code: 'BAG_DELAY',
      name: ['Late or lost luggage', 'Hành lý đến trễ hoặc thất lạc'],
      sum: 0.02,
      note: ['From the sixth hour on', 'Từ giờ thứ sáu'],
      parts: [
        [['Clothes and toiletries', 'Quần áo và đồ dùng cá nhân'], 0.01],
        [youPay, 0, undefined, { deductible: [youPay, 200_000] }],
      ],
      group: 'journey',
    },
    {
      code: 'C0000619',
      name: ['Delay of the flight', 'Trễ chuyến bay'],
      sum: 0.01,
      note: ['For every six hours', 'Cho mỗi sáu giờ'],
      group: 'journey',
    },
  ],
} satisfies Record<string, Benefit[]>

/**
 * Grows with `sets`, so a new cover needs no second list of names. It also gets the health
 * conditions until it has a row in the table of conditions. Renaming a cover that has a row there
 * makes the type check fail, which shows where to follow up.
 */
export type CoverName = keyof typeof sets
/**
 * The same object as `sets` under a wider type. Through it a reader gets plain `Benefit[]` and can
 * ask for optional fields such as `group` or `rates` on any cover; the narrow type of `sets` would
 * know just the shapes that are written there.
 */
export const covers: Record<CoverName, Benefit[]> = sets

/**
 * An extra that can be added to a plan. A `premium` of 0.32 on a plan that costs 1,000,000 dong
 * comes to 320,000, and riders 6, 15 and 19 have 0 here, so this share adds nothing for them. Take
 * `key` over character by character: 'New replacement ' ends with a space, which is part of the
 * name.
 */
export interface Rider {
  /** A part of the premium of the plan; liability covers have theirs in `seatRiders`. */
  premium: number
  /** The name under which a quote holds its premium. */
  key: string
  /**
   * Described like the benefits of a cover, with the same rule for sums: 0.02 is a share,
   * 10_000_000 an amount in dong. Each rider has one benefit at present, yet it is a list, so
   * readers should go through it.
   */
  benefits: Benefit[]
}

/**
 * The numbers are the ids by which products name their riders. Object keys are strings, so the
 * '13' in a product's `riders` finds the entry 13. The numbering has gaps (there is no 5 or 14),
 * and the type hides this: `riders['5']` is typed as a `Rider` but is `undefined`. JavaScript
 * lists such keys in ascending order, wherever a new one is written.
 */
export const riders: Record<string, Rider> = {
  1: {
    premium: 0.32,
    key: 'Outpatient Benefit',
    benefits: [
      {
        code: 'C0001629',
        name: ['Doctor visits and medicine', 'Khám bệnh và thuốc'],
        sum: 0.02,
        note: ['Ten visits a year', 'Mười lần khám mỗi năm'],
      },
    ],
  },
  2: {
    premium: 0.18,
    key: 'Dental Benefit',
    benefits: [
      {
        code: 'B00361',
        name: ['Dental care', 'Chăm sóc răng'],
        sum: 0.01,
        note: ['Fillings, root canals and scaling', 'Trám răng, chữa tủy và cạo vôi'],
      },
    ],
  },
  3: {
    premium: 0.9,
    key: 'Maternity Benefit',
    benefits: [
      {
        code: 'C0001639',
        name: ['Giving birth', 'Sinh con'],
        sum: 0.1,
        note: ['After 270 days', 'Sau 270 ngày'],
      },
    ],
  },
  4: {
    premium: 0.15,
    key: 'Hospitalization allowance due to accident benefit',
    benefits: [
      {
        code: 'C0000971',
        name: ['Cash for each day in hospital', 'Trợ cấp mỗi ngày nằm viện'],
        sum: 0.001,
        note: ['After an accident', 'Do tai nạn'],
      },
    ],
  },
  6: {
    premium: 0,
    key: 'Driver and passengers',
    benefits: [
      {
        code: 'C0001747',
        name: ['Driver and passengers', 'Người ngồi trên xe'],
        sum: 10_000_000,
        note: ['For each person on board', 'Cho mỗi người trên xe'],
        parts: [
          [['Death', 'Tử vong'], 1],
          [['Lasting disability', 'Thương tật vĩnh viễn'], 0.8],
        ],
      },
    ],
  },
  13: {
    premium: 0.45,
    key: 'CI',
    benefits: [
      {
        code: 'C0000610',
        name: ['Critical illness', 'Bệnh hiểm nghèo'],
        sum: 0.5,
        note: ['Paid in addition to the main benefit', 'Chi trả thêm ngoài quyền lợi chính'],
      },
    ],
  },
  15: {
    premium: 0,
    key: 'New replacement ',
    benefits: [
      {
        code: 'C0001746',
        name: ['New parts for old', 'Thay mới phụ tùng'],
        sum: 1,
        note: ['Without a deduction for wear', 'Không trừ khấu hao'],
      },
    ],
  },
  16: {
    premium: 0.05,
    key: 'Insurance for stolen or robbed parts',
    benefits: [
      {
        code: 'C0001721',
        name: ['Stolen mirrors and parts', 'Mất cắp gương và phụ tùng'],
        sum: 0.1,
        note: ['Twice a year', 'Hai lần mỗi năm'],
      },
    ],
  },
  17: {
    premium: 0.08,
    key: 'Garage selection',
    benefits: [
      {
        code: 'C0001718',
        name: ['A garage of your choice', 'Tự chọn gara sửa chữa'],
        sum: 1,
        note: ['Anywhere in the country', 'Trên toàn quốc'],
      },
    ],
  },
  18: {
    premium: 0.06,
    key: 'Damage to engine caused by water',
    benefits: [
      {
        code: 'C0001719',
        name: ['Water in the engine', 'Thủy kích động cơ'],
        sum: 0.3,
        note: ['Deductible of 20 %', 'Khấu trừ 20 %'],
      },
    ],
  },
  19: {
    premium: 0,
    key: 'Safe seat Insurance',
    benefits: [
      {
        code: 'C0001748',
        name: ['Safe seat Insurance', 'Bảo hiểm tai nạn người ngồi trên xe'],
        sum: 20_000_000,
        note: ['For each person', 'Cho mỗi người'],
        parts: [
          [
            ['Death and lasting disability', 'Tử vong và thương tật vĩnh viễn'],
            1,
            undefined,
            { parts: [[['Funeral', 'Mai táng'], 2_000_000]] },
          ],
          [['Broken bones', 'Gãy xương'], 0.3],
        ],
      },
    ],
  },
}
