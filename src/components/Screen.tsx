import type { ComponentRef, ReactNode, Ref } from 'react'
import {
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { letKeysScroll } from '@/platform/keyboard'
import { Colors, fit, Shadows, Sizes } from '@/theme'

import { DefaultStatusBar } from './DefaultStatusBar'
import { IS_UNDER_KEYBOARD, useEdges, useLastLine } from './edges'
import { CustomsActivityIndicatorComponent } from './Loader'
import { Picture, type PictureHandle } from './Picture'
import { RevealContext, useRevealing } from './reveal'
import { useNearEnd } from './useNearEnd'

interface ScreenProps {
  /** Reaches up behind the phone's status line. Without one, the page begins below that line. */
  header?: ReactNode
  /** Opens the page over the full width and moves with it. Without a header it reaches up like one. */
  banner?: ReactNode
  /** The page lies over the foot of the banner, like paper on a cloth. */
  isLaidOver?: boolean
  /** On a page so short that the bar would never show, it stands above the foot. */
  isBarKept?: boolean
  /** White paper that ends the page: mostly the main pill. */
  foot?: ReactNode
  /** Stays above the foot of the screen while the page moves. */
  bar?: ReactNode
  /** So close to the end of the page the bar gives way to the foot. */
  barLeavesAt?: number
  /** White ground in place of the peach one. */
  isPaper?: boolean
  /** Lies beneath the whole screen, in place of a plain ground, and stays while the page moves. */
  cloth?: PictureHandle
  /** For pages that scroll by themselves or not at all. */
  isStill?: boolean
  isLoading?: boolean
  scroller?: Ref<ComponentRef<typeof ScrollView>>
  onScroll?: ScrollViewProps['onScroll']
  /** Of the part between header and foot. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** How often the place on the page is told, in milliseconds. */
const FRAME = 15

/** The frame of every screen. */
export function Screen({
  header,
  banner,
  isLaidOver,
  foot,
  bar,
  barLeavesAt,
  isBarKept,
  isPaper,
  cloth,
  isStill,
  isLoading,
  scroller,
  onScroll,
  style,
  children,
}: ScreenProps) {
  const { top, bottom } = useEdges()
  const end = useNearEnd(barLeavesAt)
  const isBarInPage = isBarKept && end.isShort
  const revealing = useRevealing(scroller)
  const inset = { paddingBottom: Math.max(bottom, Sizes.Medium) + Sizes.Regular }
  const lastLine = { paddingBottom: useLastLine() }
  const ground = isPaper && styles.paper
  const page = [styles.page, isLaidOver && [styles.over, ground], !foot && lastLine, style]
  return (
    <KeyboardAvoidingView behavior="padding" enabled={IS_UNDER_KEYBOARD} style={[styles.screen, ground]}>
      <DefaultStatusBar />
      {cloth && <Picture source={cloth} contentFit="cover" style={styles.cloth} />}
      {header ? (
        <View role="banner" style={styles.header}>
          {header}
        </View>
      ) : (
        !banner && <View style={{ height: top }} />
      )}
      <View role="main" style={styles.main}>
        {isStill ? (
          <View style={[styles.still, style]}>{children}</View>
        ) : (
          <ScrollView
            ref={revealing.scroller}
            onLayout={end.onLayout}
            onContentSizeChange={(width, height) => {
              end.onContentSizeChange(width, height)
              letKeysScroll(revealing.scroller.current)
            }}
            onScroll={(event) => {
              end.onScroll(event)
              onScroll?.(event)
            }}
            scrollEventThrottle={FRAME}
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <View ref={revealing.page} collapsable={false}>
              {banner}
            </View>
            <RevealContext value={revealing.reveal}>
              <View style={page}>{children}</View>
            </RevealContext>
            {foot && (
              <View style={[styles.foot, inset]}>
                {isBarInPage && bar}
                {foot}
              </View>
            )}
          </ScrollView>
        )}
        {isStill && foot && <View style={[styles.foot, inset]}>{foot}</View>}
        {bar && !end.isNearEnd && !isBarInPage && <View style={[styles.foot, styles.bar, inset]}>{bar}</View>}
      </View>
      {isLoading && <CustomsActivityIndicatorComponent />}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.SeashellPeach },
  paper: { backgroundColor: Colors.White },
  cloth: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  // Its shadow lies on the page.
  header: { zIndex: 1 },
  main: { flex: 1 },
  content: { flexGrow: 1 },
  page: { flexGrow: 1, paddingHorizontal: Sizes.Medium, paddingBottom: Sizes.Large },
  over: {
    marginTop: -fit(20),
    borderTopLeftRadius: Sizes.Large,
    borderTopRightRadius: Sizes.Large,
    backgroundColor: Colors.SeashellPeach,
  },
  still: { flex: 1 },
  foot: {
    gap: Sizes.Regular,
    paddingTop: Sizes.SemiLargeNext,
    paddingHorizontal: Sizes.Medium,
    borderTopLeftRadius: Sizes.Large,
    borderTopRightRadius: Sizes.Large,
    backgroundColor: Colors.White,
  },
  bar: {
    paddingTop: Sizes.Medium,
    borderTopLeftRadius: Sizes.SemiLarge,
    borderTopRightRadius: Sizes.SemiLarge,
    ...Shadows.bar,
  },
})
