/*
 * Holds the health insurance products as plain data, grouped in shelves, one for each
 * sub-category. A plan row gives a name in two languages, the sum insured in millions of dong and
 * the yearly premium in thousands, before any discount. The list at the end hands the shelves to
 * plans.ts, which scales the amounts, takes off the discount and numbers the plans. Those numbers
 * follow the order of the rows, and the tags follow the order of the products, so moving an entry
 * changes what comes out even when its own values stay the same.
 */
import { advanced, basic, bronze, diamond, gold, platinum, type Shelf, silver, standard } from './product.ts'

/**
 * The premium goes by age here, and the figure in a row is the one toPlan turns into the catalogue
 * premium. With a discount of 0.1 the row 250, 2_150 becomes a sum insured of 250_000_000, an old
 * premium of 2_150_000 and a premium of 1_935_000. Plan ids count the rows of a product, so bronze
 * of 30005 is 30005_1 and silver is 30005_2; a row put in between would shift the ids after it,
 * while one added at the end leaves them alone. Hospital cash, dengue and dental products name a
 * cover of their own, as the hospital cover of the shelf does not describe them.
 */
const single: Shelf = {
  subCategoryId: '1',
  price: 'age',
  cover: 'hospital',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productsNeedPremiumBaseOnAge',
    'productsNeedValidateAgeOrGender',
    'productsNeedRider',
  ],
  products: [
    {
      id: '30005',
      insurer: 'BMI',
      name: ['Personal Health Care', 'Chăm sóc sức khỏe cá nhân'],
      about: [
        'Hospital stays, surgery and accidents, paid from the first dong.',
        'Chi trả nằm viện, phẫu thuật và tai nạn ngay từ đồng đầu tiên.',
      ],
      plans: [
        [bronze, 100, 1_150],
        [silver, 200, 1_980],
        [gold, 400, 3_450],
        [platinum, 1_000, 7_600],
      ],
      riders: ['1', '2'],
    },
    {
      id: 'PVI-HC',
      insurer: 'PVI',
      name: ['Health Care', 'Chăm sóc sức khỏe'],
      about: [
        'Private rooms, and the hospital sends its bill to the insurer.',
        'Phòng riêng, bệnh viện gửi hóa đơn thẳng cho công ty bảo hiểm.',
      ],
      plans: [
        [silver, 250, 2_150],
        [gold, 500, 3_900],
        [platinum, 1_000, 7_100],
      ],
      discount: 0.1,
      riders: ['1', '2', '4'],
    },
    {
      id: 'CN.6',
      insurer: 'HDI',
      name: ['Comprehensive Health', 'Sức khỏe toàn diện'],
      about: [
        'One policy for hospital, doctor and dentist, and for having a baby.',
        'Một hợp đồng cho nội trú, ngoại trú, nha khoa và cả thai sản.',
      ],
      plans: [
        [silver, 150, 1_690],
        [gold, 300, 2_950],
        [platinum, 600, 5_200],
        [diamond, 1_500, 9_900],
      ],
      ages: [16, 60],
      riders: ['1', '2', '3'],
      productCode: 'CHI',
      switches: ['productsNeedDisplayTooltipEffectDate'],
    },
    {
      id: 'MIC-HC',
      insurer: 'MIC',
      name: ['Health Plus', 'Sức khỏe cộng'],
      about: ['Small premiums for the bills that hurt most.', 'Phí nhỏ cho những hóa đơn viện phí lớn.'],
      plans: [
        [basic, 60, 690],
        [standard, 120, 1_190],
        [advanced, 240, 2_050],
      ],
      riders: ['1'],
    },
    {
      id: 'VBI',
      insurer: 'VBI',
      name: ['Everyday Health', 'Sức khỏe mỗi ngày'],
      about: [
        'Bought today, valid tomorrow, claimed with a photo of the bill.',
        'Mua hôm nay, hiệu lực ngày mai, bồi thường qua ảnh chụp hóa đơn.',
      ],
      plans: [
        [basic, 50, 540],
        [standard, 100, 990],
        [advanced, 200, 1_790],
        [platinum, 500, 3_900],
      ],
      discount: 0.05,
      riders: ['1', '2'],
    },
    {
      id: 'PTI-HC',
      insurer: 'PTI',
      name: ['Safe Health', 'Sức khỏe an tâm'],
      about: [
        'Treatment at any public hospital in the country.',
        'Điều trị tại mọi bệnh viện công trên cả nước.',
      ],
      plans: [
        [silver, 150, 1_450],
        [gold, 350, 2_890],
        [platinum, 700, 5_400],
      ],
    },
    {
      id: 'BSH-HC',
      insurer: 'BSH',
      name: ['Health Umbrella', 'Chiếc ô sức khỏe'],
      about: ['Two plans, no small print.', 'Hai gói, điều khoản rõ ràng.'],
      plans: [
        [standard, 100, 1_090],
        [advanced, 300, 2_690],
      ],
    },
    {
      id: '30002',
      insurer: 'BMI',
      name: ['Hospital & Surgery', 'Nằm viện và phẫu thuật'],
      about: ['The two bills nobody plans for.', 'Hai khoản chi mà không ai lên kế hoạch trước.'],
      plans: [
        [['Plan 1', 'Gói 1'], 40, 320],
        [['Plan 2', 'Gói 2'], 80, 590],
        [['Plan 3', 'Gói 3'], 120, 860],
      ],
      ages: [6, 60],
    },
    {
      id: '30001',
      insurer: 'BMI',
      name: ['Hospital Cash', 'Trợ cấp nằm viện'],
      about: [
        'Money for every night in hospital, whatever the bill says.',
        'Nhận tiền cho mỗi đêm nằm viện, không phụ thuộc hóa đơn.',
      ],
      plans: [
        [['200,000 a day', '200.000 mỗi ngày'], 12, 120],
        [['400,000 a day', '400.000 mỗi ngày'], 24, 230],
        [['600,000 a day', '600.000 mỗi ngày'], 36, 340],
        [['1,000,000 a day', '1.000.000 mỗi ngày'], 60, 540],
      ],
      ages: [18, 60],
      cover: 'hospitalCash',
    },
    {
      id: '30004',
      insurer: 'BMI',
      name: ['Dengue Fever', 'Sốt xuất huyết'],
      about: [
        'For the rainy season, for the price of two bowls of phở.',
        'Yên tâm suốt mùa mưa, giá chỉ bằng hai tô phở.',
      ],
      plans: [
        [basic, 5, 39],
        [standard, 10, 69],
        [advanced, 20, 125],
      ],
      cover: 'hospitalCash',
    },
    {
      id: 'SUCKHOE_BL01',
      insurer: 'BLI',
      name: ['Dental Care', 'Chăm sóc răng miệng'],
      about: [
        'Scaling, fillings and root canals at 200 clinics.',
        'Cạo vôi, trám răng và chữa tủy tại 200 phòng khám.',
      ],
      plans: [
        [standard, 5, 890],
        [advanced, 10, 1_650],
      ],
      cover: 'dental',
    },
  ],
}

