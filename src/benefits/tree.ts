import { groupBy } from '@/core/lists'
import type { PlanBenefit } from '@/plan'

type List<Item> = readonly Item[] | null | undefined

/** A benefit with its parts, and these with theirs. */
export interface BenefitNode extends PlanBenefit {
  children: BenefitNode[]
}

const TOP = 'NA'
const LEVELS_BELOW = 2

export const isTopBenefit = ({ ParentBenefit }: PlanBenefit) => ParentBenefit === TOP

/** Finds the parts of each benefit of a list. */
function getChildrenOfWhatsIncluded(benefits: List<PlanBenefit>) {
  const families = groupBy(benefits, ({ ParentBenefit }) => ParentBenefit)
  const partsOf = new Map(families.map((parts) => [parts[0]?.ParentBenefit, parts]))
  return (code: string | undefined) => (code && partsOf.get(code)) || []
}

/** The benefits that aren't parts of others, in the order of the list. */
export function growTree(benefits: List<PlanBenefit>): BenefitNode[] {
  const partsOf = getChildrenOfWhatsIncluded(benefits)
  const grow = (benefit: PlanBenefit, levels: number): BenefitNode => ({
    ...benefit,
    children: levels ? partsOf(benefit.BenefitCode).map((part) => grow(part, levels - 1)) : [],
  })
  return (benefits ?? []).filter(isTopBenefit).map((benefit) => grow(benefit, LEVELS_BELOW))
}

/** How many benefits and parts there are. */
export const countNodes = (nodes: readonly BenefitNode[]): number =>
  nodes.reduce((count, { children }) => count + 1 + countNodes(children), 0)
