/*
 * Finds the picture of a benefit group; an id other than 2 or 11 gives undefined.
 */
import { financialBenefit, insuranceBenefitImg } from '@/assets/image/group-benefit'

import { pick } from './pick'

const groups = { 2: insuranceBenefitImg, 11: financialBenefit }

export const getGroupBenefitImg = (groupId: string | null | undefined) => pick(groups, groupId)
