import { StyleSheet } from 'react-native'

import { Tone } from '@/theme'

import { Picture, type PictureHandle } from '../Picture'
import { Press } from '../Press'

interface ThumbnailProps {
  /** Without one its place stays free. */
  photo: PictureHandle | undefined
  /** What the photo shows. */
  name: string
  onPress: () => void
}

/** A photo that was handed in; a press shows it whole. */
export const Thumbnail = ({ photo, name, onPress }: ThumbnailProps) => (
  <Press name={name} onPress={onPress}>
    <Picture source={photo} size={76} contentFit="cover" style={styles.photo} />
  </Press>
)

const styles = StyleSheet.create({
  photo: {
    // Most are of white paper.
    borderWidth: 1,
    borderColor: Tone.groundLine,
    borderRadius: 8,
    backgroundColor: Tone.tile,
  },
})