/**
 * There are no switches for the shelf as a whole: the last three products each name productsR2,
 * and the first two do not. Moving it up to the shelf would therefore also change what is stated
 * for UTV and 10004. The discount of 0.15 on 10004 is a fraction, not a percentage; it turns 420
 * thousand into a premium of 357_000, keeps 420_000 as the old premium, and gives the plan a tag
 * that reads 15%.
 */
const cancer: Shelf = {
  subCategoryId: '2',
  price: 'fixed',
  cover: 'cancer',
  products: [
    {
      id: 'UTV',
      insurer: 'PVI',
      name: ['Cancer Care', 'Bảo hiểm ung thư'],
      about: [
        'Half of the sum insured is yours at an early stage already.',
        'Nhận một nửa số tiền bảo hiểm ngay ở giai đoạn sớm.',
      ],
      plans: [
        [basic, 50, 175],
        [standard, 100, 330],
        [advanced, 200, 640],
        [platinum, 300, 930],
      ],
    },
    {
      id: '10004',
      insurer: 'MIC',
      name: ['Cancer Shield', 'Lá chắn ung thư'],
      about: [
        'Pays at once, so that treatment need not wait.',
        'Chi trả ngay để không phải chờ đợi điều trị.',
      ],
      plans: [
        [silver, 150, 420],
        [gold, 250, 690],
        [platinum, 500, 1_350],
      ],
      discount: 0.15,
    },
    {
      id: 'VBI-CA',
      insurer: 'VBI',
      name: ['Every Stage', 'Mọi giai đoạn'],
      about: ['From the first finding to the long recovery.', 'Đồng hành từ lúc phát hiện đến khi hồi phục.'],
      plans: [
        [basic, 100, 299],
        [standard, 300, 860],
        [advanced, 500, 1_390],
        [diamond, 1_000, 2_690],
      ],
      switches: ['productsR2'],
    },
    {
      id: 'BMI-CA',
      insurer: 'BMI',
      name: ['Hope', 'Niềm tin'],
      about: ['With a second opinion from doctors abroad.', 'Kèm ý kiến thứ hai từ bác sĩ nước ngoài.'],
      plans: [
        [gold, 200, 590],
        [platinum, 400, 1_150],
      ],
      switches: ['productsR2'],
    },
    {
      id: 'HDI-CA',
      insurer: 'HDI',
      name: ['Cancer Cash', 'Trợ cấp ung thư'],
      about: ['One form, one payment.', 'Một mẫu đơn, một lần chi trả.'],
      plans: [
        [standard, 100, 310],
        [advanced, 300, 890],
      ],
      switches: ['productsR2'],
    },
  ],
}

