import lists from '@react-native/virtualized-lists'
import { useLayoutEffect } from 'react'
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'

import type { WindowProps } from './types'

const takeTouch = () => true

/**
 * Clear glass over everything that is shown so far. Not a `Modal`: an iPhone shows one over another, but never two over
 * the same screen, and the second would be lost for good.
 */
export function Window({ name, isCovered, children }: WindowProps) {
  // The keys would go on writing into a field beneath the glass.
  useLayoutEffect(() => Keyboard.dismiss(), [])
  return (
    <FullWindowOverlay>
      {/* A list on the glass doesn't belong to the one from which the window was opened. */}
      <lists.VirtualizedListContextResetter>
        <ScrollView.Context value={null}>
          <View
            aria-label={name}
            aria-hidden={isCovered}
            collapsable={false}
            onStartShouldSetResponder={takeTouch}
            style={StyleSheet.absoluteFill}
          >
            {children}
          </View>
        </ScrollView.Context>
      </lists.VirtualizedListContextResetter>
    </FullWindowOverlay>
  )
}
