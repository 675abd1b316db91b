/*
 * Puts together the page of sections, the sheet of sub-categories over it and the bar that invites
 * guests to sign in. The open category is state of the screen: a press on the page or an arrival
 * by link sets it, and closing the sheet resets it. The effects only start the loading and pass
 * nothing on to the page.
 */
import { memo, useCallback, useEffect, useState } from 'react'
import { ScrollView } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Screen, useFreshLater, useLastLine } from '@/components'
import { useIsAsked } from '@/core/questions'
import { AuthenticationSelectors, useSession } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { PullToRefresh } from '@/platform/pullToRefresh'
import { Colors } from '@/theme'

import { useAnnouncements } from '../announcements/useAnnouncements'
import { loadApplications, loadPlans, loadUser, reload } from '../load'
import { AllSubCategory } from '../sections/AllSubCategory'
import { HomeGuestFooter } from '../sections/HomeGuestFooter'
import { HomeHeader } from '../sections/HomeHeader'
import { HomeSections } from '../sections/HomeSections'
import { trackCategory } from '../trackCategory'
import { useArrival } from '../useArrival'
import { useHomeView } from '../useHomeView'

/** Where everybody starts: what there is to insure, and what they have begun. */
export default function Home() {
  const isUser = useRootSelector(AuthenticationSelectors.isAuthenticatedSelector)
  const session = useSession()
  const version = useRootSelector(OfflineSettingSelector.lastRemoteConfigVersionSelector)
  const isAskedToSignIn = useIsAsked('WarningGuest')
  // Closing changes `isOpen` alone. The id stays, so the sheet keeps its title and cards while it
  // goes away.
  const [category, setCategory] = useState({ id: '', isOpen: false })
  // Has to stay the same function between renders, or the memoised page would render again
  // whenever the sheet opens or closes.
  const openCategory = useCallback((id: string) => setCategory({ id, isOpen: true }), [])

  // Runs at the first render and again for each new version of the remote configuration.
  useEffect(loadPlans, [version])
  // Runs again when the session changes; `loadUser` itself returns early unless someone is signed
  // in.
  useEffect(loadUser, [session])
  useFreshLater(loadApplications)
  useArrival(openCategory)
  useAnnouncements()
  // What lies over the page needs no second invitation beneath it.
  const isInvited = !isUser && !isAskedToSignIn && !category.isOpen

  return (
    <Screen isPaper isStill bar={isInvited && <HomeGuestFooter />}>
      <Page onCategory={openCategory} />
      <AllSubCategory
        visible={category.isOpen}
        catId={category.id}
        onClose={() => setCategory({ ...category, isOpen: false })}
      />
    </Screen>
  )
}

/** Stays as it is while something opens over it. */
const Page = memo(function Page({ onCategory }: { onCategory: (id: string) => void }) {
  const paddingBottom = useLastLine()
  return (
    <ScrollView
      refreshControl={<PullToRefresh onRefresh={reload} color={Colors.Orange} />}
      onScroll={useHomeView()}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom }}
    >
      <HomeHeader />
      <HomeSections
        onCategory={(id) => {
          // Tracked here and not in `openCategory`, which also serves arrivals, so that this call
          // counts only presses on the page.
          trackCategory(id)
          onCategory(id)
        }}
      />
    </ScrollView>
  )
})
