import { useLayoutEffect } from 'react'
import { StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { topLayer } from '@/components/Foreground'
import { navigationRef } from '@/core/navigation'
import { RootStore } from '@/core/state'
import { RootNavigator } from '@/navigation'
import { isStrayTap } from '@/platform/doubleTap'
import { Colors, SCREEN_WIDTH } from '@/theme'

import { noteTouch } from './idle'
import { startUp } from './startUp'

const place = () => `${topLayer()} ${navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : ''}`

/** Asked at every touch. What it takes, nothing else gets. */
function watchTouch(event: GestureResponderEvent) {
  noteTouch()
  return isStrayTap(event, place())
}

/** A mouse's wheel; and what is typed on a phone's own keyboard, which is no part of the app. */
const furtherUse = { onWheel: noteTouch, onChange: noteTouch }

export function App() {
  // Before the effects of the screens: these then send nothing until the connection is known, and come first when
  // the phone's back button is pressed.
  useLayoutEffect(startUp, [])
  return (
    <Provider store={RootStore}>
      <SafeAreaProvider>
        <View
          style={styles.window}
          onStartShouldSetResponderCapture={watchTouch}
          // A browser keeps dialogs beside the window, from where only this event comes by.
          onPointerDown={noteTouch}
          onKeyDownCapture={noteTouch}
          {...furtherUse}
        >
          <View style={styles.phone}>
            <RootNavigator />
          </View>
        </View>
      </SafeAreaProvider>
    </Provider>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: Colors.Derby },
  phone: { flex: 1, width: SCREEN_WIDTH, overflow: 'hidden', backgroundColor: Colors.SeashellPeach },
})
