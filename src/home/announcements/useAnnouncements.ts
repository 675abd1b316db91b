import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'

import { OfflineSettingSelector } from '@/backend'
import { selectSession } from '@/core/session'
import { RootStore, useRootSelector, type RootState } from '@/core/state'
import { useToast } from '@/core/toast'

import { announcements, type Announcement } from './table'

const isTelling = (state: RootState) =>
  !!OfflineSettingSelector.popupCrackedScreenSelector(state)?.isShowPopup ||
  OfflineSettingSelector.popupWelcomeTavFromCompanySelector(state).isShowPopup

/** Tells one thing after the other, each at most once, and only while the user looks at the home screen. */
export function useAnnouncements() {
  // A toast, such as the greeting, would cover what comes and the way out of it.
  const isCovered = !!useToast()
  const isFocused = useIsFocused()
  const [told] = useState(() => new Set<Announcement>())
  const next = useRootSelector((state) =>
    isFocused && !isCovered && selectSession(state) !== 'locked' && !isTelling(state)
      ? announcements.find((one) => !told.has(one) && one.isDue(state))
      : undefined,
  )
  useEffect(() => {
    if (!next) return
    const timer = setTimeout(() => {
      told.add(next)
      next.tell(RootStore.getState())
    }, next.wait)
    return () => clearTimeout(timer)
  }, [next, told])
}
