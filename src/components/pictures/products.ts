/*
 * Finds a product's picture by its number, given as text. Anything but 1 to 6, null included, gets
 * the single health picture, so there is one to show for every input.
 */
import {
  accidentProductImg,
  breastCancerProductImg,
  criticalIllnessProductImg,
  employeeCareProductImg,
  motorbikeProductImg,
  singleHealthProductImg,
} from '@/assets/image/product'

import { pick } from './pick'

const products = {
  1: singleHealthProductImg,
  2: motorbikeProductImg,
  3: breastCancerProductImg,
  4: criticalIllnessProductImg,
  5: employeeCareProductImg,
  6: accidentProductImg,
}

export const getProductImage = (pictureNumber: string | null | undefined) =>
  pick(products, pictureNumber) ?? singleHealthProductImg
