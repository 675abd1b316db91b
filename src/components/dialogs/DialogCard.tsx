import type { ComponentRef, ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View, type ScrollViewProps } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { Answers, type AnswersProps } from '../Answers'

interface DialogCardProps
  extends
    AnswersProps,
    Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'contentContainerStyle' | 'children'> {
  scroller?: Ref<ComponentRef<typeof ScrollView>>
  isWide?: boolean
  /** Stands above the answers, in sight as they are. */
  foot?: ReactNode
}

/** The paper of a dialog. What the window is too low for scrolls, and the answers stay in sight. */
export function DialogCard({
  scroller,
  isWide,
  foot,
  answers,
  isInRow,
  children,
  ...scrolling
}: DialogCardProps) {
  const isLow = useWindowDimensions().height < LOW
  return (
    <View style={[styles.card, isWide && styles.wide]}>
      <ScrollView ref={scroller} keyboardShouldPersistTaps="handled" style={styles.content} {...scrolling}>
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
