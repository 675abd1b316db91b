/*
 * Shows the proposal held in the store's popup entry and lets the user start or cancel its
 * application. Either button closes the popup first and then hands the proposal to its action
 * without waiting for the result.
 */
import { popupCrashedScreenLogo } from '@/assets/image/policy'
import { OfflineSettingSelector } from '@/backend'
import { MessageDialog } from '@/components'
import { formatDay, today } from '@/core/day'
import type { PopupProps } from '@/core/navigation'
import { useRootSelector } from '@/core/state'
import { bold, fill, I18n, markWords, useLanguage } from '@/i18n'

import { cancelApplication, startApplication } from '../actions'
import type { PolicyRecord } from '../records'

/** Reminds of what an agent has prepared and what lapses tonight. */
export default function PayToday({ visible, onClose }: PopupProps) {
  useLanguage()
  // Without a popup entry or its extraData an empty record stands in, so the dialog can still be
  // drawn.
  const proposal: PolicyRecord =
    useRootSelector(OfflineSettingSelector.popupCrackedScreenSelector)?.extraData ?? {}
  const {
    desc,
    descHiglighted_1: time,
    descHiglighted_2: day,
    title,
    agree,
    cancel,
  } = I18n.popupCrackedScreen
  // Filled in two steps: the date goes into the day text here, and the result then replaces '{1}'
  // in the description, in bold. Without a publish date, today is used.
  const date = fill(day, { '{dd/mm/yyyy}': formatDay(proposal.agentPublishDate || today()) })
  return (
    <MessageDialog
      visible={visible}
      picture={popupCrashedScreenLogo}
      title={title}
      text={fill(markWords(desc, [time]), { '{1}': bold(date) })}
      answers={[
        {
          title: agree,
          onPress() {
            onClose()
            void startApplication(proposal)
          },
        },
        {
          title: cancel,
          onPress() {
            onClose()
            void cancelApplication(proposal)
          },
        },
      ]}
    />
  )
}
