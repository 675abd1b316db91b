/*
 * Shows the data protection notice as a dialog whose buttons follow from the handlers it gets. A
 * screen can use PopupDecreeConsent with handlers of its own. The default export wraps it as an
 * app-wide popup without a confirm handler, so that form offers at most the details and closing.
 */
import { useEffect } from 'react'
import { Keyboard } from 'react-native'

import { decreeConsentLogo } from '@/assets/image/notices'
import { OfflineSettingSelector } from '@/backend'
import { MessageDialog } from '@/components'
import { globalNavigate, ScreenEnum, type PopupProps } from '@/core/navigation'
import { settings } from '@/core/settings'
import { useRootSelector } from '@/core/state'
import { fill, I18n, useLanguage } from '@/i18n'

interface PopupDecreeConsentProps {
  visible: boolean
  /** Each button shows when there is something for it to do. */
  onConfirmButton?: () => void
  onCheckDetail?: (address: string) => void
  onCloseButton?: () => void
  companyName?: string
}

/** Announces how personal data is protected. */
export function PopupDecreeConsent({
  visible,
  onConfirmButton,
  onCheckDetail,
  onCloseButton,
  companyName = I18n.orvantaConsultancyJointStockCompany,
}: PopupDecreeConsentProps) {
  // Runs once when the component mounts, not each time `visible` turns true.
  useEffect(() => Keyboard.dismiss(), [])
  // Undefined when the settings have no documents for the current language; the details button is
  // then left out even if its handler is given.
  const detail = useRootSelector(OfflineSettingSelector.decreeConsentUrlsSelector)[useLanguage()]?.tncDetail
  // An answer without its handler leaves an empty value here, which the filter below drops.
  // Closing looks plain only beside an agree button.
  const answers = [
    onConfirmButton && { title: I18n.IAgree, onPress: onConfirmButton },
    onCheckDetail &&
      detail && {
        title: I18n.decreeConsentViewDetails,
        onPress: () => onCheckDetail(`${settings.S3_FRONT_END_RESOURCE}/${detail}`),
      },
    onCloseButton && {
      title: I18n.close,
      onPress: onCloseButton,
      look: onConfirmButton ? ('plain' as const) : ('second' as const),
    },
  ]
  return (
    <MessageDialog
      visible={visible}
      picture={decreeConsentLogo}
      title={I18n.decreeConsentTitle}
      text={fill(I18n.decreeConsentDesc, { '%company_name%': companyName })}
      answers={answers.filter((answer) => !!answer)}
      onClose={onCloseButton}
    />
  )
}

/** The same above any screen, when the backend finds the consent missing. */
export default function AppWideDecreeConsent({ visible, onClose }: PopupProps) {
  return (
    <PopupDecreeConsent
      visible={visible}
      onCloseButton={onClose}
      onCheckDetail={(addressUrl) => {
        // Closes first, because the popup lies above any screen and would otherwise cover the page
        // it opens.
        onClose()
        globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl })
      }}
    />
  )
}
