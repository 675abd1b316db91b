import { StatusBar } from 'react-native'

/** The phone's own status line, dark on every screen. */
export const DefaultStatusBar = () => <StatusBar barStyle="dark-content" />
