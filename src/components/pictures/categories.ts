/*
 * Finds a category's picture by its id. An id that is missing or not in the table, such as 4, gets
 * `moreCategoryImg`, so callers need no fallback of their own.
 */
import {
  accidentCategoryImg,
  evaCategoryImg,
  familyCategoryImg,
  healthCategoryImg,
  lifeCategoryImg,
  moreCategoryImg,
  propertyCasualtyImg,
  travelCategoryImg,
} from '@/assets/image/category'

import { pick } from './pick'

const categories = {
  1: healthCategoryImg,
  2: familyCategoryImg,
  3: accidentCategoryImg,
  5: travelCategoryImg,
  6: evaCategoryImg,
  7: propertyCasualtyImg,
  8: lifeCategoryImg,
}

export const getCategoryImage = (categoryId: string | null | undefined) =>
  pick(categories, categoryId) ?? moreCategoryImg
