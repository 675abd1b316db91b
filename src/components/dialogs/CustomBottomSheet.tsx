import { useState, type ReactNode } from 'react'
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'

import { Colors, fit, SCREEN_WIDTH, Sizes } from '@/theme'

import { usePhoneEdges } from '../edges'
import { Text } from '../Text'
import { usePan } from '../usePan'
import { Layer } from './Layer'
import { useModalRule } from './modalRule'
import { useFade } from './useFade'

type CustomBottomSheetProps = (
  | { title: string; name?: undefined }
  /** What the sheet is about, read out when it opens, where no title tells it. */
  | { title?: undefined; name: string }
) & {
  visible: boolean
  /** The user pressed beside the sheet or pulled it down. Its owner hides it. */
  onClose: () => void
  /**
   * The height as a share of the screen's, such as "45%"; the content scrolls by itself. Without it, the sheet is as
   * high as its content, and scrolls where the screen is too low.
   */
  snapPoint?: string
  children?: ReactNode
}

/** A sheet that comes up from the foot of the screen. */
export function CustomBottomSheet({
  visible,
  onClose,
  snapPoint,
  title,
  name = title,
  children,
}: CustomBottomSheetProps) {
  const fade = useFade(useModalRule(visible))
  const { height } = useWindowDimensions()
  const edges = usePhoneEdges()
  const grip = useGrip(onClose)
  if (!fade.isPresent) return null

  const limit = snapPoint ? (height * parseFloat(snapPoint)) / 100 : undefined
  const away = fade.progress.interpolate({ inputRange: [0, 1], outputRange: [limit ?? height, 0] })
  return (
    <Layer
      fade={fade}
      name={name}
      isSlidIn
      onPressOutside={onClose}
      onBackButton={onClose}
      style={[styles.layer, { paddingTop: edges.top }]}
    >
      <Animated.View
        style={[
          styles.sheet,
          {
            height: limit,
            paddingBottom: Math.max(edges.bottom + Sizes.Medium, Sizes.Large),
            transform: [{ translateY: Animated.add(away, grip.pulled) }],
          },
        ]}
      >
        <View {...grip.handlers} style={styles.head}>
          <View style={styles.grip} />
          {title ? (
            <Text look="sectionTitle" center>
              {title}
            </Text>
          ) : null}
        </View>
        {limit ? (
          children
        ) : (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={styles.whole}
            contentContainerStyle={styles.edges}
          >
            {children}
          </ScrollView>
        )}
      </Animated.View>
    </Layer>
  )
}

/** How far a sheet is pulled before it lets go. */
const LETS_GO = 60

function useGrip(onClose: () => void) {
  const [pulled] = useState(() => new Animated.Value(0))
  const back = () => pulled.setValue(0)
  const handlers = usePan({
    onMoveShouldSetPanResponder: (_, { dy }) => dy > 4,
    onPanResponderMove: (_, { dy }) => pulled.setValue(Math.max(0, dy)),
    onPanResponderRelease(_, { dy }) {
      back()
      if (dy > LETS_GO) onClose()
    },
    onPanResponderTerminate: back,
  })
  return { pulled, handlers }
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    width: SCREEN_WIDTH,
    // The keyboard leaves less room than the screen.
    flexShrink: 1,
    paddingHorizontal: Sizes.Medium,
    borderTopLeftRadius: Sizes.Large,
    borderTopRightRadius: Sizes.Large,
    backgroundColor: Colors.White,
  },
  // As wide as the sheet, so that the content keeps its shadows.
  whole: { flexGrow: 0, marginHorizontal: -Sizes.Medium },
  edges: { paddingHorizontal: Sizes.Medium },
  head: { gap: Sizes.Medium, paddingVertical: Sizes.Medium },
  grip: {
    alignSelf: 'center',
    width: fit(44),
    height: fit(4),
    borderRadius: fit(2),
    backgroundColor: Colors.AltoNew,
  },
})
