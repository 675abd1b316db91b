/*
 * Draws a track with a thumb for each value and turns keys, screen reader actions and drags into
 * new values. All three ways end in move, which rounds, holds the thumb between its neighbours and
 * reports a change. The values belong to the parent: a thumb moves only when new ones are passed
 * in.
 */
import { useRef } from 'react'
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native'

import { thumbIconImg } from '@/assets/image/icon'
import { Colors, fit, Sizes, TOUCH_SIZE } from '@/theme'

import { Picture } from './Picture'
import { Text } from './Text'

interface SliderProps {
  /** Where the thumbs stand, in order: one for an amount, two for a range. */
  values: readonly number[]
  /**
   * Has to lie below max, since places are found by dividing by the distance between the two.
   */
  min: number
  max: number
  /**
   * Counted from min, not from zero, and never 0, as move divides by it.
   */
  step: number
  onChange: (values: number[]) => void
  /** What each thumb is for. */
  names: readonly string[]
  /** How an amount is read out. */
  format: (value: number) => string
  /** Each thumb carries its amount. */
  hasLabels?: boolean
}

/** Chooses amounts between two bounds, with a finger or the arrow keys. */
export function Slider({ values, min, max, step, onChange, names, format, hasLabels }: SliderProps) {
  // Starts at 1 so that a drag before the first layout doesn't divide by zero. Thumbs are placed
  // in percent, so a new width needs no redraw.
  const width = useRef(1)
  // Where the finger and the value were when the drag began. Each move is counted from here, so
  // rounding doesn't add up along the way.
  const grip = useRef({ pageX: 0, value: 0 })
  const shareOf = (value: number) => (value - min) / (max - min)

  function move(index: number, wanted: number) {
    // From 10 in steps of 5, a wanted 33 becomes 10 + 5 × 5 = 35.
    const whole = min + Math.round((wanted - min) / step) * step
    // Bounds come after rounding, which lets the infinite wishes of Home and End land on a
    // neighbour or bound. Two thumbs may meet but not pass.
    const next = Math.min(values[index + 1] ?? max, Math.max(values[index - 1] ?? min, whole))
    // Many drag events fall on the same step and are dropped here. The copy leaves the parent's
    // array as it was.
    if (next !== values[index]) onChange(values.with(index, next))
  }

  return (
    <View
      onLayout={({ nativeEvent }) => void (width.current = nativeEvent.layout.width)}
      style={[styles.slider, hasLabels && styles.labelled]}
    >
      <View style={styles.track} />
      <View
        style={[
          styles.track,
          styles.chosen,
          {
            left: percent(values.length > 1 ? shareOf(values[0] ?? min) : 0),
            right: percent(1 - shareOf(values.at(-1) ?? min)),
          },
        ]}
      />
      {values.map((value, index) => {
        const moveBy = (steps: number) => move(index, value + steps * step)
        return (
          <View
            key={index}
            accessible
            role="slider"
            aria-label={names[index]}
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={value}
            aria-valuetext={format(value)}
            tabIndex={0}
            onKeyDown={(event) => {
              const steps = keys[event.nativeEvent.key]
              // Other keys, Tab among them, keep what they do in the browser.
              if (!steps) return
              // Otherwise arrows, Home and End would scroll the page too.
              event.preventDefault()
              moveBy(steps)
            }}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) =>
              moveBy(nativeEvent.actionName === 'increment' ? LEAP : -LEAP)
            }
            onStartShouldSetResponder={() => true}
            onResponderTerminationRequest={() => false}
            onResponderGrant={({ nativeEvent }) => void (grip.current = { pageX: nativeEvent.pageX, value })}
            onResponderMove={({ nativeEvent }) => {
              // On a track 300 wide, 30 to the right is 0.1; between 10 and 100 that adds 9, so 20
              // becomes 29 and rounds to 30.
              const share = (nativeEvent.pageX - grip.current.pageX) / width.current
              move(index, grip.current.value + share * (max - min))
            }}
            style={[
              styles.thumb,
              // Of two that meet at an end, the one that can still move lies on top.
              { left: percent(shareOf(value)), zIndex: shareOf(value) > 0.5 ? values.length - index : index },
            ]}
          >
            <Picture source={thumbIconImg} size={THUMB} />
            {hasLabels && (
              <View style={[styles.label, value === min && styles.atStart, value === max && styles.atEnd]}>
                <Text look="tag" numberOfLines={1}>
                  {format(value)}
                </Text>
              </View>
            )}
          </View>
        )
      })}
    </View>
  )
}

const percent = (share: number) => `${share * 100}%` as const

/**
 * In steps, for the page keys and screen reader actions. It must stand above the key table, which
 * reads it on loading.
 */
const LEAP = 10

/** How many steps each key goes. */
const keys: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  PageDown: -LEAP,
  PageUp: LEAP,
  Home: -Infinity,
  End: Infinity,
}

/**
 * Not yet scaled, as Picture does that itself; the styles call fit on it, while TRACK is scaled
 * already.
 */
const THUMB = 34
const TRACK = fit(4)

/**
 * Side margins of half a thumb keep its picture inside at both ends. The negative margin puts the
 * thumb's centre, not its edge, on the percentage.
 */
const styles = StyleSheet.create({
  slider: { height: TOUCH_SIZE, marginHorizontal: fit(THUMB / 2), justifyContent: 'center' },
  labelled: { marginTop: fit(22) },
  label: {
    position: 'absolute',
    bottom: '100%',
    paddingVertical: fit(3),
    paddingHorizontal: Sizes.Regular,
    borderRadius: Sizes.Light,
    backgroundColor: Colors.Negroni,
  },
  // At either end it stays with the track.
  atStart: { left: (TOUCH_SIZE - fit(THUMB)) / 2 },
  atEnd: { right: (TOUCH_SIZE - fit(THUMB)) / 2 },
  track: { height: TRACK, borderRadius: TRACK / 2, backgroundColor: Colors.AltoNew },
  chosen: { position: 'absolute', backgroundColor: Colors.Coral },
  thumb: {
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    marginLeft: -TOUCH_SIZE / 2,
    borderRadius: TOUCH_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    // In the browser a finger would scroll the page instead.
    ...(Platform.OS === 'web' && ({ touchAction: 'none', cursor: 'pointer' } as ViewStyle)),
  },
})
