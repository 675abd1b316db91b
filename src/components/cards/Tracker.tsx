/*
 * Draws numbered steps, each with a disc and, except for the last, a joint down to the next one. A
 * step's `state` picks an entry of `states`, which settles the disc's looks and whether the step
 * counts as the present one. `Tracker` adds the number and tells which step is last; the order of
 * the states is up to the caller.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Colors, fit, Sizes, Tone } from '@/theme'

import { Disc } from '../Disc'
import { Sign } from '../Sign'
import { Text } from '../Text'

export interface TrackedStep {
  title: string
  state: keyof typeof states
  /** What belongs to the step, such as what is asked for. */
  content?: ReactNode
}

/**
 * An entry with a `title` colour is a present step: it gets `aria-current` and a bold title.
 * Giving `done` such a colour would mark every finished step as present. `satisfies` checks the
 * entries but keeps their keys, from which `TrackedStep` takes its type.
 */
const states = {
  done: { size: 32, color: Colors.GreenToast, words: Colors.White },
  now: { size: 32, color: Colors.Coral, words: Colors.White, ring: Colors.Negroni, title: Tone.link },
  /** It ended here. */
  refused: { size: 32, color: Colors.Mandy, words: Colors.White, ring: Colors.Pippin, title: Colors.RedDark },
  ahead: { size: 28, color: Colors.White, words: Colors.Coral, edge: Colors.Coral },
  /** It will not be reached any more. */
  off: { size: 28, color: Colors.White, words: Colors.GrayLine, edge: Colors.GrayLine },
} satisfies Record<string, StepLook>

interface StepLook {
  size: number
  color: string
  /**
   * Colours the number or the check in the disc, not the step's title.
   */
  words: string
  ring?: string
  edge?: string
  title?: string
}

/** The steps that something takes, one below the other. */
export const Tracker = ({ steps }: { steps: readonly TrackedStep[] }) => (
  <View role="list">
    {steps.map((step, index) => (
      <Step key={index} {...step} number={index + 1} isLast={index === steps.length - 1} />
    ))}
  </View>
)

function Step({ title, state, content, number, isLast }: TrackedStep & { number: number; isLast: boolean }) {
  // The wider type is needed because not every entry has `ring`, `edge` and `title`.
  const look: StepLook = states[state]
  const isPresent = look.title !== undefined
  return (
    <View role="listitem" aria-current={isPresent ? 'step' : undefined} style={styles.step}>
      <View style={styles.side}>
        <View style={styles.mark}>
          <Disc
            size={look.size}
            color={look.color}
            style={[
              look.edge !== undefined && { borderWidth: 1, borderColor: look.edge },
              look.ring !== undefined && { boxShadow: `0 0 0 ${fit(4)}px ${look.ring}` },
            ]}
          >
            {state === 'done' ? (
              <Sign name="check" size={22} strip={3.4} color={look.words} />
            ) : (
              <Text look="amount" color={look.words}>
                {number}
              </Text>
            )}
          </Disc>
        </View>
        {!isLast && <View style={[styles.joint, state === 'done' && styles.jointBehind]} />}
      </View>
      <View style={styles.words}>
        <View style={styles.title}>
          <Text look={isPresent ? 'stage' : 'body'} bold={isPresent} color={look.title}>
            {title}
          </Text>
        </View>
        {content}
      </View>
    </View>
  )
}

/**
 * The title is at least as high as the disc's place, so a title of one line stands level with the
 * disc. A disc of 32 with a ring of 4 on both sides just fills these 40.
 */
const MARK = fit(40)

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: Sizes.RegularNext },
  side: { width: MARK, alignItems: 'center' },
  mark: { height: MARK, justifyContent: 'center' },
  joint: {
    flexGrow: 1,
    width: 2,
    minHeight: fit(20),
    marginVertical: fit(2),
    borderRadius: 1,
    backgroundColor: Colors.Negroni,
  },
  jointBehind: { backgroundColor: Colors.GreenToast },
  words: { flex: 1, paddingBottom: Sizes.ExtraLight },
  title: { minHeight: MARK, justifyContent: 'center' },
})
