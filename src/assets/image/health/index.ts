// Written by scripts/pictures/draw.mjs.
export { default as declareHealthCheckList } from './declare-health-check-list.svg'
export { default as declareHealthCheckListInfo } from './declare-health-check-list-info.svg'
