export { changeUser, setSurely } from './change'
export { preloadImageService } from './preload'
export { GeneralInformationService, type IdentityPicture } from './service'
export {
  GeneralInformationSelectors,
  ID_OTHER_OPTION_OCCUPATION,
  type OpenApplication,
  type UserProfile,
} from './state'
