import { PixelRatio } from 'react-native'

import { isDrawnLikeIos, SCREEN_WIDTH, WORDS_WIDTH } from './screen'

/** The width for which design values are drawn. */
const DESIGN_WIDTH = 320
const ANDROID_CORRECTION = 2

/**
 * Turns a design value into whole layout units of this screen. What is there in the design never vanishes:
 * only 0 gives 0.
 */
export function normalizeSize(size: number, width = SCREEN_WIDTH) {
  if (size === 0) return 0
  const scaled = Math.round(PixelRatio.roundToNearestPixel((size * width) / DESIGN_WIDTH))
  const drawn = isDrawnLikeIos ? scaled : scaled - ANDROID_CORRECTION
  return size > 0 ? Math.max(1, drawn) : drawn
}

export const DEFAULT_FONT_SIZE = isDrawnLikeIos ? 14 : 16
export const DEFAULT_SIZE = 16

/** Headlines are large enough for everybody. */
const LARGEST_GROWING = 24
const wordSize = (size: number) => normalizeSize(size, size > LARGEST_GROWING ? SCREEN_WIDTH : WORDS_WIDTH)

export const FontSizes = {
  Smallest: wordSize(0.3125 * DEFAULT_FONT_SIZE),
  SmallestNext: wordSize(0.375 * DEFAULT_FONT_SIZE),
  ExtraSmall: wordSize(0.5 * DEFAULT_FONT_SIZE),
  ExtraSmallNext: wordSize(0.5625 * DEFAULT_FONT_SIZE),
  XSmall: wordSize(0.625 * DEFAULT_FONT_SIZE),
  Smaller: wordSize(0.6875 * DEFAULT_FONT_SIZE),
  Small: wordSize(0.75 * DEFAULT_FONT_SIZE),
  SmallNext: wordSize(0.8125 * DEFAULT_FONT_SIZE),
  LessNormal: wordSize(0.9375 * DEFAULT_FONT_SIZE),
  Normal: wordSize(DEFAULT_FONT_SIZE),
  SemiLarge: wordSize(1.125 * DEFAULT_FONT_SIZE),
  Large: wordSize(1.25 * DEFAULT_FONT_SIZE),
  ExtraLarge: wordSize(1.5 * DEFAULT_FONT_SIZE),
  Huge: wordSize(2 * DEFAULT_FONT_SIZE),
  ExtraHuge: wordSize(2.5 * DEFAULT_FONT_SIZE),
  Regular: wordSize(14),
  Header: wordSize(16),
  Title: wordSize(18),
  H6: wordSize(20),
  H5: wordSize(24),
  H4: wordSize(34),
  H3: wordSize(48),
  H2: wordSize(60),
  H1: wordSize(96),
} as const

export const Sizes = {
  Zero: 0,
  Point: normalizeSize(1),
  Thin: normalizeSize(2),
  ExtraLight: normalizeSize(4),
  Light: normalizeSize(6),
  Regular: normalizeSize(8),
  RegularNext: normalizeSize(10),
  Medium: normalizeSize(12),
  MediumNext: normalizeSize(15),
  SemiLarge: normalizeSize(DEFAULT_SIZE),
  SemiLargeNext: normalizeSize(20),
  Large: normalizeSize(24),
  ExtraLarge: normalizeSize(32),
  Wide: normalizeSize(40),
  LightWide: normalizeSize(48),
  LightWider: normalizeSize(56),
  ExtraWide: normalizeSize(64),
  ExtraWider: normalizeSize(104),
  Baseline: normalizeSize(8),
  NextExtraWider: normalizeSize(115),
  SimilarNextExtraWider: normalizeSize(136),
} as const

/** The width of the drawings of the app's look. */
const DRAWING_WIDTH = 390

/** Turns a measure taken from a drawing into one of this screen. */
export function fit(size: number) {
  return PixelRatio.roundToNearestPixel((size * SCREEN_WIDTH) / DRAWING_WIDTH)
}

/** Rounds the ends of whatever is no higher than a button. */
export const PILL_RADIUS = 33

/** The least that a finger finds without looking twice. */
export const TOUCH_SIZE = 44
