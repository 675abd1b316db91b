import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Sizes } from '@/theme'

import { Button, type ButtonLook } from './Button'

export interface Answer {
  title: string
  /** A second line of words. */
  note?: string
  onPress: () => void
  look?: ButtonLook
  disabled?: boolean
}

export interface AnswersProps {
  /** The first is the one that most people want. */
  answers: readonly Answer[]
  /** Puts them side by side. */
  isInRow?: boolean
}

/** The ways on from what was said. */
export const Answers = ({ answers, isInRow, style }: AnswersProps & { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.answers, isInRow && styles.row, style]}>
    {answers.map(({ title, note, onPress, look, disabled }, index) => (
      <Button
        key={title}
        title={title}
        note={note}
        disabled={disabled}
        // Nobody is to take the press itself for something that was said.
        onPress={() => onPress()}
        look={look ?? (index ? 'second' : 'main')}
        style={isInRow && styles.half}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  answers: { alignSelf: 'stretch', gap: Sizes.Regular },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: '40%' },
})
