import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native'

export interface PictureViewProps {
  /** Without one the place stays free. */
  source: ImageSourcePropType | null | undefined
  /** What the picture tells. Without it the picture is decoration, and screen readers pass over it. */
  label?: string
  contentFit: 'contain' | 'cover' | 'fill'
  /** Loads before the others. */
  isUrgent?: boolean
  /** The picture can't be had. */
  onFailed?: () => void
  style: StyleProp<ImageStyle>
}
