/**
 * What happens on the line. `lost`: nobody can be called or call, as the exchange refuses the user or isn't reached.
 * `ended` comes for the latest call only.
 */
export type LineEvent = 'created' | 'ringing' | 'answered' | 'ended' | 'lost'

/** What the phone shows of a call while the user is elsewhere. */
export interface Notice {
  title: string
  text: string
}

export interface LineOptions {
  /** The user's extension at the exchange, and its password. */
  extension: string
  password: string
  /** Of the exchange, as `wss://…`. */
  address: string
  /** Under which the exchange knows its extensions; by default the host of its address. */
  domain?: string
  notice: Notice
  onEvent: (event: LineEvent) => void
}

/** A telephone within the app. */
export interface Line {
  /**
   * Calls as soon as the exchange knows the user, and ends a call that is on its way. Whoever wants to be heard has
   * allowed the microphone before.
   */
  call(number: string, headers: readonly string[]): void
  hangUp(): void
  setMuted(isMuted: boolean): void
  /** Through the loudspeaker, where the device has another way. */
  setLoud(isLoud: boolean): void
  /** Hangs up, and is reached by nobody any more. */
  close(): void
}
