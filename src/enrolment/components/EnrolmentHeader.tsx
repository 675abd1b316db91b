import { Header, HeaderAction, SupportPill } from '@/components'
import { I18n, useLanguage } from '@/i18n'

import { goBackFromStage, leaveJourney } from '../journey/wayBack'

interface EnrolmentHeaderProps {
  isHiddenBack?: boolean
  /** In place of going back through the stages. */
  onBackPress?: () => void
  /** Offers help in place of "Cancel". */
  isSupport?: boolean
  isHiddenCancel?: boolean
  /** In place of leaving for the home screen, about which the user is asked. */
  onCancelPress?: () => void
}

/** The header of everything that belongs to an application. */
export function EnrolmentHeader({
  isHiddenBack,
  onBackPress = () => void goBackFromStage(),
  isSupport,
  isHiddenCancel,
  onCancelPress = () => void leaveJourney(),
}: EnrolmentHeaderProps) {
  useLanguage()
  const end = isSupport ? (
    <SupportPill />
  ) : (
    !isHiddenCancel && <HeaderAction title={I18n.cancelExit} onPress={onCancelPress} />
  )
  return <Header isHiddenBack={isHiddenBack} onBack={onBackPress} end={end} />
}
