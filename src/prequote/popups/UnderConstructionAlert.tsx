/*
 * Shows a message with a single button, in words taken from the store or, where it has none, in
 * general ones.
 */
import { underConstructionIcon } from '@/assets/image/notices'
import { OfflineSettingSelector } from '@/backend'
import { MessageDialog } from '@/components'
import type { PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'

/** For choices that are not offered yet. */
export default function UnderConstructionAlert({ visible, onClose }: PopupProps) {
  useLanguage()
  // Only null or undefined lead to the general words; an empty text in the store would be shown as
  // it is.
  const { title, subTitle } = useRootSelector(OfflineSettingSelector.isShowingUnderConstruction)
  return (
    <MessageDialog
      visible={visible}
      onClose={onClose}
      picture={underConstructionIcon}
      title={title ?? I18n.underConstruction}
      text={subTitle ?? I18n.weAreWorkingHard}
      answers={[{ title: I18n.ok, onPress: onClose }]}
    />
  )
}
