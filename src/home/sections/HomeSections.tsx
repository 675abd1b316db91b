/*
 * Lays out the white panel under the banners. Categories, popular products and partners come from
 * the published layout through the store, and a list that is absent there takes its title away
 * with it. Begun applications, the fast sale and the support tiles do not hang on those lists. A
 * chosen category is handed up through onCategory.
 */
import { StyleSheet, View } from 'react-native'

import { GeneralInformationSelectors } from '@/backend'
import { Link, Missing, SectionTitle } from '@/components'
import { Boundary } from '@/core/Boundary'
import { globalNavigate, MenuTabEnum } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { Colors, fit, Sizes } from '@/theme'

import { hasLayout, homeSections } from '../content'
import { reload } from '../load'
import { HomeCategories } from './HomeCategories'
import { HomeFastSale } from './HomeFastSale'
import { HomePartner } from './HomePartner'
import { HomeProducts } from './HomeProducts'
import { HomeRecentlyViewed } from './HomeRecentlyViewed'
import { HomeSupport } from './HomeSupport'

/**
 * Opens the policy tab at its pending stage, with no particular policy picked.
 */
const viewAll = () => globalNavigate(MenuTabEnum.Policy, { stage: 'pending', policyNumber: '' })

/** Everything below the banners: what the published layout has, and what is there without it. */
export function HomeSections({ onCategory }: { onCategory: (id: string) => void }) {
  useLanguage()
  // Without a layout, Missing is given reload as its way to fetch one, while the sections that
  // need no layout stay in place below it.
  const isPublished = useRootSelector(hasLayout)
  const categories = useRootSelector(homeSections.categories)
  const popularProducts = useRootSelector(homeSections.popularProducts)
  const partners = useRootSelector(homeSections.partners)

  return (
    <View style={styles.panel}>
      {!isPublished && (
        <View style={styles.missing}>
          <Missing load={reload} />
        </View>
      )}
      <Boundary>
        {categories && <HomeCategories categories={categories} selectAction={onCategory} />}
      </Boundary>
      <View style={[styles.section, styles.peach]}>
        <Boundary>
          <Begun />
        </Boundary>
        <Boundary>
          <HomeFastSale style={styles.offers} />
        </Boundary>
        <Boundary>
          {popularProducts && (
            <>
              <SectionTitle title={I18n.popularProducts} />
              <HomeProducts categories={popularProducts} />
            </>
          )}
        </Boundary>
      </View>
      <View style={styles.section}>
        <Boundary>
          {partners && (
            <>
              <SectionTitle title={I18n.ourPartners} />
              <HomePartner partners={partners} />
            </>
          )}
        </Boundary>
        <SectionTitle title={I18n.needSupport} />
        <HomeSupport />
      </View>
    </View>
  )
}

/** Comes after the rest, and goes on changing. */
function Begun() {
  useLanguage()
  // These subscriptions sit in a component of their own, so a change in the applications redraws
  // this part and not the whole panel.
  const isUser = useRootSelector(AuthenticationSelectors.isAuthenticatedSelector)
  const applications = useRootSelector(GeneralInformationSelectors.policiesSelector)
  // Has to come after the hooks, whose number and order must stay the same in each drawing. Being
  // signed in is checked as well as the list, so applications still in the store are not shown to
  // a guest. Title and strip vanish together.
  if (!isUser || !applications?.length) return null
  return (
    <>
      <SectionTitle
        isFirst
        title={I18n.recentlyViewed}
        end={<Link isSmall title={I18n.viewAll} onPress={viewAll} />}
      />
      <HomeRecentlyViewed policies={applications} />
    </>
  )
}

/**
 * Strip has a negative side margin of Sizes.Medium that cancels the side padding of section, which
 * lets its cards scroll to the screen edges. Change one and the other has to follow.
 */
const styles = StyleSheet.create({
  /** Lies over the foot of the banners. */
  panel: {
    marginTop: -fit(16),
    borderTopLeftRadius: fit(20),
    borderTopRightRadius: fit(20),
    backgroundColor: Colors.White,
  },
  missing: { paddingVertical: Sizes.SemiLarge, paddingHorizontal: Sizes.Medium },
  offers: { marginTop: Sizes.SemiLarge },
  section: { paddingHorizontal: Sizes.Medium },
  peach: { paddingBottom: Sizes.Large, borderRadius: Sizes.Large, backgroundColor: Colors.SeashellPeach },
})
