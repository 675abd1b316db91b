/*
 * Describes the insurance for families, women, accidents and the people in a car, as shelves of
 * products with their plan rows. Each shelf states the rule for its price, its cover and often its
 * switches once, and a product repeats such a field only where it differs or adds something.
 * Amounts are written short, millions for the sum insured and thousands for the premium, and
 * plans.ts expands them when it is loaded. Nothing is calculated here, so a wrong unit in a row
 * goes straight through to the catalogue.
 */
import { advanced, basic, diamond, gold, platinum, type Shelf, silver, standard } from './product.ts'

/**
 * Most of this shelf is priced by the family, but 30006 sets its price to fixed. When offers is
 * built, each product gets a copy of the shelf in which its own price wins, so the offers of 30006
 * say fixed while its neighbours still say family, and this object stays as it is. A discount
 * works on every row of its product: 0.1 makes 1_500, 2_500 and 4_600 into premiums of 1_350_000,
 * 2_250_000 and 4_140_000.
 */
const family: Shelf = {
  subCategoryId: '12',
  price: 'family',
  cover: 'hospital',
  switches: ['productsR2', 'productsNeedRider', 'productValidateNextStepFHE'],
  products: [
    {
      id: 'PVI-FH',
      insurer: 'PVI',
      name: ['Family Health Care', 'Chăm sóc sức khỏe gia đình'],
      about: [
        'Hospital care for everyone who eats at your table, with one policy and one card.',
        'Chăm sóc y tế cho cả mâm cơm nhà mình, với một hợp đồng và một thẻ.',
      ],
      plans: [
        [silver, 250, 1_500],
        [gold, 500, 2_500],
        [platinum, 1_000, 4_600],
      ],
      discount: 0.1,
      riders: ['1', '2'],
    },
    {
      id: 'MIC-FH',
      insurer: 'MIC',
      name: ['Happy Family Health', 'Tổ ấm hạnh phúc'],
      about: ['Grandparents are welcome, up to the age of 70.', 'Bảo vệ cả ông bà, đến 70 tuổi.'],
      plans: [
        [silver, 200, 1_180],
        [gold, 400, 1_960],
        [platinum, 800, 3_640],
      ],
      riders: ['1'],
    },
    {
      id: '30003',
      insurer: 'BMI',
      name: ['Family Health', 'Sức khỏe gia đình'],
      about: ['Each member has a sum of their own.', 'Mỗi thành viên có số tiền bảo hiểm riêng.'],
      plans: [
        [basic, 100, 1_250],
        [standard, 200, 1_990],
        [advanced, 400, 3_450],
      ],
      riders: ['1', '2'],
    },
    {
      id: 'VODADEDA',
      insurer: 'BMI',
      name: ['Family Health Fund', 'Quỹ sức khỏe gia đình'],
      about: ['One fund that all of you share.', 'Một quỹ chung cho cả nhà cùng sử dụng.'],
      plans: [
        [standard, 150, 1_690],
        [advanced, 300, 2_890],
      ],
    },
    {
      id: '30006',
      insurer: 'BMI',
      name: ['Household Health', 'Bảo vệ hộ gia đình'],
      about: [
        'Everyone who lives at your address, for one premium a year.',
        'Mọi người trong cùng một hộ, một mức phí mỗi năm.',
      ],
      plans: [
        [basic, 20, 300],
        [standard, 50, 700],
        [advanced, 100, 1_300],
      ],
      productCode: 'HHE',
      price: 'fixed',
      switches: ['productsShowFrom'],
    },
    {
      id: 'VBI-FH',
      insurer: 'VBI',
      name: ['Healthy Together', 'Cả nhà cùng khỏe'],
      about: ['One bill a year for all of you.', 'Mỗi năm đóng phí một lần cho cả nhà.'],
      plans: [
        [silver, 100, 1_350],
        [gold, 300, 2_790],
      ],
      discount: 0.05,
      riders: ['1'],
    },
    {
      id: 'HDI-FH',
      insurer: 'HDI',
      name: ['Parents & Children', 'Cha mẹ và con'],
      about: ['Vaccinations and school accidents included.', 'Bao gồm tiêm chủng và tai nạn học đường.'],
      plans: [
        [silver, 150, 1_590],
        [gold, 350, 2_990],
      ],
    },
  ],
}

/**
 * The rule is members, yet a row still holds a single premium, and toPlan does not multiply it by
 * a number of people. The catalogue premium is thus the row less the discount: 90, 170 and 330 at
 * 0.1 off become 81_000, 153_000 and 297_000. Whatever depends on the members has to be worked out
 * from that figure later.
 */
