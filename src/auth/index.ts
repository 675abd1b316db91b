export type { MPinChecked, Registered, UserData, UserDevice } from './answers'
export { AuthenticationService } from './service'
