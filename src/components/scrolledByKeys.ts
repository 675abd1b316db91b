import { Platform } from 'react-native'

/** For what scrolls and may hold nothing to press: a browser's keys scroll only what has the focus. */
export const scrolledByKeys = Platform.OS === 'web' ? ({ tabIndex: 0 } as const) : undefined
