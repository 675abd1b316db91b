/*
 * Checks which pictures become items, and what an item holds when its plan is found and when it
 * isn't.
 */
import { I18n } from '@/i18n'

import { cookDataSliderBanner } from './banners'

const plan = {
  planId: 'P1',
  productId: 'HCA',
  insurerKey: 'BMI',
  subCategoryId: '1',
  productNameEn: 'Health',
}
/**
 * `findPlan` doesn't know "gone", so the second picture stays but its action gets an empty id.
 */
const images = [
  { id: 1, planId: 'P1', productId: 'HCA', imageLinkEN: 'en.png', imageLinkVN: 'vn.png', deepLink: 'app/a' },
  { id: 2, planId: 'gone' },
]
/**
 * Both banners share the pictures, so without the filter by type there would be four items instead
 * of two.
 */
const banners = {
  sliderBanner: [
    { id: 7, type: 'Hero Banner', bannerImageEntities: images },
    { id: 8, type: 'Product Banner', bannerImageEntities: images },
  ],
}
const findPlan = (planId?: string) => (planId === 'P1' ? plan : undefined)

test('each picture of the banners asked for leads to its plan', () => {
  I18n.setLanguage('en')
  const items = cookDataSliderBanner(banners, 'Hero Banner', findPlan)
  expect(items).toMatchObject([
    {
      bannerId: 7,
      imageLink: 'en.png',
      productName: 'Health',
      actionData: { data: { id: 'P1', deepLink: 'app/a', metadata: { insurerName: 'Bao Minh' } } },
    },
    { imageId: 2, actionData: { data: { id: '', metadata: { insurerName: '' } } } },
  ])
})

// A missing list counts as an empty one.
test('nothing is shown as long as no banners are published', () => {
  expect(cookDataSliderBanner({}, 'Hero Banner', findPlan)).toEqual([])
})
