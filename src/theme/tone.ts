import { Colors } from './colors'

/** The colours of the app by what they are for. Screens take these; the palette is for pictures and the kit. */
export const Tone = {
  text: Colors.Onion,
  /** Second lines, labels of rows. */
  quiet: Colors.Scorpion,
  /** What stands in an empty field. */
  hint: Colors.Nobel,
  /** `TiaMaria`, darker: it can be read in small letters on every ground. */
  link: '#C43C0A',
  amount: Colors.Orange,
  danger: Colors.Crimson,
  /** `VidaLocal`, darker for the same reason. */
  success: '#4B7416',

  /** Behind everything. */
  ground: Colors.SeashellPeach,
  /** Cards, sheets, fields. */
  surface: Colors.White,
  /** Within a card: what holds smaller cards, and a single tile. */
  tray: Colors.Derby,
  tile: Colors.SeashellOrangePeach,
  /** Between the rows of a card; on the ground `groundLine`. */
  line: Colors.Silver,
  groundLine: Colors.Negroni,

  /** What wants to be pressed, and the words on it. */
  accent: Colors.Coral,
  onAccent: Colors.White,
  disabled: Colors.Concrete,
  onDisabled: Colors.SilverChaliceSimilar,
} as const

export type ToneName = keyof typeof Tone

/** How a thing stands: the colour that tells it, and the ground of the words beside it. */
export const StateTone = {
  done: { mark: Colors.GreenToast, ground: Colors.Fetal },
  waiting: { mark: Colors.Orange, ground: Colors.SerenadeNext },
  refused: { mark: Colors.Red, ground: Colors.Pippin },
  over: { mark: Colors.Gray, ground: Colors.GallerySimilar },
} as const

export type StateName = keyof typeof StateTone
