export { ToolTipEffectDateInfo } from './cards/EffectiveDateNote'
export { PlanCard } from './cards/PlanCard'
export { cardFor } from './cards/variants'
