/*
 * Draws a code in a box with a success picture, and below it an optional note and a link to remove
 * it. It holds no state; the caller decides what is shown and whether removal is possible.
 */
import { StyleSheet, View } from 'react-native'

import { successToastImage } from '@/assets/image/toasts'
import { Link, Picture, Text } from '@/components'
import { Sizes, Tone } from '@/theme'

/**
 * An empty name or note counts as absent: the conditions yield null, as a bare string may not
 * stand inside a View.
 */
interface AcceptedCodeProps {
  code: string
  /** Whose code it is. */
  name?: string
  note?: string
  /** What the way to remove it is called. */
  removal: string
  /** Without it, the code stays. */
  onRemove?: () => void
}

/** A code that was found valid. */
export const AcceptedCode = ({ code, name, note, removal, onRemove }: AcceptedCodeProps) => (
  <View style={styles.field}>
    <View style={styles.box}>
      <View style={styles.words}>
        <Text look="name">{code}</Text>
        {name ? <Text look="note">{name}</Text> : null}
      </View>
      <Picture source={successToastImage} width={24} />
    </View>
    {note ? <Text look="note">{note}</Text> : null}
    {onRemove && <Link isSmall title={removal} onPress={onRemove} />}
  </View>
)

/**
 * The words take up the free width, which pushes the picture to the far edge.
 */
const styles = StyleSheet.create({
  field: { gap: Sizes.ExtraLight },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    padding: Sizes.Regular,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Tone.groundLine,
    borderRadius: Sizes.Regular,
  },
  words: { flex: 1 },
})
