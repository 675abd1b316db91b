export { convertPolicyCards } from './cards'
export { DocumentEnum, getTitleOfPolicyDocumentType } from './documents'
export {
  AgentTypeEnum,
  PolicySelectors,
  updatePolicies,
  type PolicyRecord,
  type PolicyStageLists,
} from './state'
