import { Platform, StyleSheet, View, type NativeSyntheticEvent } from 'react-native'

import { fit, Tone } from '@/theme'

import { splitArrows } from './arrows'
import { Sign } from './Sign'
import { Text, type TextProps } from './Text'

interface TextLinkProps extends Omit<TextProps, 'children'> {
  onPress: () => void
  /** An arrow at the end of the words is drawn as a sign. */
  children: string
}

/** Words within a sentence that lead somewhere. */
export function TextLink({ onPress, children, ...props }: TextLinkProps) {
  const { words, after } = splitArrows(children)
  return (
    <Text semibold tone="link" role="link" onPress={onPress} {...keyboard(onPress)} {...props}>
      {words}
      {after && (
        <View style={styles.arrow}>
          <Sign name={after} size={16} strip={2.6} color={Tone.link} />
        </View>
      )}
    </Text>
  )
}

const keyboard = (onPress: () => void) =>
  Platform.OS === 'web' && {
    tabIndex: 0,
    onKeyDown({ nativeEvent }: NativeSyntheticEvent<{ key: string }>) {
      if (nativeEvent.key === 'Enter') onPress()
    },
  }

// It stands on the line like a letter, and has to come down to the middle of the small ones.
const styles = StyleSheet.create({ arrow: { paddingLeft: fit(4), transform: [{ translateY: fit(3) }] } })
