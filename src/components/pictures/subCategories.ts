/*
 * Finds a sub-category's picture by its id. Unlike `getCategoryImage` it has no fallback: an id
 * without an entry, such as 6 or 14, gives undefined, and the caller decides what to show then.
 */
import { carCtplImage } from '@/assets/image/ctpl-car'
import { familyAcidentIcon, scooterImg } from '@/assets/image/home'
import { singleHealthProductImg } from '@/assets/image/product'
import {
  cancerCareIcon,
  corporateIcon,
  criticalIllnessIcon,
  familyCareIcon,
  financeIcon,
  lifeIcon,
  mobileProtectionIcon,
  personalAccidentIcon,
  selfEmployeeProtectionIcon,
  uvlIcon,
  womanCareIcon,
} from '@/assets/image/sub-category'
import { familyTravelIcon, internationalTravelIcon } from '@/assets/image/travel'
import { nonCommercial } from '@/assets/image/vehicle'

import { pick } from './pick'

/**
 * Several ids share a picture, such as 2, 15 and 16, so an id can't be told from its picture. The
 * numeric keys are strings at run time, which is why the text '27' finds the entry 27.
 */
const subCategories = {
  1: singleHealthProductImg,
  2: cancerCareIcon,
  3: criticalIllnessIcon,
  4: personalAccidentIcon,
  5: familyAcidentIcon,
  7: scooterImg,
  8: mobileProtectionIcon,
  9: womanCareIcon,
  10: lifeIcon,
  11: nonCommercial,
  12: familyCareIcon,
  13: corporateIcon,
  15: cancerCareIcon,
  16: cancerCareIcon,
  19: familyTravelIcon,
  20: internationalTravelIcon,
  23: uvlIcon,
  24: nonCommercial,
  25: carCtplImage,
  26: mobileProtectionIcon,
  27: familyAcidentIcon,
  28: selfEmployeeProtectionIcon,
  29: scooterImg,
  30: financeIcon,
}

export const getSubCategoryImage = (subCategoryId: string | null | undefined) =>
  pick(subCategories, subCategoryId)

/**
 * The same function under a second name: a change to the table shows under both.
 */
export const getSubCategoryHomeIcon = getSubCategoryImage