const familyAccident: Shelf = {
  subCategoryId: '5',
  price: 'members',
  cover: 'accident',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productNeedToValidateMembers',
    'productValidateNextStepFHE',
    'productIgnoreRiderRelations',
  ],
  products: [
    {
      id: '10007',
      insurer: 'MIC',
      name: ['Family Accident', 'Tai nạn gia đình'],
      about: [
        'The same protection for the youngest and the oldest.',
        'Cùng một mức bảo vệ cho người nhỏ nhất và lớn tuổi nhất.',
      ],
      plans: [
        [silver, 50, 90],
        [gold, 100, 170],
        [platinum, 200, 330],
      ],
      discount: 0.1,
    },
    {
      id: 'PTI-FA',
      insurer: 'PTI',
      name: ['Together', 'Bên nhau'],
      about: ['For weekends on the road.', 'Cho những cuối tuần cả nhà đi xa.'],
      plans: [
        [basic, 50, 84],
        [standard, 100, 160],
        [advanced, 150, 236],
      ],
    },
    {
      id: 'AAA-FA',
      insurer: 'AAA',
      name: ['Safe Near & Far', 'Ở nhà và đi xa'],
      about: ['Burns, falls and bites.', 'Bỏng, té ngã và côn trùng cắn.'],
      plans: [
        [standard, 60, 98],
        [advanced, 120, 184],
      ],
    },
  ],
}

/**
 * Riders and the switch productsNeedRider go together here: the two products that list rider 4
 * also name the switch, and the other three have neither. Keep them in step when a product gains
 * or loses its riders, since the shelf has no switches to fall back on. The largest discount of
 * the shelf, 0.2, brings 140 down to a premium of 112_000 and gives the tag 20%.
 */
const accident: Shelf = {
  subCategoryId: '4',
  price: 'fixed',
  cover: 'accident',
  products: [
    {
      id: '10005',
      insurer: 'MIC',
      name: ['Personal Accident', 'Tai nạn cá nhân'],
      about: [
        'Four sums to choose from, one price for every job.',
        'Bốn mức bảo hiểm, một mức phí cho mọi nghề.',
      ],
      plans: [
        [basic, 50, 75],
        [standard, 100, 145],
        [advanced, 150, 215],
        [platinum, 200, 285],
      ],
    },
    {
      id: 'BMI-PA',
      insurer: 'BMI',
      name: ['Safe Steps', 'Vững bước'],
      about: ['Also pays for the days you can’t work.', 'Chi trả cả những ngày bạn phải nghỉ làm.'],
      plans: [
        [silver, 50, 70],
        [gold, 100, 135],
        [platinum, 300, 390],
      ],
      riders: ['4'],
      switches: ['productsR2', 'productsNeedRider'],
    },
    {
      id: 'PVI-PA',
      insurer: 'PVI',
      name: ['Accident 24/7', 'An toàn 24/7'],
      about: ['Worldwide, also when you practise a sport.', 'Trên toàn thế giới, kể cả khi chơi thể thao.'],
      plans: [
        [silver, 100, 140],
        [gold, 200, 270],
        [platinum, 500, 660],
      ],
      discount: 0.2,
      riders: ['4'],
      switches: ['productsR2', 'productsNeedRider'],
    },
    {
      id: 'BSH-PA',
      insurer: 'BSH',
      name: ['Everyday Safety', 'An toàn mỗi ngày'],
      about: ['For riders and deliverers.', 'Dành cho tài xế và người giao hàng.'],
      plans: [
        [basic, 30, 45],
        [standard, 60, 88],
      ],
      switches: ['productsR2'],
    },
    {
      id: 'AAA-PA',
      insurer: 'AAA',
      name: ['Active Days', 'Sống năng động'],
      about: ['Running, football and gym included.', 'Bao gồm chạy bộ, bóng đá và tập gym.'],
      plans: [
        [standard, 50, 72],
        [advanced, 100, 139],
      ],
      switches: ['productsR2'],
    },
  ],
}

/**
 * These plans insure people but are marked nonHealthProducts, and that holds for the whole shelf.
 * The last product adds a switch of its own, which the other two do not state. The discount of 0.1
 * gives 85_500 for the row of 95 and 211_500 for the row of 235; both already end in two zeros, so
 * rounding leaves them as they are.
 */
const passengers: Shelf = {
  subCategoryId: '11',
  price: 'fixed',
  cover: 'passengers',
  switches: [
    'productsR2',
    'nonHealthProducts',
    'productIgnoreWaitingPeriod',
    'productValidateNextStepMotorbike',
  ],
  products: [
    {
      id: 'BLI-DP',
      insurer: 'BLI',
      name: ['Driver & Passengers', 'Người ngồi trên xe'],
      about: ['Every seat of a car with up to five seats.', 'Cho mọi chỗ ngồi trên xe đến năm chỗ.'],
      plans: [
        [basic, 10, 50],
        [standard, 20, 100],
        [advanced, 50, 250],
        [platinum, 100, 490],
      ],
    },
    {
      id: 'PTI-DP',
      insurer: 'PTI',
      name: ['Safe Seats', 'Ghế ngồi an toàn'],
      about: ['Children’s seats count as well.', 'Tính cả ghế của trẻ em.'],
      plans: [
        [silver, 20, 95],
        [gold, 50, 235],
        [platinum, 100, 460],
      ],
      discount: 0.1,
    },
    {
      id: 'AAA-DP',
      insurer: 'AAA',
      name: ['Car Companions', 'Bạn đồng hành'],
      about: ['Whoever sits beside you.', 'Cho bất cứ ai ngồi cạnh bạn.'],
      plans: [
        [standard, 30, 145],
        [advanced, 60, 285],
      ],
      switches: ['productNotShowExclusion'],
    },
  ],
}

