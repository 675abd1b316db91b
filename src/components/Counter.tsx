/*
 * Shows a number between two round steps that lower or raise it by one. The number is kept by the
 * caller: a press only hands the next value to `onChange`, and the display changes when that value
 * comes back as a prop. The remaining props go to the frame around the field.
 */
import { StyleSheet, View } from 'react-native'

import { fill, I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { InputWrapper, type FieldBinding, type FrameOptions } from './fields'
import { Press } from './Press'
import { Sign, type SignName } from './Sign'
import { Text } from './Text'

interface CounterProps extends FieldBinding<number>, FrameOptions {
  /**
   * Both limits can be reached themselves. A step compares again before it counts, so it never
   * leads past them: with a `max` of 5, 4 becomes 5 and 5 stays 5.
   */
  min: number
  max: number
}

/** A small number, changed one by one. */
export function Counter({ value, onChange, min, max, isReadOnly = false, ...frame }: CounterProps) {
  useLanguage()
  // Only the upper limit is explained in words, also when the counter is read-only; at the lower
  // one the minus just goes grey.
  const atMost = value === max ? fill(I18n.maximumIs, { '{%s%}': max }) : undefined
  return (
    <InputWrapper isGroup {...frame}>
      <View style={styles.box}>
        <Step
          sign="minus"
          isOff={isReadOnly || value === min}
          onPress={() => onChange(value > min ? value - 1 : value)}
        />
        <View style={styles.value}>
          <Text look="amount">{value}</Text>
        </View>
        <Step
          sign="plus"
          isOff={isReadOnly || value === max}
          onPress={() => onChange(value < max ? value + 1 : value)}
        />
      </View>
      {atMost && (
        <Text look="error" center>
          {atMost}
        </Text>
      )}
    </InputWrapper>
  )
}

/**
 * The drawn sign has no words, so the name gives the press a label.
 */
const Step = ({ sign, isOff, onPress }: { sign: SignName; isOff: boolean; onPress: () => void }) => (
  <Press
    name={sign === 'plus' ? '+' : '−'}
    disabled={isOff}
    onPress={onPress}
    style={[styles.step, isOff && styles.off]}
  >
    <Sign name={sign} size={18} color={isOff ? Colors.SilverChaliceSimilar : Colors.Orange} />
  </Press>
)

/**
 * Half of it is the radius, which makes the step a circle.
 */
const SIZE = fit(36)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.Medium,
    padding: Sizes.Regular,
    borderWidth: 1,
    borderColor: Colors.Silver,
    borderRadius: Sizes.Regular,
  },
  value: {
    minWidth: fit(48),
    alignItems: 'center',
    paddingVertical: Sizes.Light,
    borderWidth: 1,
    borderColor: Colors.Silver,
    borderRadius: Sizes.Light,
  },
  step: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Coral,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.OrangeLight,
  },
  off: { borderColor: Colors.Concrete, backgroundColor: Colors.Concrete },
})
