import { useEffect, useRef, type ComponentRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { OfflineSettingSelector } from '@/backend/settings'
import { useRootSelector } from '@/core/state'
import { shieldFromKeys } from '@/platform/keyboard'
import { Colors, Sizes } from '@/theme'

import { useIsLate, useIsShownByButton } from './busy'
import { Spinner } from './Spinner'

interface LoaderProps {
  /** Covers the place without showing why. */
  isHiddenActivityIndicator?: boolean
}

/** Covers its parent while something is awaited, so that nothing beneath it can be pressed. */
export function CustomsActivityIndicatorComponent({ isHiddenActivityIndicator }: LoaderProps) {
  // Some grounds would swallow the bare spinner.
  const isOnTile = !!useRootSelector(OfflineSettingSelector.showingGlobalLoadingMoreAttributeSelector)
  const cover = useRef<ComponentRef<typeof View>>(null)
  useEffect(() => shieldFromKeys(cover.current), [])
  const isSeen = useIsLate() && !isHiddenActivityIndicator
  const isShownByButton = useIsShownByButton()
  return (
    <View ref={cover} style={[styles.cover, isSeen && styles.veil]}>
      {isSeen && !isShownByButton && (
        <View style={[styles.spinner, isOnTile && styles.tile]}>
          <Spinner size="large" />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    // A double press on a button ends here, where a browser would select the whole page.
    userSelect: 'none',
  },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  spinner: { pointerEvents: 'none' },
  tile: {
    padding: Sizes.SemiLarge,
    borderRadius: Sizes.ExtraLight,
    backgroundColor: Colors.White,
  },
})
