/*
 * Shows the map page set in the settings inside the app, in a web view that fills the space below
 * the header.
 */
import { StyleSheet } from 'react-native'

import { Header, Screen } from '@/components'
import { settings } from '@/core/settings'
import { I18n, useLanguage } from '@/i18n'
import { WebView } from '@/platform/webView'

/** Where the counters are that take a payment code. */
export default function PayooMap() {
  useLanguage()
  return (
    <Screen isStill header={<Header />}>
      <WebView label={I18n.viewAllPaymentLocations} address={settings.PAYOO_MAP} style={styles.page} />
    </Screen>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
