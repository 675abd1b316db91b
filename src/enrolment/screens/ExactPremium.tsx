import { globalGoBack } from '@/core/navigation'

import { ExactPremium } from '../stages/health/ExactPremium'

/** The price of a family, beside its application. */
export default function ExactPremiumScreen() {
  return <ExactPremium onContinue={globalGoBack} />
}
