export { ask } from './ask'
export { DownloadFileService, imageUrlToFile } from './downloads'
export * from './endPoints'
export * from './errors'
export * from './generalInformation'
export { requireSignIn, requireVietnamese } from './guards'
export {
  http,
  HttpServiceError,
  type BackendErrorBody,
  type BackendReason,
  type HttpResult,
  type RequestOptions,
} from './http'
export { answerOf, notSent, type Answer } from './http/answer'
export { refreshToken } from './http/refreshToken'
export { getGaps, getRequestLog, noteGap, type RequestEntry } from './http/requestLog'
export * from './insurers'
export {
  holdMasterData,
  type CarBrand,
  type District,
  type Insurer,
  type MasterRecord,
  type PhoneBrand,
  type Province,
  type WaitingPeriodGroup,
  type Ward,
} from './masterData'
export { loader } from './loader'
export { loadOrTell } from './loadOrTell'
export { pathTo, pathToFile } from './path'
export { PERMISSION_TYPE, PermissionsSettingService } from './permissions'
export * from './productRules'
export {
  codeOf,
  isDenial,
  isRefusal,
  reactToFailure,
  reasonOf,
  RefusalCode,
  showFailure,
  showRefusal,
  showSystemError,
} from './refusals'
export * from './settings'
export { saveBase64ImageToAlbum, shareText, shareToEmail, shareToFile } from './sharing'
export { storedFile } from './storedFile'
