/*
 * Shows the terms in the current language and, if the params ask for it, a button to agree once
 * they are read. The web view reports scrolling to useReading, messages to openDetail and
 * addresses to mayLoad. Agreeing passes `isAgreed` to the screen named in the params, or just goes
 * back when none is named.
 */
import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Button, Header, readCommand, Screen } from '@/components'
import { globalGoBack, globalNavigate, returnWith, ScreenEnum, useParams } from '@/core/navigation'
import { settings } from '@/core/settings'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { links } from '@/platform/links'
import { WebView } from '@/platform/webView'

import { useReading } from '../useReading'

/** Addresses that other apps of the phone deal with. */
const FOR_THE_SYSTEM = /^(tel|mailto|maps|geo|sms):/

/**
 * Answers whether the page may go to an address, and hands some to the system on the way:
 * `tel:19000024` opens outside and gives false, a `blob:` address only gives false.
 */
function mayLoad(address: string) {
  if (FOR_THE_SYSTEM.test(address)) void links.open(address)
  return !FOR_THE_SYSTEM.test(address) && !address.startsWith('blob')
}

export default function NewTermsConditions() {
  const { screen, showAgreeButton } = useParams<'NewTermsConditions'>()
  const documents = useRootSelector(OfflineSettingSelector.decreeConsentUrlsSelector)[useLanguage()]
  // The web view is mounted only in focus, so it loads anew after the details. What was read
  // survives, because useReading lives in this component.
  const isFocused = useIsFocused()
  const [isLoading, setLoading] = useState(false)
  const { isRead, onScroll } = useReading()

  const agree = () => (screen ? returnWith(screen, { isAgreed: true }) : globalGoBack())
  const openDetail = (message: string) => {
    // Only the command counts; the address comes from the settings, not from the page's message.
    if (readCommand(message)?.command !== 'openLink' || !documents?.tncDetail) return
    const addressUrl = `${settings.S3_FRONT_END_RESOURCE}/${documents.tncDetail}`
    globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl })
  }

  return (
    <Screen
      isStill
      isPaper
      isLoading={isLoading}
      header={<Header />}
      foot={isRead && showAgreeButton && <Button title={I18n.agreeTeamCondition} onPress={agree} />}
    >
      {isFocused && documents?.tnc && (
        <WebView
          label={I18n.termsAndCondition}
          address={`${settings.S3_FRONT_END_RESOURCE}/${documents.tnc}`}
          onLoading={setLoading}
          onScroll={onScroll}
          onMessage={openDetail}
          mayLoad={mayLoad}
          style={styles.page}
        />
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
