import { Platform, View } from 'react-native'
import { WebView as SystemWebView } from 'react-native-webview'

import { isWebAddress } from '../links/addresses'
import { readScroll, scrollScript } from './scroll'
import type { WebViewProps } from './types'

export type * from './types'

// Frames inside a page, and documents of our own, have addresses like "about:blank".
const isLoadable = (address: string) => isWebAddress(address) || address.startsWith('about:')

export function WebView(props: WebViewProps) {
  const { address = '', html, script = '', label, onLoading, onAddress, onScroll, onMessage, mayLoad } = props
  if (html === undefined && !isWebAddress(address)) return <View style={props.style} />
  return (
    <SystemWebView
      accessibilityLabel={label}
      // What lies outside this list would be handed to other apps unasked.
      originWhitelist={['*']}
      source={html === undefined ? { uri: address } : { html }}
      javaScriptEnabled={!props.isStill}
      injectedJavaScript={`${scrollScript}${script};true`}
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      setSupportMultipleWindows={false}
      androidLayerType={props.isDrawnInSoftware ? 'software' : 'none'}
      onShouldStartLoadWithRequest={({ url, navigationType }) => {
        const isClick = Platform.OS !== 'ios' || navigationType === 'click'
        return (mayLoad?.(url, isClick) ?? true) && isLoadable(url)
      }}
      onLoadStart={() => onLoading?.(true)}
      onLoadEnd={() => onLoading?.(false)}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onMessage={({ nativeEvent }) => {
        const scroll = readScroll(nativeEvent.data)
        if (scroll) onScroll?.(scroll)
        else onMessage?.(nativeEvent.data)
      }}
      style={props.style}
    />
  )
}
