export { handleBackendError, showUIBackendError } from './reactions'
export { BackEndErrorEnum, type BackEndError } from './reasons'
