import { useEffect, useId, useSyncExternalStore } from 'react'

import { OfflineSettingSelector } from '@/backend/settings'
import { useEffectOnce } from '@/core/hooks'
import { useRootSelector } from '@/core/state'
import { leaveToast } from '@/core/toast'
import { subscribeToBackButton } from '@/platform/backButton'
import { createListeners } from '@/platform/listeners'

import { CustomsActivityIndicatorComponent } from './Loader'
import { ToastHost, type ToastHostProps } from './ToastHost'

const { subscribe, emit } = createListeners<void>()
let mounted: readonly string[] = []

/** What lies over all others at the moment. */
export const topLayer = () => mounted.at(-1)

/** Whether another layer lies over one. */
export const useIsCovered = (id: string) =>
  useSyncExternalStore(subscribe, () => mounted.includes(id) && topLayer() !== id)

interface ForegroundProps extends ToastHostProps {
  /** Of the window; the screens, which have none, lie beneath all windows. */
  id?: string
}

/**
 * What nothing may cover: that the app waits for something, and the toast of the moment. Each layer over the screens
 * is a window of its own, and has one. Only the one on top is drawn, which is the one that came last.
 */
export function Foreground({ id: given, ...toasts }: ForegroundProps) {
  const own = useId()
  const id = given ?? own
  useEffect(() => {
    leaveToast()
    mounted = given ? [...mounted, id] : [id, ...mounted]
    emit()
    return () => {
      mounted = mounted.filter((other) => other !== id)
      emit()
    }
  }, [id, given])
  const isOnTop = useSyncExternalStore(subscribe, () => topLayer() === id)
  const isLoading = useRootSelector(OfflineSettingSelector.isShowGlobalLoadingSelector)
  if (!isOnTop) return null
  return (
    <>
      {isLoading && <Waiting />}
      <ToastHost {...toasts} />
    </>
  )
}

/** While an answer is on its way, nobody leaves the screen that it is for. */
function Waiting() {
  useEffectOnce(() => subscribeToBackButton(() => true))
  return <CustomsActivityIndicatorComponent />
}
