import { StyleSheet } from 'react-native'

import { Sizes } from '@/theme'

import { Picture, type PictureHandle } from './Picture'
import { Press } from './Press'
import { Text } from './Text'

interface DiscActionProps {
  /** A round button, drawn as a whole. */
  picture: PictureHandle
  title: string
  onPress: () => void
}

/** A round button with its name below it. */
export const DiscAction = ({ picture, title, onPress }: DiscActionProps) => (
  <Press onPress={onPress} style={styles.action}>
    <Picture source={picture} size={56} />
    <Text look="body" small center>
      {title}
    </Text>
  </Press>
)

const styles = StyleSheet.create({ action: { alignItems: 'center', gap: Sizes.Light } })
