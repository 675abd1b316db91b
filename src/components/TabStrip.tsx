/*
 * Draws a row of tabs that scrolls sideways and brings the selected one towards the middle. The
 * owner holds the selection: a press only reports an index, and the strip follows once `selected`
 * comes back changed. Each tab notes its middle when it is laid out, and scrolling relies on those
 * notes.
 */
import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { arrowKeys } from './arrowKeys'
import { Press } from './Press'
import { Text } from './Text'

interface TabStripProps {
  titles: readonly string[]
  selected: number
  onSelect: (index: number) => void
}

/** Parts of one page, of which one shows. */
export function TabStrip({ titles, selected, onSelect }: TabStripProps) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null)
  // By tab index. A ref, since a new measure needs no new render.
  const middles = useRef<number[]>([])
  const showTab = (index: number) => {
    const middle = middles.current[index]
    // Puts the tab's middle at half the screen: on a screen 400 wide, a middle at 500 scrolls to
    // 300. A tab not yet measured is skipped.
    if (middle !== undefined) strip.current?.scrollTo({ x: middle - SCREEN_WIDTH / 2, animated: true })
  }
  // An effect event, so the effect runs for a new `selected` only and not for each new `showTab`.
  const showSelected = useEffectEvent(showTab)
  useEffect(() => showSelected(selected), [selected])
  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        <View role="tablist" {...arrowKeys} style={styles.tabs}>
          {titles.map((title, index) => {
            const isSelected = index === selected
            return (
              <Press
                key={index}
                role="tab"
                aria-selected={isSelected}
                onPress={() => onSelect(index)}
                onLayout={({ nativeEvent: { layout } }) => {
                  middles.current[index] = layout.x + layout.width / 2
                  // The effect may run before the tabs are measured; then this brings the selected
                  // one into view.
                  if (isSelected) showTab(index)
                }}
                style={styles.tab}
              >
                <Text look="entry" bold={isSelected} orange={isSelected} center numberOfLines={1}>
                  {title}
                </Text>
                {isSelected && <View style={styles.bar} />}
              </Press>
            )
          })}
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.White, borderBottomWidth: 0.5, borderBottomColor: Colors.Silver },
  tabs: { flexGrow: 1, flexDirection: 'row' },
  tab: {
    height: fit(48),
    minWidth: fit(100),
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: Sizes.Regular,
  },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: fit(4),
    borderTopLeftRadius: fit(4),
    borderTopRightRadius: fit(4),
    backgroundColor: Colors.Orange,
  },
})
