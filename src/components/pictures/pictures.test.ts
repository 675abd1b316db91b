/*
 * Checks which picture each lookup gives for known codes, unknown ones and none at all. The
 * picture modules are replaced by proxies that answer with the name asked for, so a case can
 * compare a picture with the name of its import. The `constructor` case holds `pick` to the
 * table's own entries: a plain property read would find the one every object inherits.
 */
import type { PictureHandle } from '../Picture'
import { getPlanDetailsIcon } from './benefits'
import { getCategoryImage } from './categories'
import { getPartnerLogoImage } from './insurers'
import { getPaymentMethodImage } from './paymentMethods'
import { getSubCategoryImage } from './subCategories'

/** A module whose pictures are their own names. */
function mockPictures() {
  // `__esModule` must answer true, so that the import helpers take the proxy for an ES module and
  // read the names straight from it.
  return new Proxy({}, { get: (_, name) => name === '__esModule' || name })
}
// Jest lifts these calls above the imports. Their factories may use `mockPictures` because its
// name begins with `mock`, and can call it that early because a function declaration is hoisted.
jest.mock('@/assets/image/category', () => mockPictures())
jest.mock('@/assets/image/home', () => mockPictures())
jest.mock('@/assets/image/icon/plan-details', () => mockPictures())
jest.mock('@/assets/image/insurer-logo', () => mockPictures())
jest.mock('@/assets/image/payment-logo', () => mockPictures())

test.each<[PictureHandle | undefined, string | undefined]>([
  [getCategoryImage('5'), 'travelCategoryImg'],
  [getCategoryImage('4'), 'moreCategoryImg'],
  [getCategoryImage('constructor'), 'moreCategoryImg'],
  [getSubCategoryImage('27'), 'familyAcidentIcon'],
  [getSubCategoryImage('6'), undefined],
  [getSubCategoryImage(undefined), undefined],
  [getPartnerLogoImage('MSIG', '10016'), 'msigCTPLLogo'],
  [getPartnerLogoImage('MSIG', '10014'), 'msigLogo'],
  [getPartnerLogoImage('MSIG'), 'msigLogo'],
  [getPartnerLogoImage('BMI', '10016'), 'baoMinhLogo'],
  [getPartnerLogoImage('bmi'), undefined],
  [getPlanDetailsIcon('BAG_DELAY'), 'planDetailsC0000908Icon'],
  [getPlanDetailsIcon('C0001630'), 'planDetailsC0001633Icon'],
  [getPlanDetailsIcon('C9'), 'planDetailsDefaultNotFoundIcon'],
  [getPaymentMethodImage('vpTransfer'), 'qrbankLogo'],
  [getPaymentMethodImage('diRiziveCardExtend'), undefined],
])('%s stands for the code', (picture, expected) => expect(picture).toBe(expected))
