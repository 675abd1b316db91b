export type { Answer, MPinChecked, Registered, UserData, UserDevice } from './answers'
export { AuthenticationService } from './service'
