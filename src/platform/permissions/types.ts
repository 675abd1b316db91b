export type PermissionKind = 'camera' | 'photos' | 'microphone'

/** `denied`: not decided yet, the user may be asked. `blocked`: only the phone's settings can change it. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked'

export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionStatus>
  /** Asks the user where that is still possible. */
  request(kind: PermissionKind): Promise<PermissionStatus>
}
