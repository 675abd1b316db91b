import type { CSSProperties, SyntheticEvent } from 'react'
import { View, type ImageURISource, type ViewStyle } from 'react-native'

import { usePictureAddress } from './fetched'
import type { PictureViewProps } from './types'

export type { PictureViewProps } from './types'

const none = {}

const fill: CSSProperties = { position: 'absolute', width: '100%', height: '100%' }

const show = ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
  image.style.visibility = 'visible'
}
/** What can't be had leaves its place free, as on phones, without the browser's mark. */
const hide = ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
  image.style.visibility = 'hidden'
}
// It may come with the network.
addEventListener('online', () => {
  for (const image of document.images) {
    if (image.style.visibility === 'hidden') image.setAttribute('src', image.src)
  }
})

export function PictureView({ source, label, contentFit, isUrgent, onFailed, style }: PictureViewProps) {
  const address = usePictureAddress((source ?? none) as ImageURISource, onFailed)
  return (
    <View aria-hidden={!label} style={[style as ViewStyle, { overflow: 'hidden' }]}>
      {address && (
        <img
          // Before the address, or the browser would already be fetching it.
          loading={isUrgent ? 'eager' : 'lazy'}
          fetchPriority={isUrgent ? 'high' : 'auto'}
          src={address}
          alt={label ?? ''}
          draggable={false}
          onLoad={show}
          onError={(event) => {
            hide(event)
            onFailed?.()
          }}
          style={{ ...fill, objectFit: contentFit }}
        />
      )}
    </View>
  )
}
