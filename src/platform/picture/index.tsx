import type { CSSProperties, SyntheticEvent } from 'react'
import { View, type ImageURISource, type ViewStyle } from 'react-native'

import type { PictureViewProps } from './types'

export type { PictureViewProps } from './types'

const fill: CSSProperties = { position: 'absolute', width: '100%', height: '100%' }

/** What can't be had leaves its place free, as on phones, without the browser's mark. */
const setVisibility =
  (visibility: 'visible' | 'hidden') =>
  ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    currentTarget.style.visibility = visibility
  }
const [show, hide] = [setVisibility('visible'), setVisibility('hidden')]

export function PictureView({ source, label, contentFit, isUrgent, style }: PictureViewProps) {
  const { uri } = (source ?? {}) as ImageURISource
  return (
    <View aria-hidden={!label} style={[style as ViewStyle, { overflow: 'hidden' }]}>
      {uri && (
        <img
          // Before the address, or the browser would already be fetching it.
          loading={isUrgent ? 'eager' : 'lazy'}
          fetchPriority={isUrgent ? 'high' : 'auto'}
          src={uri}
          alt={label ?? ''}
          draggable={false}
          onLoad={show}
          onError={hide}
          style={{ ...fill, objectFit: contentFit }}
        />
      )}
    </View>
  )
}
