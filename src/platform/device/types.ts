export interface Device {
  /** The same at every start, and another on every phone. */
  uniqueId: string
  /** The maker's mark of the model, such as "iPhone15,2". */
  hardwareId: string
  modelName: string
  /** The two systems the backend knows. */
  systemName: 'android' | 'ios'
  appVersion: string
  buildNumber: string
  /** Whether the iOS rules for sizes and behaviour hold. */
  isIOS: boolean
}
