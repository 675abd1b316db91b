/*
 * Shows the insurer's published hospital list as a page of pictures and records the customer's
 * agreement. The list is looked up by the journey's product in the remote settings, its pictures
 * are turned into an HTML document, and a web view displays that. Agreeing answers the field named
 * by the screen's parameters and goes back.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Button, Screen } from '@/components'
import { matchingText } from '@/core/language'
import { inResourceStore } from '@/core/links'
import { globalGoBack, useParams } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { fill, fillHtml, I18n, useLanguage } from '@/i18n'
import { AgreementHeader, HeaderSectionBarPage } from '@/planPage'
import { WebView } from '@/platform/webView'

import { application, useJourney } from '../journey/state'

/**
 * Puts the content in as it stands, so it has to be finished markup with its values already
 * escaped. The customer may enlarge the pictures up to three times.
 */
const page = (content: string) => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=3, user-scalable=yes">
<style>body { margin: 0; padding: 24px 0 } img { display: block; width: 99%; margin: auto }</style>
${content}`

const pictures = (name: string, paths: readonly string[]) =>
  paths
    .map((path, place) => {
      // Places count from 0 but pages from 1, so the second of three pictures is told as page 2 of
      // 3.
      const words = { '{1}': name, '{2}': place + 1, '{3}': paths.length }
      // The sentence is filled as plain text first and enters the markup only through fillHtml, so
      // a quotation mark in a title cannot break the tag.
      return fillHtml('<img alt="{words}" src="{address}">', {
        '{words}': fill(I18n.pageAsPicture, words),
        '{address}': inResourceStore(path),
      })
    })
    .join('\n')

/** The hospitals at which nothing is paid for, as the insurer publishes them. */
export default function HospitalListScreen() {
  useLanguage()
  const { fieldId } = useParams<'ConfirmationHospitalJourney'>()
  const { carrierProductId = '' } = useJourney()
  const published = useRootSelector(OfflineSettingSelector.blacklistHospitalSelector)
  // Looks for the product inside each key rather than for an equal key, as one entry can name
  // several products.
  const key = Object.keys(published).find((products) => products.includes(carrierProductId))
  // Without an entry both are undefined: the title falls back to the general one and the page has
  // no pictures.
  const { title, links } = (key && published[key]) || {}
  const name = matchingText(title) || I18n.blacklistHospitalsTitle
  const [isLoading, setLoading] = useState(false)

  function agree() {
    // The field comes from the parameters, so the box that opened the screen is the one that gets
    // ticked.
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
        html={page(pictures(name, links ?? []))}
        label={name}
        onLoading={setLoading}
        style={styles.list}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({ list: { flex: 1 } })
