import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'

import { Sizes, TOUCH_SIZE } from '@/theme'

import { arrowKeys } from '../arrowKeys'
import { Press } from '../Press'
import { Sign } from '../Sign'

interface Step {
  /** What the step leads to. */
  name: string
  onPress: () => void
}

interface CalendarPageProps {
  head: ReactNode
  back?: Step
  on?: Step
  children: ReactNode
}

/** One page of the calendar, with the ways to the pages beside it. */
export function CalendarPage({ head, back, on, children }: CalendarPageProps) {
  const box = useRef<ComponentRef<typeof View>>(null)
  // The control that turned the page has gone, and in the browser the keyboard's place with it.
  useEffect(() => {
    if (Platform.OS !== 'web' || document.activeElement !== document.body) return
    const page = box.current as unknown as HTMLElement
    page.querySelector('button')?.focus()
  }, [])
  return (
    <View ref={box} {...arrowKeys}>
      <View style={styles.head}>
        <View style={styles.title}>{head}</View>
        {back && (
          <Press {...back} style={styles.arrow}>
            <Sign name="back" size={20} />
          </Press>
        )}
        {on && (
          <Press {...on} style={styles.arrow}>
            <Sign name="on" size={20} />
          </Press>
        )}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const WEEK_DAYS_HEIGHT = 24

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_SIZE },
  title: { flexGrow: 1, flexDirection: 'row', gap: Sizes.Medium },
  // As high as the longest month, so that nothing below moves while pages turn.
  content: { minHeight: WEEK_DAYS_HEIGHT + 6 * TOUCH_SIZE },
  // Narrower where an enlarged page leaves no room beside the title.
  arrow: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
