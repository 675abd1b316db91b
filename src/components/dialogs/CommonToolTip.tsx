import { useState, type ReactNode } from 'react'
import { Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'

import { Colors, SCREEN_WIDTH } from '@/theme'

import { Layer } from './Layer'
import { useModalRule } from './modalRule'
import { useFade } from './useFade'

interface CommonToolTipProps {
  isVisible: boolean
  /** What the tooltip is about, read out when it opens. */
  name: string
  /** Where on the page the control stands that opened the tooltip. */
  tooltipPX: number
  tooltipPY: number
  /** How high the content makes the bubble. */
  dynamicHeight: number
  contentView: ReactNode
  onHideModal?: () => void
}

/** A speech bubble above the control it speaks of. Any press closes it. */
export function CommonToolTip({
  isVisible,
  name,
  tooltipPX,
  tooltipPY,
  dynamicHeight,
  contentView,
  onHideModal,
}: CommonToolTipProps) {
  const place = [isVisible, tooltipPX, tooltipPY, dynamicHeight].join()
  const [dismissed, setDismissed] = useState('')
  if (dismissed && !isVisible) setDismissed('')
  // The app stands in the middle of a wide browser window.
  const left = (useWindowDimensions().width - SCREEN_WIDTH) / 2 + EDGE
  const fade = useFade(useModalRule(isVisible && dismissed !== place))
  if (!fade.isPresent) return null

  function dismiss() {
    setDismissed(place)
    onHideModal?.()
  }

  return (
    <Layer
      fade={fade}
      name={name}
      dim={Colors.BlackHalfOpacity}
      onPressOutside={dismiss}
      onBackButton={dismiss}
      style={styles.layer}
    >
      <Pressable
        role="tooltip"
        onPress={dismiss}
        style={[styles.bubble, { left, top: tooltipPY - dynamicHeight - GAP, height: dynamicHeight }]}
      >
        {contentView}
        <View style={[styles.arrow, { left: tooltipPX + ARROW_SHIFT - left }]} />
      </Pressable>
    </Layer>
  )
}

const EDGE = 15
const GAP = Platform.OS === 'android' ? 45 : 15
/** From the control's place to the arrow's left corner. */
const ARROW_SHIFT = 10
const ARROW = 12

const styles = StyleSheet.create({
  layer: { alignItems: 'flex-start', justifyContent: 'flex-start' },
  bubble: {
    position: 'absolute',
    width: SCREEN_WIDTH - 2 * EDGE,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: Colors.White,
    boxShadow: `0 12px 0 ${Colors.Black5PercentOpacity}`,
  },
  arrow: {
    position: 'absolute',
    top: '100%',
    borderTopWidth: ARROW,
    borderLeftWidth: ARROW / 2,
    borderRightWidth: ARROW / 2,
    borderTopColor: Colors.White,
    borderLeftColor: Colors.Transparent,
    borderRightColor: Colors.Transparent,
  },
})
