/*
 * Gathers the choices and cards that go with policies. The cards are derived from the catalogue:
 * shelves with the switch nonHealthProducts are dropped, and cardOf turns each product on the
 * others into a card. Only the shelf's own switches decide this, not those of a product.
 */
import { businesses } from '../businesses.ts'
import { placeOf, shelves } from '../catalogue/plans.ts'
import type { Product, Shelf } from '../catalogue/product.ts'
import { insurers } from '../insurers.ts'

const lang = (en: string, vi: string) => ({ lang: { en: { text: en }, vi: { text: vi } } })
/**
 * Takes English before Vietnamese; typesOfBusiness spreads its name pairs into these parameters,
 * so they must keep that order.
 */
const option = (id: string, en: string, vi: string) => ({ id, name: lang(en, vi) })

/**
 * The English text is a plural, which fits periods of more than one year.
 */
const period = (Id: string, years: number) => ({
  Id,
  Description: `${years} years`,
  VN_Description: `${years} năm`,
})

/**
 * A string, because it is compared strictly with the subCategoryId of a shelf.
 */
const FAMILY_HEALTH = '12'

/** Hospitals send the bill for treatments to those who insure families; others pay it back. */
function cardOf(product: Product, { subCategoryId }: Shelf) {
  const { categoryNameEn, categoryNameVi } = placeOf(subCategoryId)
  // An insurer without an entry gets empty names. The hotline further down counts from the
  // insurer's place among the keys, the first ending in 10, so reordering insurers changes the
  // numbers on the cards.
  const [en, vi] = insurers[product.insurer] ?? ['', '']
  const company = { en: en.toUpperCase(), vi: vi.toUpperCase() }
  const isDirect = subCategoryId === FAMILY_HEALTH
  const [startColor, endColor] = isDirect ? ['#D8602B', '#8C2F0B'] : ['#439800', '#016830']
  return {
    productId: product.id,
    cardType: isDirect ? 'directBilling' : 'insuranceCard',
    startColor,
    endColor,
    companyNameFrontSide: company,
    cardNameFistRow: { en: categoryNameEn.toUpperCase(), vi: 'THẺ BẢO HIỂM' },
    cardNameSecondRow: { en: 'INSURANCE CARD', vi: categoryNameVi.toUpperCase() },
    companyNameBackSide: company,
    insuranceCompanyAddress: { en: 'Ho Chi Minh City', vi: 'Thành phố Hồ Chí Minh' },
    insuranceCompanyHotline: `1900 00${Object.keys(insurers).indexOf(product.insurer) + 10}`,
    bottomTitleBackSide: isDirect
      ? {
          en: 'Show this card and your NID/Citizen Card at the hospital',
          vi: 'Xuất trình thẻ này cùng CMND/CCCD tại bệnh viện',
        }
      : {
          en: 'Keep the bills of the hospital for your claim',
          vi: 'Giữ hóa đơn viện phí để yêu cầu bồi thường',
        },
    hospitalListPdfLink: 'hospitals/direct-billing.pdf',
    userManualLink: '{origin}/claim-portal/cards',
  }
}

/** What policies, their pages and their cards read. */
export default {
  faqUrls: { crackedScreen: '{origin}/claim-portal/answers' },
  insuredPeriodJson: [period('1', 10), period('2', 15), period('3', 20)],
  eCardConfiguration: shelves
    .filter(({ switches }) => !switches?.includes('nonHealthProducts'))
    .flatMap((shelf) => shelf.products.map((product) => cardOf(product, shelf))),
  eCardRelationship: [
    option('0', 'All', 'Tất cả'),
    option('1', 'Me', 'Tôi'),
    option('2', 'Spouse', 'Vợ/Chồng'),
    option('3', 'Child', 'Con'),
    option('10', 'Parent', 'Cha mẹ'),
  ],
  typesOfBusiness: businesses.map(({ id, name }) => option(id, ...name)),
}
