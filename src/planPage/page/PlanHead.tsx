/*
 * Settles the names of a product and its plan from two sources, the catalogue entry and the quote,
 * and draws them with logo and description. `namesOf` is a plain function of the page, so other
 * parts can show the same names without drawing this head.
 */
import { checkGeneralSetting } from '@/backend'
import { Text } from '@/components'
import { CardHead, CardPart, LogoBox } from '@/components/cards'
import { GeneralSettingPropertyEnum as Setting } from '@/core/generalSetting'
import { matchingText } from '@/core/language'
import { findBy } from '@/core/lists'
import { ProductIdEnum } from '@/core/products'
import { I18n, useLanguage } from '@/i18n'
import { getPlanName, getProductName } from '@/plan'

import { usePlanPage, type PlanPage } from './PlanPage'

/** How a plan is called on its page. */
export function namesOf({ productId, listed, quote: { plan } }: PlanPage) {
  const isTrip = checkGeneralSetting(Setting.ProductShowInforCardTrip, productId)
  // Before the quote is there, the catalogue's plan name may show; once it is there, an empty
  // `PlanName` takes it away. The setting suppresses it in both cases.
  const hasPlanName =
    (!plan || !!plan.PlanName) && !checkGeneralSetting(Setting.IgnorePlanNameProducts, productId)
  // `||` also passes over an empty `CarrierProductName`, so the catalogue name steps in. A hidden
  // plan name is an empty string.
  return {
    product: (isTrip && plan?.CarrierProductName) || getProductName(listed),
    plan: hasPlanName ? getPlanName(listed) : '',
  }
}

/** Who insures, and what. */
export function PlanHead() {
  useLanguage()
  const page = usePlanPage()
  const { planId, productId, listed, configuration, quote } = page
  const names = namesOf(page)
  const about = findBy(configuration?.plans, 'planId', planId)?.planDescription
  const description = matchingText(about)
  return (
    <CardPart>
      <CardHead
        start={<LogoBox insurer={listed?.insurerKey ?? quote.plan?.CarrierId} productId={productId} />}
        title={names.product}
        note={names.plan}
      />
      {description ? <Text look="note">{description}</Text> : null}
      {productId === ProductIdEnum.PD_CAR && <Text look="label">{I18n.noteThisIsTheEstimatedPremium}</Text>}
    </CardPart>
  )
}