/**
 * Each product states the ages at which somebody can be insured, because they differ: 18 to 60, 19
 * to 45, 18 to 65 and 20 to 45. The field is optional in the type, so the compiler will not
 * complain when a new product lacks it. Maternity replaces the cover of the shelf by its own. A
 * discount need not be a round tenth: 0.08 turns 790 into a premium of 726_800 and 1_390 into
 * 1_278_800, with a tag of 8%.
 */
const women: Shelf = {
  subCategoryId: '9',
  price: 'age',
  cover: 'woman',
  switches: [
    'productsR2',
    'productsCheckAgeShowFrom',
    'productsNeedPremiumBaseOnAge',
    'productsNeedValidateAgeOrGender',
    'productsNeedRider',
  ],
  products: [
    {
      id: 'LF01',
      insurer: 'AAA',
      name: ['Lady First', 'Ưu tiên phái đẹp'],
      about: [
        'A check-up every year, and care when it finds something.',
        'Khám sức khỏe mỗi năm và chăm sóc khi phát hiện bệnh.',
      ],
      plans: [
        [silver, 50, 290],
        [gold, 100, 560],
        [platinum, 250, 1_290],
      ],
      ages: [18, 60],
    },
    {
      id: 'SUCKHOE_BL02',
      insurer: 'BLI',
      name: ['Maternity', 'Thai sản'],
      about: [
        'From the first scan to the first week at home.',
        'Từ lần siêu âm đầu tiên đến tuần đầu sau sinh.',
      ],
      plans: [
        [standard, 20, 2_450],
        [advanced, 30, 3_550],
        [platinum, 45, 5_200],
      ],
      ages: [19, 45],
      cover: 'maternity',
    },
    {
      id: 'PVI-WC',
      insurer: 'PVI',
      name: ['Woman Care', 'Chăm sóc phụ nữ'],
      about: [
        'Hospital care with doctors who take their time.',
        'Chăm sóc y tế tận tâm dành riêng cho phụ nữ.',
      ],
      plans: [
        [silver, 80, 790],
        [gold, 150, 1_390],
      ],
      ages: [18, 65],
      discount: 0.08,
      switches: ['identityNeedImageNID'],
      riders: ['3'],
    },
    {
      id: 'VBI-WC',
      insurer: 'VBI',
      name: ['Mother & Child', 'Mẹ và bé'],
      about: ['The newborn is insured from day one.', 'Bé được bảo hiểm ngay từ ngày đầu.'],
      plans: [
        [standard, 100, 850],
        [advanced, 220, 1_690],
      ],
      ages: [20, 45],
    },
  ],
}

/**
 * Plan ids count rows and say nothing about the level of a plan. In the last product gold is
 * BMI-WO_1 and diamond BMI-WO_2, although other products have silver in first place. The middle
 * product is the one with a discount, which brings 420 and 820 down to 378_000 and 738_000.
 */
const womenCancer: Shelf = {
  subCategoryId: '15',
  price: 'fixed',
  cover: 'cancer',
  products: [
    {
      id: 'DODARAR',
      insurer: 'PVI',
      name: ['Eva', 'Eva'],
      about: ['Breast, cervix, ovaries and thyroid.', 'Vú, cổ tử cung, buồng trứng và tuyến giáp.'],
      plans: [
        [silver, 100, 310],
        [gold, 200, 610],
        [platinum, 300, 890],
      ],
    },
    {
      id: 'VBI-WO',
      insurer: 'VBI',
      name: ['Pink Ribbon', 'Dải ruy băng hồng'],
      about: ['A mammogram every second year.', 'Chụp nhũ ảnh hai năm một lần.'],
      plans: [
        [standard, 150, 420],
        [advanced, 300, 820],
      ],
      discount: 0.1,
    },
    {
      id: 'BMI-WO',
      insurer: 'BMI',
      name: ['Blossom', 'Nở hoa'],
      about: ['Reconstruction is part of the cover.', 'Bao gồm chi phí phẫu thuật tái tạo.'],
      plans: [
        [gold, 250, 720],
        [diamond, 500, 1_390],
      ],
    },
  ],
}

/**
 * Sub-category 5 stands before 4 here without harm, for plans.ts sorts the shelves by the list of
 * sub-categories. What counts is that a shelf is named at all, and just once: a second mention
 * would give a second set of offers under further plan numbers.
 */
export const people = [family, familyAccident, accident, passengers, women, womenCancer]
