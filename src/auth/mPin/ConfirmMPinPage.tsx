import { useState } from 'react'

import { OfflineSettingSelector } from '@/backend'
import { Text } from '@/components'
import { globalGoBack } from '@/core/navigation'
import { RootStore } from '@/core/state'
import { I18n } from '@/i18n'
import { crash } from '@/platform/crash'
import { CrashlyticsEnum } from '@/tracking'

import { MPIN_TRIES } from './checkMPin'
import { MPinPage, type MPinPageProps } from './MPinPage'
import { useMPinEntry } from './useMPinEntry'

interface ConfirmMPinPageProps extends Pick<MPinPageProps, 'label' | 'text'> {
  /** Sets the mPIN that was entered twice. Where that fails, it is entered again. */
  save: (mpin: string) => Promise<boolean>
  /** There is no way back from a new mPIN. */
  isSaved?: boolean
}

/** Takes a new mPIN once more, and hands it on when both are the same. */
export function ConfirmMPinPage({ save, isSaved, ...page }: ConfirmMPinPageProps) {
  const [triesLeft, setTriesLeft] = useState(MPIN_TRIES)
  const { field } = useMPinEntry(async (mpin) => {
    if (mpin !== OfflineSettingSelector.pincodeSelector(RootStore.getState())) {
      crash.log(CrashlyticsEnum.CustomerEnterWrongMatchedMPin)
      setTriesLeft(triesLeft - 1)
      return true
    }
    crash.log(CrashlyticsEnum.CustomerEnterMatchedMPin)
    return !(await save(mpin))
  })

  return (
    <MPinPage
      {...page}
      onBack={() => !isSaved && globalGoBack()}
      field={field}
      triesLeft={isSaved || triesLeft === MPIN_TRIES ? undefined : triesLeft}
      action={triesLeft ? undefined : { title: I18n.backToCreatePassword, onPress: globalGoBack }}
    >
      {isSaved ? (
        <RightMPin />
      ) : (
        <Text look="note" italic center>
          {I18n.createPasswordDesc}
        </Text>
      )}
    </MPinPage>
  )
}

export const RightMPin = () => (
  <Text look="label" tone="success" center role="status">
    {I18n.reEnterNewMPinIsCorrect}
  </Text>
)
