import { Notice, Stack } from '@/components'
import { I18n, useLanguage } from '@/i18n'
import { Sections } from '@/sections'

export function ReviewPage() {
  useLanguage()
  return (
    <>
      <Sections />
      <Stack isFirst>
        <Notice>{I18n.makeSureToCheckYourInformationAfterProceedingToESign}</Notice>
      </Stack>
    </>
  )
}
