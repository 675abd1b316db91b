/*
 * Draws one language as a row to press, with its picture, title and radio mark. It keeps no state:
 * whoever uses it passes `isSelected` and has to change it after `onPress`, or the row looks as
 * before.
 */
import { StyleSheet } from 'react-native'

import { ChoiceMark, Picture, Press, Text, type PictureHandle } from '@/components'
import { Colors, Sizes } from '@/theme'

interface LanguageOptionProps {
  isSelected: boolean
  image: PictureHandle
  title: string
  onPress: () => void
}

export function LanguageOptionRadioButton({ isSelected, image, title, onPress }: LanguageOptionProps) {
  return (
    <Press
      role="radio"
      name={title}
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.option, isSelected && styles.selected]}
    >
      <Picture source={image} size={32} />
      <Text look="entry" bold={isSelected} style={styles.title}>
        {title}
      </Text>
      <ChoiceMark kind="radio" isSelected={isSelected} />
    </Press>
  )
}

/**
 * Both states have a border of 2 and differ only in its colour, so selecting shifts nothing.
 */
const styles = StyleSheet.create({
  option: {
    height: Sizes.LightWide,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.RegularNext,
    paddingHorizontal: Sizes.Medium,
    borderWidth: 2,
    borderRadius: Sizes.Regular,
    borderColor: Colors.LightGrey,
    backgroundColor: Colors.White,
  },
  selected: { borderColor: Colors.Coral },
  title: { flex: 1 },
})
