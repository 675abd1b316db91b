import { memo, useEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react'
import { View } from 'react-native'

import { pathToFile, storedFile } from '@/backend'
import { Flow } from '@/components'
import { Thumbnail } from '@/components/cards'
import { DELAY_2_SECOND } from '@/core/constants'
import { useSeen } from '@/platform/seen'
import { fit } from '@/theme'

import type { ClaimFile } from '../records'
import { PhotoBrowser } from './PhotoBrowser'

/** So many cost nothing. */
const FEW = 6
const IN_A_LINE = 3
/** About as high as so many photos will be. */
const heightOf = (count: number) => Math.ceil(count / IN_A_LINE) * fit(88)

interface PhotoListProps {
  /** The document that they show. */
  title: string
  photos: readonly ClaimFile[]
  /** Without it, photos are only looked at. */
  onRemove?: (photo: ClaimFile) => void
  /** Follows the last photo. */
  children?: ReactNode
}

/** The photos of a document, small; a press shows one whole. */
export function PhotoList({ title, photos, onRemove, children }: PhotoListProps) {
  const [shown, show] = useState<number>()
  const isEmptied = shown !== undefined && photos.length === 0
  // For as long, the last one can be taken back.
  useEffect(() => {
    if (!isEmptied) return undefined
    const end = setTimeout(() => show(undefined), DELAY_2_SECOND)
    return () => clearTimeout(end)
  }, [isEmptied])
  const frame = useRef<ComponentRef<typeof View>>(null)
  // A claim may have hundreds of photos: they are drawn when their document comes into sight.
  const isDrawn = useSeen(frame) || photos.length <= FEW
  return (
    <>
      <View ref={frame} collapsable={false} style={!isDrawn && { minHeight: heightOf(photos.length) }}>
        {isDrawn && (
          <Flow>
            {photos.map(({ fileName }, index) => (
              <SmallPhoto key={fileName} fileName={fileName} title={title} place={index} onShow={show} />
            ))}
            {children}
          </Flow>
        )}
      </View>
      <PhotoBrowser
        title={title}
        photos={photos}
        shown={shown}
        onShow={show}
        onClose={() => show(undefined)}
        onRemove={
          onRemove &&
          ((photo) => {
            onRemove(photo)
            show(Math.max((shown ?? 0) - 1, 0))
          })
        }
      />
    </>
  )
}

interface SmallPhotoProps {
  fileName: string
  title: string
  place: number
  onShow: (place: number) => void
}

/** The store has no small versions: a photo is fetched when it comes into sight. */
const SmallPhoto = memo(function SmallPhoto({ fileName, title, place, onShow }: SmallPhotoProps) {
  const frame = useRef<ComponentRef<typeof View>>(null)
  const isSeen = useSeen(frame)
  return (
    <View ref={frame} collapsable={false}>
      <Thumbnail
        photo={isSeen ? storedFile(pathToFile(fileName)) : undefined}
        name={`${title} ${place + 1}`}
        onPress={() => onShow(place)}
      />
    </View>
  )
})
