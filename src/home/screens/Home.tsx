import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Screen, useLastLine } from '@/components'
import { useReturn } from '@/core/hooks'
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
  const isFocused = useIsFocused()
  const isAskedToSignIn = useIsAsked('WarningGuest')
  const paddingBottom = useLastLine()
  const [category, setCategory] = useState({ id: '', isOpen: false })
  const openCategory = (id: string) => setCategory({ id, isOpen: true })

  useEffect(loadPlans, [version])
  useEffect(loadUser, [session])
  useReturn(loadApplications)
  useArrival(openCategory)
  useAnnouncements()
  const onScroll = useHomeView()
  // What lies over the page needs no second invitation beneath it.
  const isInvited = !isUser && !isAskedToSignIn && !category.isOpen

  return (
    <Screen isPaper isStill bar={isInvited && <HomeGuestFooter />}>
      <ScrollView
        refreshControl={<PullToRefresh onRefresh={reload} color={Colors.Orange} />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom }}
      >
        <HomeHeader />
        <HomeSections
          onCategory={(id) => {
            trackCategory(id)
            openCategory(id)
          }}
        />
      </ScrollView>
      <AllSubCategory
        visible={category.isOpen && isFocused}
        catId={category.id}
        onClose={() => setCategory({ ...category, isOpen: false })}
      />
    </Screen>
  )
}
