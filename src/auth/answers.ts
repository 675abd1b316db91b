import type { Tokens } from '@/core/session'

export interface Success {
  success?: boolean
}

export interface CodeRequested extends Success {
  /** The number belongs to a user, who signs in by mPIN: no code was sent. */
  isMpinSet?: boolean
  /** Wrong mPIN entries so far; at 5 the mPIN is locked. */
  mpinCounter?: number
}

export interface SocialSignedIn extends Success, Partial<Tokens> {
  /** Stands for an account whose owner hasn't registered yet. */
  providerKey?: string
}

/** What is known of a newcomer from an employer or an earlier policy. */
export interface UserData {
  name?: string | null
  email?: string | null
  gender?: string | null
  leadType?: string | null
  companyName?: string | null
  isKycCompleted?: boolean | null
}

export interface Registered extends Success, Partial<Tokens> {
  isMpinSet?: boolean
  userData?: UserData | null
}

export interface CodeChecked extends Success {
  accessToken?: string
}

/** With a proved number comes the token in whose name the next steps are asked for. */
export const isProved = <Data extends CodeChecked>(
  data: Data | undefined,
): data is Data & { accessToken: string } => !!data?.success && !!data.accessToken

export interface MPinChecked extends Partial<Tokens> {
  mpinMatched?: boolean
  mpinCounter?: number | null
  /** Only told when the check went by phone number. */
  biometricLogin?: boolean
}

export interface UserDevice {
  id: string
  name: string
  addedDate: string
}
