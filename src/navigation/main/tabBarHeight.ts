import { Platform } from 'react-native'

import { usePhoneEdges } from '@/components/edges'
import { SCREEN_HEIGHT } from '@/theme'

const IS_ANDROID = Platform.OS === 'android'
export const isHigh = SCREEN_HEIGHT > (IS_ANDROID ? 900 : 800)
const CONTENT_HEIGHT = isHigh && IS_ANDROID ? 80 : 65
/** High iPhones have no button: there the bar leaves room for the line that is pulled up instead. */
const LEAST_HEIGHT = isHigh && !IS_ANDROID ? 100 : 0

export const useTabBarHeight = () => Math.max(CONTENT_HEIGHT + usePhoneEdges().bottom, LEAST_HEIGHT)
