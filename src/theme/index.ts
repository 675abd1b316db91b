export { Colors, type ColorName } from './colors'
export { FontFamilies, FontWeights } from './fonts'
export {
  DISTANT_LEFT_SIDE,
  IS_FONT_SCALE_DEVICE_DEFAUL,
  IS_WINDOW_LOW,
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
} from './screen'
export { Shadows } from './shadows'
export {
  DEFAULT_FONT_SIZE,
  DEFAULT_SIZE,
  fit,
  FontSizes,
  normalizeSize,
  PILL_RADIUS,
  Sizes,
  TOUCH_SIZE,
} from './sizes'
export { StateTone, Tone, type StateName, type ToneName } from './tone'
