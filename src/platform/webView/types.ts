import type { StyleProp, ViewStyle } from 'react-native'

export interface PageScrollEvent {
  nativeEvent: {
    contentOffset: { y: number }
    contentSize: { height: number }
    layoutMeasurement: { height: number }
  }
}

export interface WebViewProps {
  /** A page on the web; an address of any other kind shows nothing. */
  address?: string
  /** A document of our own in place of an address. */
  html?: string
  /** Words and pictures only: no script runs, and nobody learns where the page is scrolled. */
  isStill?: boolean
  /** Runs in the page once it has loaded. */
  script?: string
  /** Read out for the page, such as its title. */
  label: string
  onLoading?: (isLoading: boolean) => void
  /** The page that is shown, whenever it changes. */
  onAddress?: (address: string) => void
  /** Called once when the page has loaded, then whenever it is scrolled. */
  onScroll?: (event: PageScrollEvent) => void
  /** Texts that the page posts through `window.ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void
  /** Whether the page may go to an address. `isClick`: the user followed a link. */
  mayLoad?: (address: string, isClick: boolean) => boolean
  /**
   * Draws without the graphics chip on Android, where a page that holds much else can take the app down while screens
   * slide.
   */
  isDrawnInSoftware?: boolean
  style?: StyleProp<ViewStyle>
}
