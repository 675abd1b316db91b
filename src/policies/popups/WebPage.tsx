/*
 * Shows the page at `addressUrl` in a web view that fills a full-screen modal. The web view
 * reports through `setLoading`, and the indicator stays for as long as that report is true.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { CustomsActivityIndicatorComponent, FullScreenModal } from '@/components'
import type { QuestionProps } from '@/core/questions'
import { useLanguage } from '@/i18n'
import { WebView } from '@/platform/webView'

/** One page of the web over the screen. */
export default function WebPage({ visible, input, onClose }: QuestionProps<'InternalWebModal'>) {
  useLanguage()
  // Starts as false, since without an address there is no web view that could ever set it back.
  const [isLoading, setLoading] = useState(false)
  const { title, addressUrl } = input
  return (
    <FullScreenModal visible={visible} title={title} onClose={onClose}>
      <View style={styles.page}>
        {addressUrl ? (
          <WebView address={addressUrl} label={title} onLoading={setLoading} style={styles.page} />
        ) : null}
        {isLoading && <CustomsActivityIndicatorComponent />}
      </View>
    </FullScreenModal>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
