/*
 * Frames a one-handled slider as a form field and prints both bounds beneath it. The field keeps
 * no value of its own: `value` comes in, and each change goes out through `onChange`.
 */
import { StyleSheet, View } from 'react-native'

import { Sizes } from '@/theme'

import { InputWrapper, type FieldBinding, type FrameOptions } from './fields'
import { Slider } from './Slider'
import { Text } from './Text'

interface SliderFieldProps extends FieldBinding<number>, FrameOptions {
  min: number
  max: number
  /** Follows each number directly: " months". */
  unit: string
}

/** A whole number between two bounds. */
export function SliderField({ value, onChange, min, max, unit, isReadOnly, ...frame }: SliderFieldProps) {
  // Serves the slider and both ends alike, so a bound reads the same wherever it is written: 12
  // with " months" gives "12 months".
  const format = (amount: number) => amount + unit
  return (
    <InputWrapper isGroup {...frame}>
      <View pointerEvents={isReadOnly ? 'none' : 'auto'}>
        <Slider
          values={[value]}
          min={min}
          max={max}
          step={1}
          onChange={([next = value]) => onChange(next)}
          names={[frame.label ?? '']}
          format={format}
          hasLabels
        />
        <View style={styles.ends}>
          <Text look="note">{format(min)}</Text>
          <Text look="note">{format(max)}</Text>
        </View>
      </View>
    </InputWrapper>
  )
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: Sizes.Regular },
})
