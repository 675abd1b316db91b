export { handleBackendError, onJourneyProcess, showUIBackendError } from './reactions'
export { BackEndErrorEnum, type BackEndError } from './reasons'
