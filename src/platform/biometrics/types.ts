export type BiometricKind = 'face' | 'fingerprint'

export interface BiometricSensor {
  kind?: BiometricKind
  /** `notEnrolled`: there is a sensor, but the phone knows no face or finger yet. */
  state: 'ready' | 'notEnrolled' | 'notAvailable'
}

export interface BiometricPrompt {
  title: string
  reason: string
  description: string
  cancelText: string
}

export type BiometricResult = 'passed' | 'failed' | 'cancelled' | 'notAvailable'

export interface Biometrics {
  getSensor(): Promise<BiometricSensor>
  /** The system's own prompt, without the way round it by the phone's code. */
  prompt(texts: BiometricPrompt): Promise<BiometricResult>
  /** Where the user teaches the phone a face or a finger. */
  openSettings(): Promise<boolean>
}
