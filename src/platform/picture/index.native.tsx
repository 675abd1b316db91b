/*
 * Hands a picture to expo-image, headers and all, and turns urgency into a load priority and a
 * missing or empty label into decoration.
 */
import { Image, type ImageProps } from 'expo-image'

import type { PictureViewProps } from './types'

export type { PictureViewProps } from './types'

export const PictureView = ({ source, label, contentFit, isUrgent, onFailed, style }: PictureViewProps) => (
  <Image
    source={source as ImageProps['source']}
    contentFit={contentFit}
    priority={isUrgent ? 'high' : 'normal'}
    accessibilityLabel={label ?? ''}
    accessible={!!label}
    aria-hidden={!label}
    onError={onFailed}
    style={style}
  />
)
