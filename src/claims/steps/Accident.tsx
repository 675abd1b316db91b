/*
 * Announces the questions about an accident and waits for the user to agree before `onContinue`
 * runs.
 */
import { accidentWarningImg } from '@/assets/image/claim'
import { NoticePage, ProgressStrip } from '@/components'
import { I18n, useLanguage } from '@/i18n'

import { ClaimHeader } from '../ClaimHeader'
import { useClaimJourney } from '../journey/state'

/** Says what will be asked, before anything was told. */
export function AccidentNotice({ onContinue }: { onContinue: () => void }) {
  useLanguage()
  // A missing count becomes 0, and `||` below then replaces any 0: with no journey figures the
  // strip shows step 1 of 5, while a total of 7 at stage 3 is shown as it is.
  const { total = 0, stageNo = 0 } = useClaimJourney()
  return (
    <NoticePage
      header={
        <>
          <ClaimHeader />
          <ProgressStrip steps={total || 5} current={stageNo || 1} />
        </>
      }
      picture={accidentWarningImg}
      title={I18n.weWillNeedYouToProvideAccidentInformations}
      answers={[{ title: I18n.okGotIt, onPress: onContinue }]}
    />
  )
}
