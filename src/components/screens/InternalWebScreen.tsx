import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'

import { useEffectOnce } from '@/core/hooks'
import { useParams } from '@/core/navigation'
import { WebView } from '@/platform/webView'

import { Header } from '../Header'
import { Screen } from '../Screen'

/** One page of the web under the app's own header. Coming back to it starts again at its first address. */
export default function InternalWebScreen() {
  const { addressUrl } = useParams<'InternalWebScreen'>()
  const [isLoading, setIsLoading] = useState(false)
  const isFocused = useIsFocused()
  useEffectOnce(() => Keyboard.dismiss())

  return (
    <Screen isPaper isStill header={<Header />} isLoading={isLoading && isFocused}>
      {addressUrl && isFocused ? (
        <WebView
          isDrawnInSoftware
          address={addressUrl}
          label={addressUrl}
          onLoading={setIsLoading}
          style={styles.page}
        />
      ) : null}
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
})
