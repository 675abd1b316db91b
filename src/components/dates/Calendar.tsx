/*
 * Draws one of three pages: the days of a month, the twelve months, or a block of years. The day
 * in shown decides which month is drawn and is kept apart from value, the owner's choice, so that
 * turning pages need not choose anything. Picking a month or year goes through lookUp, which moves
 * shown, clears the choice if the day changed and returns to the days. Only pressing a day hands a
 * day to onChange.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { MINIMUM_YEAR } from '@/core/constants'
import { addMonths, today, type Day } from '@/core/day'
import { inLanguage } from '@/core/language'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

import { Press } from '../Press'
import { Sign } from '../Sign'
import { Text } from '../Text'
import { CalendarCell, CELL_HEIGHT } from './CalendarCell'
import { CalendarPage } from './CalendarPage'
import { daysOfMonth, monthOf, moveTo, yearOf } from './month'
import { MONTHS_TITLES_EN, MONTHS_TITLES_VI, WEEK_DAYS_TITLES_EN, WEEK_DAYS_TITLES_VI } from './names'

interface CalendarProps {
  value?: Day
  /** Without a day when another month or year was looked up, which undoes the choice. */
  onChange: (day?: Day) => void
  /**
   * Both ends can be chosen themselves. A month or year is compared with just as many characters
   * of them as it has itself, so a min of "2026-03-15" leaves "2026-03" and "2026" open.
   */
  min?: Day
  max?: Day
}

const YEARS = 25
const YEARS_PER_COLUMN = 5

/** A month to choose a day from, with pages to look up another month and year. */
export function Calendar({ value, onChange, min, max }: CalendarProps) {
  useLanguage()
  // Read from value at mounting only; a later value marks another cell but does not turn the page.
  const [shown, setShown] = useState(value || today())
  const [page, setPage] = useState<'days' | 'months' | 'years'>('days')
  const [middleYear, setMiddleYear] = useState(yearOf(shown))

  const months = inLanguage(MONTHS_TITLES_VI, MONTHS_TITLES_EN)
  const monthName = (day: Day) => months[monthOf(day) - 1] ?? ''

  /** Whether there is nothing to choose on a day, in a month ("2026-03") or in a year. */
  const isClosed = (span: string) =>
    (min !== undefined && span < min.slice(0, span.length)) ||
    (max !== undefined && span > max.slice(0, span.length))

  // Moving 2000-02-29 to 1999 shows 1999-02-28, and March after that shows 1999-03-28. Picking the
  // month or year already shown gives the same day, so the choice is kept.
  function lookUp(target: { year?: number; month?: number }) {
    const next = moveTo(shown, target)
    if (next !== shown) onChange(undefined)
    setShown(next)
    setPage('days')
  }

  if (page === 'months') {
    // The key makes this another CalendarPage than that of the days. It therefore mounts anew, and
    // its effect can take up the keyboard focus that the vanished button had.
    return (
      <CalendarPage key="months" head={<Text look="name">{I18n.selectMonth}</Text>}>
        <View style={styles.grid}>
          {months.map((name, index) => (
            <CalendarCell
              key={name}
              title={name}
              perRow={3}
              isChosen={index + 1 === monthOf(shown)}
              disabled={isClosed(moveTo(shown, { month: index + 1 }).slice(0, 7))}
              onPress={() => lookUp({ month: index + 1 })}
            />
          ))}
        </View>
      </CalendarPage>
    )
  }

  if (page === 'years') {
    // Puts middleYear in the middle: 2000 gives 1988 to 2012. Near the lower end the block begins
    // at MINIMUM_YEAR + 1 instead.
    const first = Math.max(middleYear - Math.floor(YEARS / 2), MINIMUM_YEAR + 1)
    const turn = (years: number) => ({
      name: `${first + years} - ${first + years + YEARS - 1}`,
      // Moves only the block of years; the shown day stays until a year is pressed.
      onPress: () => setMiddleYear(Math.max(middleYear + years, 0)),
    })
    return (
      <CalendarPage
        key="years"
        head={<Text look="name">{I18n.selectYear}</Text>}
        back={turn(-YEARS)}
        on={turn(YEARS)}
      >
        <View style={styles.years}>
          {Array.from({ length: YEARS }, (_, index) => first + index).map((year) => (
            <CalendarCell
              key={year}
              title={String(year)}
              perRow={YEARS / YEARS_PER_COLUMN}
              isChosen={year === yearOf(shown)}
              disabled={isClosed(String(year))}
              onPress={() => lookUp({ year })}
            />
          ))}
        </View>
      </CalendarPage>
    )
  }

  // Unlike lookUp, a step to a neighbouring month leaves the choice alone, so a day chosen before
  // can still be confirmed from another month.
  const turn = (step: number) => {
    const next = addMonths(shown, step)
    return { name: `${monthName(next)} ${yearOf(next)}`, onPress: () => setShown(next) }
  }
  function openYears() {
    // Steps between months may have changed the year, and the block may have been turned before,
    // so it is centred again at each opening.
    setMiddleYear(yearOf(shown))
    setPage('years')
  }
  return (
    <CalendarPage
      head={
        <>
          <LookUp title={monthName(shown)} onPress={() => setPage('months')} />
          <LookUp title={String(yearOf(shown))} onPress={openYears} />
        </>
      }
      back={turn(-1)}
      on={turn(1)}
    >
      <View style={styles.grid}>
        {inLanguage(WEEK_DAYS_TITLES_VI, WEEK_DAYS_TITLES_EN).map((name) => (
          <Text key={name} look="note" center style={styles.day}>
            {name}
          </Text>
        ))}
        {daysOfMonth(shown).map((day, index) =>
          day ? (
            <CalendarCell
              key={day}
              title={String(Number(day.slice(8)))}
              name={`${Number(day.slice(8))} ${monthName(day)} ${yearOf(day)}`}
              perRow={7}
              isChosen={day === value}
              isToday={day === today()}
              disabled={isClosed(day)}
              onPress={() => onChange(day)}
            />
          ) : (
            <View key={index} style={styles.day} />
          ),
        )}
      </View>
    </CalendarPage>
  )
}

function LookUp({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.lookUp}>
      <Text look="name">{title}</Text>
      <Sign name="down" size={14} strip={2.6} />
    </Press>
  )
}

const styles = StyleSheet.create({
  lookUp: { flexDirection: 'row', alignItems: 'center', gap: Sizes.ExtraLight },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  // Years read downwards, column after column.
  years: { height: CELL_HEIGHT * YEARS_PER_COLUMN, flexWrap: 'wrap' },
  day: { width: `${100 / 7}%` },
})
