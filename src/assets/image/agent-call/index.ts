// Written by scripts/pictures/draw.mjs.
export { default as agentCallCenterIcon } from './agent-call-center-icon.svg'
export { default as backgroundButtonAgentCallCenter } from './background-button-agent-call-center.svg'
export { default as backgroundCallIcon } from './background-call-icon.svg'
