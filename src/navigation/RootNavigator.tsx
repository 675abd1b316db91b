/*
 * Mounts the navigation for the stack that the state calls for, with the overlays around it. Each
 * route shown, the first one included, is noted, gives a waiting link its chance to open and
 * starts loading ahead. Links, language switches and the back button are subscribed to outside the
 * container, so they outlast a change of stack.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { useState } from 'react'

import { useEffectOnce } from '@/core/hooks'
import { globalGoBack, navigationRef, takeStart } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { leaveToast } from '@/core/toast'
import { onLanguageChange } from '@/i18n'
import { subscribeToBackButton } from '@/platform/backButton'
import { Colors } from '@/theme'

import { loadAhead } from './ahead'
import { openWaitingLink } from './links/open'
import { useLinks } from './links/useLinks'
import { Overlays } from './popups/Overlays'
import type { Stack } from './routes'
import { ScreenStack } from './Stack'
import { stackShown } from './stackShown'
import { noteRoute } from './tabShown'

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.SeashellPeach } }
const documentTitle = { enabled: false }
const ignore = () => {}

/**
 * Also runs from onReady, because onStateChange does not report the initial state.
 */
function note() {
  noteRoute()
  openWaitingLink()
  loadAhead()
}

function noteChange() {
  note()
  leaveToast()
}

function goBack() {
  globalGoBack()
  return true
}

export function RootNavigator() {
  const stack = useRootSelector(stackShown)
  useLinks()
  // Its names are others now.
  useEffectOnce(() => onLanguageChange(noteRoute))
  // The navigator itself hears a phone's button, but not a browser's.
  useEffectOnce(() => subscribeToBackButton(goBack))
  // The key makes React discard the whole container when the stack changes, its navigation state
  // included.
  return (
    <Overlays stack={stack}>
      <Screens key={stack} stack={stack} />
    </Overlays>
  )
}

/** Nothing of one stack survives in the other. Going to a screen that the shown stack doesn't have changes nothing. */
function Screens({ stack }: { stack: Stack }) {
  // Passed as an initialiser, so the start is taken when a stack mounts and not again at each
  // drawing.
  const [start] = useState(takeStart)
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={start && { routes: start }}
      theme={theme}
      documentTitle={documentTitle}
      onUnhandledAction={ignore}
      onReady={note}
      onStateChange={noteChange}
    >
      <ScreenStack stack={stack} />
    </NavigationContainer>
  )
}
