/*
 * Tells that the two pictures don't match and offers two ways on. Going back is the same as
 * closing, while the other button calls the hotline and doesn't run onClose itself.
 */
import { faceNotMatch } from '@/assets/image/lady-first'
import { MessageDialog } from '@/components'
import { callHotline } from '@/core/links'
import type { PopupProps } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'

export default function PopupTheFaceNotMatch({ visible, onClose }: PopupProps) {
  useLanguage()
  return (
    <MessageDialog
      visible={visible}
      picture={faceNotMatch}
      title={I18n.imageNIDAndSelfieNotMatch}
      answers={[
        { title: I18n.backToScreenIdentity, onPress: onClose },
        { title: I18n.contactToCS, onPress: callHotline },
      ]}
      onClose={onClose}
    />
  )
}
