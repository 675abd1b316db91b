import { businesses } from '../businesses.ts'

const lang = (en: string, vi: string) => ({ lang: { en: { text: en }, vi: { text: vi } } })
const option = (id: string, en: string, vi: string) => ({ id, name: lang(en, vi) })

const period = (Id: string, years: number) => ({
  Id,
  Description: `${years} years`,
  VN_Description: `${years} năm`,
})

const card = (productId: string, cardType: 'directBilling' | 'insuranceCard', colors: [string, string]) => ({
  productId,
  cardType,
  startColor: colors[0],
  endColor: colors[1],
  companyNameFrontSide: { en: 'BAO MINH INSURANCE', vi: 'BẢO HIỂM BẢO MINH' },
  cardNameFistRow: { en: 'HEALTH', vi: 'THẺ BẢO HIỂM' },
  cardNameSecondRow: { en: 'INSURANCE CARD', vi: 'SỨC KHỎE' },
  companyNameBackSide: { en: 'BAO MINH INSURANCE', vi: 'BẢO HIỂM BẢO MINH' },
  insuranceCompanyAddress: {
    en: '10 Test Street, Ho Chi Minh City',
    vi: '10 đường Thử Nghiệm, TP. Hồ Chí Minh',
  },
  insuranceCompanyHotline: '1900 0000',
  bottomTitleBackSide: {
    en: 'Show this card and your identity card at the hospital',
    vi: 'Xuất trình thẻ này cùng CCCD tại bệnh viện',
  },
  hospitalListPdfLink: 'hospitals/direct-billing.pdf',
  userManualLink: '{origin}/claim-portal/cards',
})

/** What policies, their pages and their cards read. */
export default {
  faqUrls: { crackedScreen: '{origin}/claim-portal/answers' },
  insuredPeriodJson: [period('1', 10), period('2', 15), period('3', 20)],
  eCardConfiguration: [
    card('VBI-FH', 'directBilling', ['#D8602B', '#8C2F0B']),
    card('30003', 'directBilling', ['#D8602B', '#8C2F0B']),
    card('30005', 'insuranceCard', ['#439800', '#016830']),
  ],
  eCardRelationship: [
    option('0', 'All', 'Tất cả'),
    option('1', 'Me', 'Tôi'),
    option('2', 'Spouse', 'Vợ/Chồng'),
    option('3', 'Child', 'Con'),
    option('10', 'Parent', 'Cha mẹ'),
  ],
  typesOfBusiness: businesses.map(({ id, name }) => option(id, ...name)),
}
