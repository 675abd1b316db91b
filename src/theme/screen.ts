import { Dimensions, PixelRatio, Platform } from 'react-native'

// Everything here is read once: the app keeps the measures it started with.
const appWindow = Dimensions.get('window')

/** The browser draws the app as iOS does. */
export const isDrawnLikeIos = Platform.OS !== 'android'

/** In a wide browser window the app is a column of a phone's width. */
const WIDEST_COLUMN = 430

export const SCREEN_WIDTH = Platform.OS === 'web' ? Math.min(appWindow.width, WIDEST_COLUMN) : appWindow.width
export const SCREEN_HEIGHT = appWindow.height

/** No phone's window is narrower, but for one whose browser enlarges the page. */
const NARROWEST_PHONE = 320
/** How much larger words may be than the screens are drawn for. */
const MOST_GROWTH = 1.15

/** The width by which words are sized: users who enlarge a page in the browser want them larger. */
export const WORDS_WIDTH =
  Platform.OS === 'web'
    ? Math.max(SCREEN_WIDTH, Math.min(NARROWEST_PHONE, SCREEN_WIDTH * MOST_GROWTH))
    : SCREEN_WIDTH

/**
 * Small phones, and a phone's browser with its own bars: what only adorns a screen makes room. All sizes grow with the
 * width, so a wide window needs more height.
 */
export const IS_WINDOW_LOW = SCREEN_HEIGHT / SCREEN_WIDTH < 700 / 390

/** What stays uncovered beside the drawer. */
export const DISTANT_LEFT_SIDE = 39

export const IS_FONT_SCALE_DEVICE_DEFAUL = PixelRatio.getFontScale() > 1
