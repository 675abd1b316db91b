import { useState } from 'react'
import type { ImageSourcePropType } from 'react-native'

import { isEqual } from '@/core/equal'
import { PictureView, type PictureViewProps } from '@/platform/picture'
import { fit } from '@/theme'

/** What the modules of `@/assets/image` export, or a picture from elsewhere as `{ uri }`. */
export type PictureHandle = ImageSourcePropType

interface PictureProps
  extends
    Omit<PictureViewProps, 'contentFit' | 'style'>,
    Partial<Pick<PictureViewProps, 'contentFit' | 'style'>> {
  /** Width and height as drawn; both grow with the screen. A style may give other measures. */
  size?: number
  width?: number
  height?: number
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
  onFailed,
  style,
}: PictureProps) {
  return (
    <PictureView
      source={useSame(source)}
      label={label}
      contentFit={contentFit}
      isUrgent={isUrgent}
      onFailed={onFailed}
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
