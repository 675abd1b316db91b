import { useState, type ReactNode } from 'react'

import { pathToFile, storedFile } from '@/backend'
import { Flow } from '@/components'
import { Thumbnail } from '@/components/cards'

import type { ClaimFile } from '../records'
import { PhotoBrowser } from './PhotoBrowser'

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
  return (
    <>
      <Flow>
        {photos.map(({ fileName }, index) => (
          <Thumbnail
            key={fileName}
            photo={storedFile(pathToFile(fileName))}
            name={`${title} ${index + 1}`}
            onPress={() => show(index)}
          />
        ))}
        {children}
      </Flow>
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
