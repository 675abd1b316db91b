/*
 * Shows a notice with a button that calls the hotline; `isBack` adds a second one that leaves the
 * screen.
 */
import { policyNotSupportClaimImage } from '@/assets/image/claim'
import { callHotline } from '@/core/links'
import { globalGoBack, useParams } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

import { NoticePage } from '../NoticePage'

/** For claims that the app doesn't take itself. */
export default function UnderConstructionScreen() {
  useLanguage()
  const { isBack } = useParams<'UnderConstructionScreenComponent'>()
  // The answers are built inside the component, so that their titles are read from `I18n` at each
  // render and not once when the module loads.
  const call = { title: I18n.contactHotlineToClaim, onPress: callHotline }
  const back = { title: I18n.back, onPress: globalGoBack }
  return (
    <NoticePage
      picture={policyNotSupportClaimImage}
      title={I18n.underConstructionDesc}
      answers={isBack ? [call, back] : [call]}
    />
  )
}
