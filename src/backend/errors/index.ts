export { handleBackendError, showUIBackendError, tellThatDocumentIsToCome } from './reactions'
export { BackEndErrorEnum, type BackEndError } from './reasons'
