import { ProductIdEnum } from '../products'

export { PreloadImageService, type TermsDocuments } from './PreloadImageService'

/** The products whose terms lie in the app as pictures. */
export const TNC_LOCAL_ASSETS_FOR_PRODUCTS: readonly string[] = [
  ProductIdEnum.SH,
  ProductIdEnum.HCA,
  ProductIdEnum.PAD,
  ProductIdEnum.PERSONAL_HEALTH,
  ProductIdEnum.VODADEDA,
]
