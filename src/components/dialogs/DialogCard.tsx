import { useRef, useState, type ComponentRef, type ReactNode, type Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View, type ScrollViewProps } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { Answers, type AnswersProps } from '../Answers'
import { scrolledByKeys } from '../scrolledByKeys'

interface DialogCardProps extends AnswersProps, Pick<ScrollViewProps, 'contentContainerStyle' | 'children'> {
  scroller?: Ref<ComponentRef<typeof ScrollView>>
  isWide?: boolean
  /** Stands above the answers, in sight as they are. */
  foot?: ReactNode
  /** There is more to read than room for it, which is as high as told. */
  onTight?: (room: number) => void
}

/** The paper of a dialog. What the window is too low for scrolls, and the answers stay in sight. */
export function DialogCard({
  scroller,
  isWide,
  foot,
  answers,
  isInRow,
  onTight,
  children,
  contentContainerStyle,
}: DialogCardProps) {
  const isLow = useWindowDimensions().height < LOW
  const heights = useRef({ shown: 0, whole: 0 })
  const [isTight, setTight] = useState(false)
  function note(changes: Partial<typeof heights.current>) {
    const { shown, whole } = Object.assign(heights.current, changes)
    const isTight = shown > 0 && whole > shown + 1
    setTight(isTight)
    if (isTight) onTight?.(shown)
  }
  return (
    <View style={[styles.card, isWide && styles.wide]}>
      <ScrollView
        ref={scroller}
        {...(isTight && scrolledByKeys)}
        onLayout={({ nativeEvent }) => note({ shown: nativeEvent.layout.height })}
        onContentSizeChange={(_, whole) => note({ whole })}
        keyboardShouldPersistTaps="handled"
        style={styles.content}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
      {foot}
      <Answers
        answers={answers}
        isInRow={isInRow || isLow}
        style={[styles.answers, isWide && styles.wideAnswers, isLow && styles.low]}
      />
    </View>
  )
}

/** As on a phone held sideways. */
const LOW = 480

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH - 2 * fit(30),
    flexShrink: 1,
    borderRadius: Sizes.Regular,
    backgroundColor: Colors.White,
    ...Shadows.card,
  },
  wide: { width: SCREEN_WIDTH - 2 * Sizes.Medium },
  content: { flexGrow: 0 },
  answers: { marginTop: Sizes.Light, marginBottom: fit(30), marginHorizontal: Sizes.SemiLarge },
  wideAnswers: { marginBottom: fit(20), marginHorizontal: Sizes.Medium },
  low: { marginBottom: Sizes.Medium },
})
