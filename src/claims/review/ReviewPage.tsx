/*
 * Shows the plain step of the claim journey and, below it, a notice about checking the
 * information.
 */
import { Notice, Stack } from '@/components'
import { I18n, useLanguage } from '@/i18n'

import { PlainStep } from '../steps/PlainStep'

export function ReviewPage() {
  useLanguage()
  return (
    <>
      <PlainStep />
      <Stack isFirst>
        <Notice>{I18n.makeSureToCheckYourInformationAfterProceedingToESign}</Notice>
      </Stack>
    </>
  )
}
