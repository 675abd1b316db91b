import { OfflineSettingService } from '@/backend'
import { Text } from '@/components'
import { I18n } from '@/i18n'

import { MPinPage, type MPinPageProps } from './MPinPage'
import { useMPinEntry } from './useMPinEntry'

interface NewMPinPageProps extends Pick<MPinPageProps, 'onBack' | 'label' | 'text'> {
  /** Leads to where the mPIN is entered once more. */
  goOn: () => void
}

/** Takes a new mPIN and holds it until it has been confirmed. */
export function NewMPinPage({ goOn, ...page }: NewMPinPageProps) {
  const { field } = useMPinEntry((mpin) => {
    OfflineSettingService.createPinCode(mpin)
    goOn()
    return true
  })
  return (
    <MPinPage {...page} field={field}>
      <Text look="note" italic center>
        {I18n.createPasswordDesc}
      </Text>
    </MPinPage>
  )
}
