/*
 * Draws a row of numbered discs joined by a thin line, each disc styled by where its step stands
 * to the current one. Screen readers get the strip as one progress bar.
 */
import { StyleSheet, View } from 'react-native'

import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { Disc } from './Disc'
import { Sign } from './Sign'
import { Text } from './Text'

interface ProgressStripProps {
  steps: number
  /** Counted from 1. */
  current: number
}

/** How far a journey has come, below the header. */
export function ProgressStrip({ steps, current }: ProgressStripProps) {
  // Its result isn't used: the label below is read from I18n itself, so the call stands here for
  // its effect alone.
  useLanguage()
  return (
    <View
      accessible
      role="progressbar"
      aria-label={I18n.progress}
      aria-valuemin={1}
      aria-valuemax={steps}
      aria-valuenow={current}
      aria-valuetext={`${current}/${steps}`}
      style={styles.strip}
    >
      <View style={styles.line} />
      {Array.from({ length: steps }, (_, index) => {
        const step = index + 1
        // With 4 steps and current at 2, disc 1 gets a check, 2 a white number and the ring, 3 and
        // 4 a coral number on white.
        const isAhead = step > current
        return (
          <Disc
            key={step}
            color={isAhead ? Colors.White : undefined}
            style={[isAhead && styles.ahead, step === current && styles.now]}
          >
            {step < current ? (
              <Sign name="check" size={16} strip={3.4} color={Colors.White} />
            ) : (
              <Text look="tag" bold color={isAhead ? Colors.Coral : Colors.White}>
                {step}
              </Text>
            )}
          </Disc>
        )
      })}
    </View>
  )
}

/**
 * The line is positioned absolutely, so the even spacing counts the discs alone; drawn first, it
 * passes behind them.
 */
const styles = StyleSheet.create({
  strip: {
    height: fit(34),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Sizes.Medium,
    borderBottomWidth: 1,
    borderBottomColor: Colors.Orange,
    backgroundColor: Colors.White,
  },
  line: {
    position: 'absolute',
    right: 0,
    left: Sizes.Medium,
    height: 1,
    backgroundColor: Colors.Coral,
  },
  ahead: { borderWidth: 1, borderColor: Colors.Coral },
  now: { boxShadow: `0 0 0 ${fit(3)}px ${Colors.Negroni}` },
})
