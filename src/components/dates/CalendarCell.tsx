/*
 * Draws one pressable cell of the calendar grid, with its title in a rounded pill. The cell keeps
 * no state: Calendar decides what is chosen, today or disabled, and the cell turns that into
 * colours and what is read out.
 */
import { StyleSheet, View } from 'react-native'

import { Colors, fit, Sizes, TOUCH_SIZE, Tone } from '@/theme'

import { Press } from '../Press'
import { Text } from '../Text'

/**
 * Calendar sizes its page of years by this height, so that five cells fill a column before the
 * next begins.
 */
export const CELL_HEIGHT = TOUCH_SIZE

interface CalendarCellProps {
  title: string
  /** What is read out, where the title is too short. */
  name?: string
  /** How many stand in a row. */
  perRow: number
  isChosen: boolean
  isToday?: boolean
  disabled?: boolean
  onPress: () => void
}

/** A day, a month or a year. */
export function CalendarCell({
  title,
  name,
  perRow,
  isChosen,
  isToday = false,
  disabled = false,
  onPress,
}: CalendarCellProps) {
  // The order matters: a chosen day stays white on its coral pill even when it is disabled or
  // today.
  const colour = isChosen ? Colors.White : disabled ? Colors.GrayLine : isToday ? Tone.link : Colors.Onion
  return (
    <Press
      name={name}
      aria-pressed={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.cell, { width: `${100 / perRow}%` }]}
    >
      <View style={[styles.pill, isChosen && styles.chosen]}>
        <Text look="body" bold={isChosen || isToday} color={colour}>
          {title}
        </Text>
      </View>
    </Press>
  )
}

/**
 * As least width and as height it makes a circle around a day, while a month's name stretches the
 * pill.
 */
const PILL = fit(36)

const styles = StyleSheet.create({
  cell: { height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  pill: {
    minWidth: PILL,
    height: PILL,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Sizes.ExtraLight,
    borderRadius: PILL / 2,
  },
  chosen: { backgroundColor: Colors.Coral },
})
