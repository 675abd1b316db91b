export { ContinueButton, createStages } from './createStages'
export type { ContinueProps, StageRow, Step } from './table'
