/*
 * Draws the current toast as a bar at the top or the foot and fades it in and out. `useToast` says
 * what is to be shown; the host keeps the last toast besides, so that it still has words to draw
 * while the fade runs out. The kind of toast picks icon and colours from a table, its position the
 * edge it stands at and the side it slides in from.
 */
import { use, useState } from 'react'
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native'

import {
  addedToastImage,
  errorToastImage,
  successToastImage,
  trashToastImage,
  warningToastImage,
} from '@/assets/image/toasts'
import { trashBlackIcon } from '@/assets/image/trash-icon'
import { hideToast, useToast, type ToastKind } from '@/core/toast'
import { Colors, fit, SCREEN_WIDTH, Shadows, Sizes } from '@/theme'

import { useFade } from './dialogs/useFade'
import { CoveredFoot, useEdges } from './edges'
import { Picture, type PictureHandle } from './Picture'
import { Press } from './Press'
import { Text } from './Text'

interface ToastLook {
  icon: PictureHandle
  ground: string
  edge: string
  words: string
  action: string
}

/**
 * Holds no icon, since kinds that share colours may differ in it, as the two red ones do.
 */
const green = { ground: Colors.GreenToast, edge: Colors.GreenDark, words: Colors.White, action: Colors.White }
const orange = {
  ground: Colors.FlamingoToast,
  edge: Colors.FlamingoToastBorder,
  words: Colors.White,
  action: Colors.White,
}
const red = { ground: Colors.RedLight, edge: Colors.RedLine, words: Colors.RedDark, action: Colors.Black }

/** How each kind of toast is drawn. */
export const ToastHelper: Record<ToastKind, ToastLook> = {
  SignUpToast: {
    icon: successToastImage,
    ground: Colors.Sulu,
    edge: Colors.GreenDark,
    words: Colors.Black,
    action: Colors.GreenDark,
  },
  AddedWishlist: { icon: addedToastImage, ...green },
  Sucess: { icon: addedToastImage, ...green },
  Warning: { icon: warningToastImage, ...orange },
  AlertClaimRequest: { icon: warningToastImage, ...orange },
  ErrorSystem: { icon: errorToastImage, ...red },
  RemovedWishlist: { icon: trashToastImage, ...red },
  RemovePhotoClaim: {
    icon: trashBlackIcon,
    ground: Colors.RoseWhite,
    edge: Colors.RedLine,
    words: Colors.Black,
    action: Colors.Crimson,
  },
}

export interface ToastHostProps {
  /** Where the toasts at the top begin. */
  top?: number
}

/** Draws the toast of the moment above whatever it is mounted in. */
export function ToastHost({ top }: ToastHostProps) {
  const edges = useEdges()
  // Where this is zero or unset, a toast at the foot keeps its distance from the screen's edge
  // instead.
  const tabBar = use(CoveredFoot)
  const toast = useToast()
  const { isPresent, progress } = useFade(!!toast, { isAside: true })
  // While it fades, the toast is already forgotten.
  const [last, setLast] = useState(toast)
  // Set while rendering, not in an effect: React renders again at once, so a new toast never
  // appears with the words of the one before. An empty `toast` leaves `last` alone, and the
  // comparison keeps this from looping.
  if (toast && toast !== last) setLast(toast)
  if (!isPresent || !last) return null

  const { type, position, text1, text2, props } = last
  const { icon, ground, edge, words, action } = ToastHelper[type]
  const isAtTop = position === 'top'
  // As `progress` goes from 0 to 1, a toast at the top comes down from 20 above its place, one at
  // the foot rises from 20 below.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [isAtTop ? -20 : 20, 0] })

  // The callback is optional: an action without one just hides the toast.
  function act() {
    props?.onUndoCallback?.()
    hideToast()
  }

  return (
    <View
      style={[
        styles.place,
        isAtTop
          ? { top: (top ?? edges.top) + Sizes.Regular }
          : { bottom: tabBar ? tabBar + Sizes.Wide : edges.bottom + ABOVE_FOOT },
      ]}
    >
      <Animated.View
        role="alert"
        style={[
          styles.bar,
          { backgroundColor: ground, borderColor: edge, opacity: progress, transform: [{ translateY }] },
        ]}
      >
        <Picture source={icon} width={46} height={28} />
        <Text look="amount" small color={words} style={styles.message}>
          {text1}
        </Text>
        {text2 ? (
          <Press onPress={act}>
            <Text look="amount" small color={action}>
              {text2}
            </Text>
          </Press>
        ) : null}
      </Animated.View>
    </View>
  )
}

/** Clear of the pill that ends a page. */
const ABOVE_FOOT = fit(130)

const place: ViewStyle = { position: 'absolute', right: 0, left: 0, alignItems: 'center', zIndex: 2000 }

/**
 * The place spans the whole width to centre the bar. With `box-none` it takes no touches itself,
 * so those beside the bar reach the page, while the action can still be pressed.
 */
const styles = StyleSheet.create({
  place: { ...place, pointerEvents: 'box-none' },
  bar: {
    width: SCREEN_WIDTH * 0.9,
    minHeight: fit(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: fit(6),
    paddingLeft: 5,
    paddingRight: 15,
    borderWidth: 0.5,
    borderRadius: 10,
    ...Shadows.card,
  },
  message: { flex: 1 },
})
