/*
 * Chooses the notes shown on a plan's card and hands each to PlanNote for drawing. A fixed table
 * pairs each text with a test on the plan and on the travel type, which is read from the answers
 * stored for the plan's sub-category. The gift mark asks the store instead, and the discount lines
 * need nothing but the plan's tags.
 */
import { selectTold } from '@/answers'
import { checkGeneralSetting } from '@/backend'
import { giftBoxSmallImg } from '@/assets/image/gift-box'
import { employeesProtectionIcon } from '@/assets/image/icon'
import { roadSideIcon } from '@/assets/image/road-side'
import type { PictureHandle } from '@/components'
import { GeneralSettingPropertyEnum } from '@/core/generalSetting'
import { coversShop, ProductIdEnum } from '@/core/products'
import { useRootSelector } from '@/core/state'
import { TravelTypeEnum } from '@/core/travel'
import { bold, fill, I18n, type TextKey } from '@/i18n'
import { PlanSelectors } from '@/plan'
import type { ListedPlan } from '../quotes/quotes'

import { PlanNote } from './PlanNote'

interface Note {
  /**
   * Serves as the React key too, so notes that can stand on one card need different texts.
   */
  text: TextKey
  applies: (plan: ListedPlan, travelType: string | undefined) => boolean
  icon?: PictureHandle
  iconWidth?: number
  /** Matters only in the product's own list. */
  isForOwnList?: boolean
}

const notes: readonly Note[] = [
  {
    text: 'ageLimitForChildren114YearsOld',
    // As long as no trip has been told, travelType is undefined and this note stays away.
    applies: ({ productId }, travelType) =>
      productId === ProductIdEnum.TRAVEL_EASY && travelType === TravelTypeEnum.FAMILY,
    isForOwnList: true,
  },
  {
    text: 'protectMerchantOwnersAndEmployees',
    applies: ({ productId }) => coversShop(productId),
    icon: employeesProtectionIcon,
  },
  {
    text: 'RoadSideAssistance',
    applies: ({ productId }) => productId === ProductIdEnum.MSIG_CTPL,
    icon: roadSideIcon,
    iconWidth: 38,
  },
  {
    text: 'theProductRequiresGuidanceFromAnDIRiziveAgent',
    applies: ({ productId }) =>
      checkGeneralSetting(GeneralSettingPropertyEnum.ProductsOnlyForZUZIvuro, productId),
  },
]

interface PlanNotesProps {
  plan: ListedPlan
  isInOwnList: boolean
}

/** What is particular to some products. */
export function PlanNotes({ plan, isInOwnList }: PlanNotesProps) {
  const travelType = useRootSelector(selectTold(plan.subCategoryId)).trip?.travelType
  // Both conditions must hold: outside the product's own list a note with isForOwnList is dropped
  // even if it applies. Those left keep the order of the table.
  return notes
    .filter(({ applies, isForOwnList }) => (isInOwnList || !isForOwnList) && applies(plan, travelType))
    .map(({ text, icon, iconWidth }) => (
      <PlanNote key={text} icon={icon} iconWidth={iconWidth} html={I18n[text]} />
    ))
}

/** Marks a plan that comes with a second one for free. */
export function GiftMark({ plan }: { plan: ListedPlan }) {
  const hasOffer = useRootSelector((state) =>
    PlanSelectors.plansB1G1Selector(state).some(
      ({ getPlanId, getProductId }) => getPlanId === plan.planId && getProductId === plan.productId,
    ),
  )
  // An undefined style brings in PlanNote's default, so the gift keeps its coloured box; the empty
  // object given by DiscountLines replaces that default and leaves a bare row.
  return hasOffer && <PlanNote icon={giftBoxSmallImg} html={bold(I18n.buy1Get1)} style={undefined} />
}

/** A line for each discount that the plan's tags announce. */
export const DiscountLines = ({ tags }: Pick<ListedPlan, 'tags'>) =>
  (tags ?? []).map(({ tagId, tagValue }) =>
    tagValue ? (
      <PlanNote
        key={tagId}
        html={fill(I18n.percentDiscountOnPremiumFee, { '{%n%}': bold(tagValue) })}
        style={{}}
      />
    ) : null,
  )
