import type { ComponentRef, RefObject } from 'react'
import type { View } from 'react-native'

export type Frame = RefObject<ComponentRef<typeof View> | null>

/** Whether something on a long page has come into sight, or nearly so; then it stays so. */
export type UseSeen = (frame: Frame) => boolean
