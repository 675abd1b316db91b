import { type Banner, flashBanners, heroBanners } from '../data/banners.ts'
import { offers } from '../data/catalogue/plans.ts'
import { excludedHospitals } from '../data/hospitals.ts'
import { productPaper } from '../data/papers.ts'
import { winners } from '../data/renewals.ts'
import { plain, refuse, type Routes } from '../feature.ts'

// The drawing needs fonts and a hundred motifs: it is loaded with the first banner.
const pictures = () => import('../../scripts/pictures/banners.mjs')

const inLanguage = ({ thing, title, lines }: Banner, language: string) => {
  const pick = ([en, vi]: Banner['title']) => (language === 'en' ? en : vi).split(';')
  return { thing, title: pick(title), lines: pick(lines) }
}

const picture = (drawn: string) => plain(drawn, { 'content-type': 'image/svg+xml' })

const routes: Routes = {
  'GET /resources/banners/:language/:name': async ({ params }) => {
    const { language = '', name = '' } = params
    const { heroBanner, flashBanner } = await pictures()
    const [hero, flash] = [heroBanners[name], flashBanners[name]]
    if (hero) return picture(heroBanner(inLanguage(hero, language)))
    if (flash) return picture(flashBanner(inLanguage(flash, language)))
    throw refuse(404, 'DOCUMENT_NOT_FOUND(404004)')
  },

  'GET /resources/product-banners/:thing': async ({ params }) =>
    picture((await pictures()).productBanner(params.thing)),

  'GET /resources/campaigns/lottery-winners.png': async () =>
    picture((await import('../../scripts/pictures/winners.mjs')).winnersPage(winners)),

  // What a banking app shows while somebody pays by the code of the bill.
  'GET /resources/static/payment-instruction/:name': async ({ params: { name = '' } }) => {
    const { codeGuide, phoneGuide } = await import('../../scripts/pictures/guides.mjs')
    const [bank, scan, content, transfer] = name.includes('-en-')
      ? ['My bank', 'Scan QR code', 'Transfer content', 'Transfer']
      : ['Ngân hàng', 'Quét mã QR', 'Nội dung chuyển khoản', 'Chuyển khoản']
    const isFirst = name.endsWith('-1.png')
    return picture(
      isFirst
        ? phoneGuide(bank, scan, { name: 'qr' })
        : codeGuide(bank, content, transfer, { code: 'TT HD TAV0618' }),
    )
  },

  'GET /resources/hospitals/excluded': async () => {
    const { termsPage } = await import('../../scripts/pictures/terms.mjs')
    const parts = Object.entries(excludedHospitals).map(([heading, sentences]) => ({ heading, sentences }))
    const words = { title: 'Bệnh viện loại trừ', page: '' }
    return picture(termsPage({ product: 'Hospitals that are not covered', words, parts, pages: 1 }, 1))
  },

  'GET /resources/tnc/:productId/:language/:page': async ({ params }) => {
    const { english, vietnamese, termsPage } = await import('../../scripts/pictures/terms.mjs')
    const offer = offers.find(({ plan }) => plan.productId === params.productId)
    if (!offer) throw refuse(404, 'PRODUCT_NOT_FOUND(404007)')
    const { language = '' } = params
    const isEnglish = language === 'en'
    const document = {
      product: offer.product.name[isEnglish ? 0 : 1],
      words: isEnglish ? english : vietnamese,
      parts: productPaper(offer, 'TermsAndConditions', language)?.parts,
      pages: 3,
    }
    return picture(termsPage(document, Number(params.page)))
  },
}

export default routes
