/*
 * Shows a product's terms as a column of page pictures, with an agree button at the foot unless
 * the route hides it. A field id in the route's parameters brings the agreement header and the
 * scrolling hint, and also decides how the consent is passed on.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { Button, Header, Screen } from '@/components'
import { useEffectOnce } from '@/core/hooks'
import { globalGoBack, returnWith, ScreenEnum, useParams } from '@/core/navigation'
import { steps } from '@/core/steps'
import { I18n, useLanguage } from '@/i18n'
import { analytics } from '@/platform/analytics'
import { device } from '@/platform/device'

import { AgreementHeader } from '../terms/AgreementHeader'
import { HeaderSectionBarPage } from '../terms/HeaderSectionBarPage'
import { LightImage } from '../terms/LightImage'
import { termsPages } from '../terms/pages'

/** The terms of a product, page by page: to be read, or to be agreed to below the last one. */
export default function TermsAndConditions() {
  useLanguage()
  const isOnPlanPage = useRoute().name === ScreenEnum.TermsAndConditionsPlanDetail
  const { carrierProductId, fieldId, screen, isHiddenButtonAgree, isHasRider } =
    useParams<'TermsAndConditionsJourney'>()
  // Built once, so the pages keep the language and parameters of the first render. The flag passed
  // here follows from the lack of a screen to return to, not from the route's name as above.
  const [pages] = useState(() =>
    termsPages({ productId: carrierProductId, hasRider: isHasRider, isOnPlanPage: !screen }),
  )
  useEffectOnce(() =>
    analytics.logEvent('tncLoading', {
      os: device.systemName,
      date: new Date().toISOString(),
      ...(isOnPlanPage
        ? { screen: 'plan detail' }
        : { screen: 'journey', id: fieldId, productId: carrierProductId }),
    }),
  )

  async function agree() {
    // The field id wins over the screen. If agreeInJourney rejects, the user stays here; with
    // neither parameter a press does nothing.
    if (fieldId) {
      await steps.agreeInJourney(fieldId)
      globalGoBack()
    } else if (screen) {
      returnWith(screen, { isAgreed: true })
    }
  }

  return (
    <Screen
      isPaper
      header={fieldId ? <AgreementHeader /> : <Header />}
      foot={!isHiddenButtonAgree && <Button title={I18n.agreeTeamCondition} onPress={agree} />}
      style={styles.pages}
    >
      {fieldId && <HeaderSectionBarPage />}
      {pages.map((page) => (
        <LightImage key={page.type} {...page} productId={carrierProductId} />
      ))}
    </Screen>
  )
}

const styles = StyleSheet.create({ pages: { paddingHorizontal: 0 } })
