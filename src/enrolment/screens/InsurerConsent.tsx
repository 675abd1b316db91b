/*
 * Shows the consent terms published for the journey's product and, once they are agreed to, ticks
 * the consent in the application and goes back.
 */
import { OfflineSettingSelector } from '@/backend'
import { findBy } from '@/core/lists'
import { inResourceStore } from '@/core/links'
import { globalGoBack } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

import { ReadAndAgree } from '../documents/ReadAndAgree'
import { application, useJourney } from '../journey/state'

function agree() {
  application.answer('isAgreeWithChubbConsent', true)
  globalGoBack()
}

/** What the insurer wants its customers to consent to. */
export default function InsurerConsentScreen() {
  useLanguage()
  const { carrierProductId } = useJourney()
  const published = useRootSelector(OfflineSettingSelector.productsConsentUrlsSelector)
  const path = findBy(published, 'productId', carrierProductId)?.url
  // As long as no consent addresses are published there is no source at all; after that the
  // document is fetched with caching turned off.
  return (
    <ReadAndAgree
      title={I18n.termCondition}
      source={published.length > 0 ? { uri: inResourceStore(String(path ?? '')), cache: false } : undefined}
      onAgree={agree}
    />
  )
}
