export { ClaimQuestionTypeEnum, type Language, type OfflineSettingState } from './fields'
export { withOverlay } from './overlay'
export { popupFlag } from './popupFlag'
export { remoteDefaults, remoteDocument, remoteFlag, remoteText, type RemoteKey } from './remoteValues'
export {
  OfflineSettingSelector,
  type ECardConfiguration,
  type FaqCategory,
  type FaqQuestion,
  type InBothLanguages,
  type SeatRider,
  type VehicleSection,
} from './selectors'
export { OfflineSettingService } from './service'
