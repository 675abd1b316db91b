import type { CSSProperties } from 'react'
import { View, type ImageURISource, type ViewStyle } from 'react-native'

import type { PictureViewProps } from './types'

export type { PictureViewProps } from './types'

const fill: CSSProperties = { position: 'absolute', width: '100%', height: '100%' }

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
          style={{ ...fill, objectFit: contentFit }}
        />
      )}
    </View>
  )
}
