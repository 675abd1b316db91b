import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Button, Screen } from '@/components'
import { matchingText } from '@/core/language'
import { inResourceStore } from '@/core/links'
import { globalGoBack, useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { fillHtml, I18n, useLanguage } from '@/i18n'
import { AgreementHeader, HeaderSectionBarPage } from '@/planPage'
import { WebView } from '@/platform/webView'

import { application, useJourney } from '../journey/state'

const page = (pictures: string) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=3, user-scalable=yes">
<style>body { margin: 0; padding: 24px 0 } img { display: block; width: 99%; margin: auto }</style>
${pictures}`

const picture = (path: string) =>
  fillHtml('<img alt="" src="{address}">', { '{address}': inResourceStore(path) })

/** The hospitals at which nothing is paid for, as the insurer publishes them. */
export default function HospitalListScreen() {
  useLanguage()
  const { fieldId } = useParams<'ConfirmationHospitalJourney'>()
  const { carrierProductId = '' } = useJourney()
  const published = useRootSelector(OfflineSettingSelector.blacklistHospitalSelector)
  const key = Object.keys(published).find((products) => products.includes(carrierProductId))
  const { title, links } = (key && published[key]) || {}
  const name = matchingText(title) || I18n.blacklistHospitalsTitle
  const [isLoading, setLoading] = useState(false)

  function agree() {
    application.answer(fieldId, true)
    globalGoBack()
  }

  return (
    <Screen
      isPaper
      isStill
      isLoading={isLoading}
      header={<AgreementHeader title={name} />}
      foot={<Button title={I18n.iHaveReadAndAgreed} onPress={agree} />}
    >
      <HeaderSectionBarPage />
      <WebView
        isStill
        html={page((links ?? []).map(picture).join('\n'))}
        label={name}
        onLoading={setLoading}
        style={styles.list}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 } })
