/*
 * Gives a component one pan responder for its whole life, while the callbacks behind it are
 * replaced after each render. The responder's handlers look up the latest callbacks only when they
 * are called, so a gesture under way reaches the current ones.
 */
import { useLayoutEffect, useState } from 'react'
import { PanResponder, type PanResponderCallbacks } from 'react-native'

function createPan() {
  let latest: PanResponderCallbacks = {}
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (...told) => !!latest.onMoveShouldSetPanResponder?.(...told),
    onPanResponderGrant: (...told) => latest.onPanResponderGrant?.(...told),
    onPanResponderMove: (...told) => latest.onPanResponderMove?.(...told),
    onPanResponderRelease: (...told) => latest.onPanResponderRelease?.(...told),
    onPanResponderTerminate: (...told) => latest.onPanResponderTerminate?.(...told),
    // Without an answer from the callbacks, the gesture is given up to whoever asks for it.
    onPanResponderTerminationRequest: (...told) => latest.onPanResponderTerminationRequest?.(...told) ?? true,
  })
  return {
    panHandlers,
    follow(callbacks: PanResponderCallbacks) {
      latest = callbacks
    },
  }
}

/** Follows one gesture to its end, however often the component is drawn meanwhile. */
export function usePan(callbacks: PanResponderCallbacks) {
  const [{ panHandlers, follow }] = useState(createPan)
  useLayoutEffect(() => follow(callbacks))
  return panHandlers
}
