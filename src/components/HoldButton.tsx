import { useEffect, useEffectEvent, useRef, useState, type MouseEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import { Circle, Svg } from '@/platform/svg'
import { fit, Sizes, Tone } from '@/theme'

import { Button } from './Button'
import { Text } from './Text'

const SIZE = 80
const STROKE = 5
const RADIUS = (SIZE - STROKE) / 2
const AROUND = 2 * Math.PI * RADIUS
/** In milliseconds. */
const TICK = 50
/** Within it, a browser tells of the click that a touch came to. */
const MOMENT = 500
const DAY = 86_400_000

/** Some browsers act out what a screen reader presses as a mouse's press, which no mouse has counted. */
const actedOut = {
  onMouseDown(event: MouseEvent) {
    if (!event.detail) event.stopPropagation()
  },
}

interface HoldButtonProps {
  title: string
  /** How long it is to be held. */
  seconds?: number
  disabled?: boolean
  onHeld: () => void
}

/**
 * For what can't be taken back: it counts only when it was held, and a ring shows for how long yet. Voice control and
 * screen readers can't hold: they click without a touch.
 */
export function HoldButton({ title, seconds = 2, disabled, onHeld }: HoldButtonProps) {
  const [isHeld, setHeld] = useState(false)
  const [passed, setPassed] = useState(0)
  const touchedUntil = useRef(0)
  const whole = seconds * 1000

  function end() {
    setHeld(false)
    setPassed(0)
  }
  const finish = useEffectEvent(() => {
    end()
    onHeld()
  })
  useEffect(() => {
    if (!isHeld) return
    const start = Date.now()
    const timer = setInterval(() => {
      const now = Date.now() - start
      if (now < whole) setPassed(now)
      else finish()
    }, TICK)
    return () => clearInterval(timer)
  }, [isHeld, whole])

  const share = passed / whole
  return (
    <View
      {...actedOut}
      // Some browsers send a click even after a long touch: it would close what has come up beneath the finger.
      onTouchEnd={(event) => event.preventDefault()}
      style={styles.hold}
    >
      <View aria-hidden={!isHeld} style={[styles.ring, !isHeld && styles.hidden]}>
        <Svg width={fit(SIZE)} height={fit(SIZE)} viewBox={`0 0 ${SIZE} ${SIZE}`} style={styles.turned}>
          <Circle
            cx={SIZE / 2}
            cy={SIZE / 2}
            r={RADIUS}
            fill="none"
            stroke={Tone.accent}
            strokeWidth={STROKE}
            strokeDasharray={AROUND}
            strokeDashoffset={AROUND * share}
          />
        </Svg>
        <Text look="amount" style={styles.left}>
          {`${Math.ceil(seconds * (1 - share))}s`}
        </Text>
      </View>
      <Button
        title={title}
        disabled={disabled}
        isGuarded={false}
        onPressIn={() => {
          touchedUntil.current = Infinity
          setHeld(true)
        }}
        onPressOut={() => {
          touchedUntil.current = Date.now()
          end()
        }}
        onPress={() => {
          if (Date.now() - touchedUntil.current > MOMENT) onHeld()
        }}
        onAccessibilityTap={disabled ? undefined : onHeld}
        // Or a browser would open its menu. It never comes, since the next click wouldn't count after it.
        onLongPress={() => {}}
        delayLongPress={DAY}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  hold: { zIndex: 1 },
  /** Above the finger, over the page. */
  ring: {
    position: 'absolute',
    bottom: '100%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: Sizes.Large,
    borderRadius: SIZE,
    backgroundColor: Tone.surface,
    pointerEvents: 'none',
  },
  hidden: { opacity: 0 },
  turned: { transform: [{ rotate: '-90deg' }] },
  left: { position: 'absolute' },
  button: { userSelect: 'none' },
})
