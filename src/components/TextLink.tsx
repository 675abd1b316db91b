import { Platform, type NativeSyntheticEvent } from 'react-native'

import { Text, type TextProps } from './Text'

interface TextLinkProps extends TextProps {
  onPress: () => void
}

/** Words within a sentence that lead somewhere. */
export const TextLink = ({ onPress, ...props }: TextLinkProps) => (
  <Text semibold tiaMaria role="link" onPress={onPress} {...keyboard(onPress)} {...props} />
)

const keyboard = (onPress: () => void) =>
  Platform.OS === 'web' && {
    tabIndex: 0,
    onKeyDown({ nativeEvent }: NativeSyntheticEvent<{ key: string }>) {
      if (nativeEvent.key === 'Enter') onPress()
    },
  }
