export { addressRows } from './fields/addresses'
export { validateNID } from './fields/nationalIds'
export { SignByCode } from './fields/signatures'
export { EnrolmentHeader } from './components/EnrolmentHeader'
export { issuePolicyCheck, type IssuedPolicy } from './journey/requests'
export {
  giveUp,
  goOnAfterIdentity,
  goOnWithHeld,
  openHeldStage,
  RegisterFlowService,
} from './journey/service'
export { leaveJourney, openProductList } from './journey/wayBack'
export { application, currentJourney, useJourney } from './journey/state'
export { addStages } from './stages/table'
export { isSamePerson, scanCard, type Card } from './identity/card'
export { identifyHolder } from './identity/identify'
export { ScannedCard } from './identity/ScannedCard'
