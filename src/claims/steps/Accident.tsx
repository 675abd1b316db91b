import { accidentWarningImg } from '@/assets/image/claim'
import { NoticePage } from '@/components'
import { I18n, useLanguage } from '@/i18n'

import { ClaimHeader } from '../ClaimHeader'

/** Says what will be asked, before anything was told. */
export function AccidentNotice({ onContinue }: { onContinue: () => void }) {
  useLanguage()
  return (
    <NoticePage
      header={<ClaimHeader />}
      picture={accidentWarningImg}
      title={I18n.weWillNeedYouToProvideAccidentInformations}
      answers={[{ title: I18n.okGotIt, onPress: onContinue }]}
    />
  )
}
