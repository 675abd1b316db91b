/*
 * Describes the page as two ordered lists of blocks, one per generation, and draws the list that
 * fits. Each block may bring a condition on the page; `Blocks` checks it on each redraw and the
 * content reads the contexts by itself, so no props are passed down. The order in a list is the
 * order on the screen.
 */
import { memo, type ComponentType } from 'react'

import { checkGeneralSetting } from '@/backend'
import { EffectiveDateNote } from '@/search'
import { GeneralSettingPropertyEnum as Setting, type GeneralSettingProperty } from '@/core/generalSetting'
import { coversShop } from '@/core/products'
import { useLanguage } from '@/i18n'

import { FinancialPlanComponent } from '../illustration/FinancialPlanComponent'
import { Additions } from './Additions'
import { AnswersGiven } from './AnswersGiven'
import { Conditions } from './Conditions'
import { NoPrice } from './NoPrice'
import { ConditionToJoin, EffectDateInfoSection, PlanDetailWarningAnnotation } from './notices'
import { OlderPlanCard } from './OlderPlanCard'
import { PlanCard } from './PlanCard'
import { usePlanPage, type PlanPage } from './PlanPage'

/** One part of the page, and when it is there. */
interface Block {
  Content: ComponentType
  /**
   * Without a condition the block is drawn whenever its list is.
   */
  isFor?: (page: PlanPage) => boolean
}

/**
 * Takes the setting first and the page later, so the lists can be built at load while the setting
 * is looked up on each redraw.
 */
const isIn =
  (setting: GeneralSettingProperty) =>
  ({ productId }: PlanPage) =>
    checkGeneralSetting(setting, productId)

const hasQuote = ({ quote }: PlanPage) => !!quote.plan

const Illustration = () => <FinancialPlanComponent rows={usePlanPage().quote.plan?.IllustrationInfo} />

const secondGeneration: readonly Block[] = [
  { Content: EffectiveDateNote, isFor: isIn(Setting.ProductsNeedDisplayTooltipEffectDate) },
  {
    Content: PlanDetailWarningAnnotation,
    isFor: ({ productId }) => coversShop(productId),
  },
  { Content: AnswersGiven },
  { Content: PlanCard },
  { Content: Illustration, isFor: ({ quote }) => !!quote.plan?.IllustrationInfo?.length },
  { Content: Additions, isFor: hasQuote },
  { Content: EffectDateInfoSection, isFor: isIn(Setting.ProductsNeedDisplayTooltipEffectDate) },
  { Content: ConditionToJoin, isFor: ({ configuration }) => !!configuration?.conditionToJoin },
  { Content: Conditions, isFor: hasQuote },
]

const firstGeneration: readonly Block[] = [{ Content: OlderPlanCard }]

// What changes on the page redraws only those who read it; another language redraws them all.
const still = (blocks: readonly Block[]) =>
  blocks.map(({ Content, isFor }) => {
    // It has no props, so under `memo` a redraw of `Blocks` stops here.
    const Still = () => {
      useLanguage()
      return <Content />
    }
    return { Content: memo(Still), isFor }
  })
/**
 * Wrapped once, at load. Wrapping during a render would make new component types each time, and
 * React would mount every block afresh and lose its state.
 */
const generations = { first: still(firstGeneration), second: still(secondGeneration) }

/** The page below its title, from top to bottom. */
export function Blocks() {
  const page = usePlanPage()
  if (page.isRefused) {
    return (
      <>
        <AnswersGiven />
        <NoPrice />
      </>
    )
  }
  // A skipped block leaves `false` in its place, so keys don't shift: `Additions` keeps key 5
  // whether or not `Illustration`, at 4, is drawn.
  return generations[page.isFirstGeneration ? 'first' : 'second'].map(
    ({ Content, isFor }, index) => (!isFor || isFor(page)) && <Content key={index} />,
  )
}
