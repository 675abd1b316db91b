import { useIsFocused } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { use, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

import { GeneralInformationSelectors, OfflineSettingSelector } from '@/backend'
import { Cloth, Link, Screen, SectionTitle } from '@/components'
import { findBy } from '@/core/lists'
import { getMatchingLanguage } from '@/core/language'
import { globalNavigate, MenuTabEnum } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { RootStore, useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { PlanSelectors } from '@/plan'
import { PullToRefresh } from '@/platform/pullToRefresh'
import { Colors, fit, Sizes } from '@/theme'
import { EventNameTrackEnum, EventPropsTrackEnum, setCTCustomEvent } from '@/tracking'

import { useAnnouncements } from '../announcements/useAnnouncements'
import { homeSections } from '../content'
import { loadPlans, loadUser, reload } from '../load'
import { AllSubCategory } from '../sections/AllSubCategory'
import { HomeCategories } from '../sections/HomeCategories'
import { HomeFastSale } from '../sections/HomeFastSale'
import { HomeGuestFooter } from '../sections/HomeGuestFooter'
import { HERO_HEIGHT, HomeHeroBanner } from '../sections/HomeHeroBanner'
import { HomePartner } from '../sections/HomePartner'
import { HomeProducts } from '../sections/HomeProducts'
import { HomeRecentlyViewed } from '../sections/HomeRecentlyViewed'
import { HomeSearchButton } from '../sections/HomeSearchButton'
import { HomeSupport } from '../sections/HomeSupport'
import { HomeUserInfor } from '../sections/HomeUserInfor'
import { useArrival } from '../useArrival'
import { useHomeView } from '../useHomeView'

const viewAll = () => globalNavigate(MenuTabEnum.Policy, { stage: 'pending', policyNumber: '' })

function trackCategory(categoryId: string) {
  const subCategories = PlanSelectors.subCategoriesSelector(RootStore.getState())
  if (!subCategories.length) return
  const category = findBy(subCategories, 'categoryId', categoryId)
  setCTCustomEvent(EventNameTrackEnum.CategoryViewed, {
    [EventPropsTrackEnum.CategoryName]: category
      ? getMatchingLanguage(category.categoryNameVi, category.categoryNameEn)
      : null,
  })
}

/** Where everybody starts: what there is to insure, and what they have begun. */
export default function Home() {
  useLanguage()
  const isUser = useRootSelector(AuthenticationSelectors.isAuthenticatedSelector)
  const hasWallet = useRootSelector(OfflineSettingSelector.isActiveECardSelector)
  const version = useRootSelector(OfflineSettingSelector.lastRemoteConfigVersionSelector)
  const applications = useRootSelector(GeneralInformationSelectors.policiesSelector)
  const categories = useRootSelector(homeSections.categories)
  const popularProducts = useRootSelector(homeSections.popularProducts)
  const partners = useRootSelector(homeSections.partners)
  const insets = use(SafeAreaInsetsContext)
  const isFocused = useIsFocused()
  const [category, setCategory] = useState({ id: '', isOpen: false })
  const openCategory = (id: string) => setCategory({ id, isOpen: true })

  useEffect(loadPlans, [version])
  useEffect(loadUser, [isUser])
  useArrival(openCategory)
  useAnnouncements()
  const onScroll = useHomeView()

  return (
    <Screen isPaper isStill bar={!isUser && <HomeGuestFooter />}>
      <ScrollView
        refreshControl={<PullToRefresh onRefresh={reload} color={Colors.Orange} />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: (isUser ? (insets?.bottom ?? 0) : 0) + Sizes.Wide }}
      >
        {isUser && hasWallet ? <HomeUserInfor /> : <View style={styles.noUser} />}
        <View style={styles.hero}>
          <Cloth ground="Derby" />
          <HomeHeroBanner />
          <LinearGradient colors={[Colors.White, `${Colors.White}00`]} style={styles.mist} />
          <View style={styles.search}>
            <HomeSearchButton />
          </View>
        </View>
        <View style={styles.panel}>
          {categories && (
            <HomeCategories
              categories={categories}
              selectAction={(id) => {
                trackCategory(id)
                openCategory(id)
              }}
            />
          )}
        </View>
        <View style={[styles.section, styles.peach]}>
          {isUser && !!applications?.length && (
            <View>
              <SectionTitle
                isFirst
                title={I18n.recentlyViewed}
                end={<Link isSmall title={I18n.viewAll} onPress={viewAll} />}
              />
              <HomeRecentlyViewed policies={applications} />
            </View>
          )}
          <HomeFastSale />
          {popularProducts && (
            <View>
              <SectionTitle title={I18n.popularProducts} />
              <HomeProducts categories={popularProducts} />
            </View>
          )}
        </View>
        <View style={styles.section}>
          {partners && (
            <View>
              <SectionTitle title={I18n.ourPartners} />
              <HomePartner partners={partners} />
            </View>
          )}
          <SectionTitle title={I18n.needSupport} />
          <HomeSupport />
        </View>
      </ScrollView>
      <AllSubCategory
        visible={category.isOpen && isFocused}
        catId={category.id}
        onClose={() => setCategory({ ...category, isOpen: false })}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  noUser: { height: fit(16) },
  hero: { height: HERO_HEIGHT },
  mist: { position: 'absolute', top: 0, right: 0, left: 0, height: '30%', pointerEvents: 'none' },
  search: { position: 'absolute', top: -fit(8), right: Sizes.Medium, left: Sizes.Medium },
  panel: {
    marginTop: -fit(16),
    borderTopLeftRadius: fit(20),
    borderTopRightRadius: fit(20),
    backgroundColor: Colors.White,
  },
  section: { paddingHorizontal: Sizes.Medium },
  peach: { paddingBottom: Sizes.Large, borderRadius: Sizes.Large, backgroundColor: Colors.SeashellPeach },
})
