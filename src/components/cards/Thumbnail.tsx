import { StyleSheet } from 'react-native'

import { Tone } from '@/theme'

import type { PictureHandle } from '../Picture'
import { Press } from '../Press'
import { useStoredPicture } from '../StoredPicture'

interface ThumbnailProps {
  /** Without one its place stays free. */
  photo: PictureHandle | undefined
  /** What the photo shows. */
  name: string
  onPress: () => void
}

/** A photo that was handed in; a press shows it whole. */
export function Thumbnail({ photo, name, onPress }: ThumbnailProps) {
  const shown = useStoredPicture({ source: photo, name, size: 76, contentFit: 'cover', style: styles.photo })
  function press() {
    shown.again?.()
    onPress()
  }
  return (
    <Press name={shown.name} onPress={press}>
      {shown.picture}
    </Press>
  )
}

const styles = StyleSheet.create({
  photo: {
    // Most are of white paper.
    borderWidth: 1,
    borderColor: Tone.groundLine,
    borderRadius: 8,
    backgroundColor: Tone.tile,
  },
})
