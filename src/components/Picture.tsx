import { Image, type ImageProps } from 'expo-image'
import { useState } from 'react'
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native'

import { isEqual } from '@/core/equal'
import { fit } from '@/theme'

/** What the modules of `@/assets/image` export, or a picture from elsewhere as `{ uri }`. */
export type PictureHandle = ImageSourcePropType

interface PictureProps {
  /** Without one the place stays free. */
  source: PictureHandle | null | undefined
  /** Width and height as drawn; both grow with the screen. A style may give other measures. */
  size?: number
  width?: number
  height?: number
  /** What the picture tells. Without it the picture is decoration, and screen readers pass over it. */
  label?: string
  contentFit?: 'contain' | 'cover' | 'fill'
  /** Loads before the others. */
  isUrgent?: boolean
  style?: StyleProp<ImageStyle>
}

/** A picture. It has its room from the start, so nothing jumps when it arrives. */
export function Picture({
  source,
  size = 24,
  width = size,
  height = size,
  label,
  contentFit = 'contain',
  isUrgent,
  style,
}: PictureProps) {
  return (
    <Image
      source={useSame(source) as ImageProps['source']}
      contentFit={contentFit}
      priority={isUrgent ? 'high' : 'normal'}
      accessibilityLabel={label ?? ''}
      accessible={!!label}
      aria-hidden={!label}
      style={[{ width: fit(width), height: fit(height) }, style]}
    />
  )
}

/** The same object as long as it says the same: a new one would be fetched again. */
function useSame<Value>(value: Value) {
  const [held, hold] = useState(value)
  if (isEqual(held, value)) return held
  hold(value)
  return value
}