/**
 * Here the switch stands on the shelf, since it is meant for the four products alike. Plan names
 * such as gold or platinum are only labels and carry no amount: platinum insures 300 million in
 * the first product and 600 million in the second. The second is also the one with a discount, so
 * its first row of 1_450 is sold at 1_305_000, while plans of the others get neither an old
 * premium nor a discount percentage.
 */
const criticalIllness: Shelf = {
  subCategoryId: '3',
  price: 'fixed',
  cover: 'criticalIllness',
  switches: ['productsR2'],
  products: [
    {
      id: 'BLI-CI',
      insurer: 'BLI',
      name: ['Critical Illness 42', '42 bệnh hiểm nghèo'],
      about: [
        'A lump sum for any of 42 illnesses.',
        'Nhận một lần toàn bộ số tiền khi mắc một trong 42 bệnh.',
      ],
      plans: [
        [silver, 100, 1_050],
        [gold, 200, 2_050],
        [platinum, 300, 3_050],
        [diamond, 500, 4_950],
      ],
    },
    {
      id: 'FWD-CI',
      insurer: 'FWD',
      name: ['Peace of Mind', 'Vững tâm'],
      about: [
        'For strokes, heart attacks and the months after.',
        'Cho đột quỵ, nhồi máu cơ tim và những tháng hồi phục.',
      ],
      plans: [
        [standard, 150, 1_450],
        [advanced, 300, 2_850],
        [platinum, 600, 5_600],
      ],
      discount: 0.1,
    },
    {
      id: 'BMI-CI',
      insurer: 'BMI',
      name: ['Strong Again', 'Khỏe trở lại'],
      about: [
        'Pays up to three times, once for each kind of illness.',
        'Chi trả đến ba lần, mỗi nhóm bệnh một lần.',
      ],
      plans: [
        [standard, 100, 980],
        [advanced, 200, 1_900],
      ],
    },
    {
      id: 'PVI-CI',
      insurer: 'PVI',
      name: ['Critical Care', 'Bảo vệ bệnh hiểm nghèo'],
      about: ['With treatment in Singapore and Korea.', 'Bao gồm điều trị tại Singapore và Hàn Quốc.'],
      plans: [
        [gold, 200, 2_100],
        [platinum, 400, 4_100],
        [diamond, 800, 8_000],
      ],
    },
  ],
}

/**
 * Shares the cancer cover with the shelf above but has a sub-category of its own, so its plans get
 * the place names of 16 and not those of 2. No product here has riders or a discount: toPlan then
 * leaves riders undefined instead of an empty list, and 285 in the first row simply becomes a
 * premium of 285_000.
 */
const men: Shelf = {
  subCategoryId: '16',
  price: 'fixed',
  cover: 'cancer',
  products: [
    {
      id: 'DIDEDODA',
      insurer: 'PVI',
      name: ['Adam', 'Adam'],
      about: ['Liver, lungs, stomach and prostate.', 'Gan, phổi, dạ dày và tuyến tiền liệt.'],
      plans: [
        [silver, 100, 285],
        [gold, 200, 560],
        [platinum, 300, 820],
      ],
    },
    {
      id: 'VBI-ME',
      insurer: 'VBI',
      name: ['Strong Men', 'Phái mạnh'],
      about: ['A yearly screening is part of the plan.', 'Đã bao gồm một lần tầm soát mỗi năm.'],
      plans: [
        [standard, 150, 399],
        [advanced, 300, 780],
      ],
    },
  ],
}

/**
 * A shelf has to be in this list to become part of the catalogue, as plans.ts reads nothing else
 * from here. The order of the list does not decide the order on screen, because the shelves are
 * sorted by sub-category afterwards. The order of products within a shelf is kept.
 */
export const health = [single, cancer, criticalIllness, men]
