/*
 * Stacks the top of the home screen: a greeting row or a low spacer, then the banners with a mist
 * and the search laid over them. The store decides between row and spacer, and the rest is drawn
 * in both cases. Mist and search come after the banners in the tree and are placed absolutely, so
 * they lie on top without taking up height.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'

import { OfflineSettingSelector } from '@/backend'
import { Cloth } from '@/components'
import { Boundary } from '@/core/Boundary'
import { AuthenticationSelectors } from '@/core/session'
import { useRootSelector } from '@/core/state'
import { Colors, fit, Sizes } from '@/theme'

import { HomeHeroBanner } from './HomeHeroBanner'
import { HomeSearchButton } from './HomeSearchButton'
import { HomeUserInfor } from './HomeUserInfor'

/** The user, the search and the large banners, which come out of a white mist below them. */
export function HomeHeader() {
  const isUser = useRootSelector(AuthenticationSelectors.isAuthenticatedSelector)
  // Both flags must hold for the greeting, since its row carries the wallet button. A signed-in
  // user without an active wallet gets the spacer, as a guest does.
  const hasWallet = useRootSelector(OfflineSettingSelector.isActiveECardSelector)
  return (
    <>
      {isUser && hasWallet ? (
        <Boundary>
          <HomeUserInfor />
        </Boundary>
      ) : (
        <View style={styles.noUser} />
      )}
      <View>
        <Cloth ground="Derby" />
        <Boundary>
          <HomeHeroBanner />
        </Boundary>
        <LinearGradient colors={[Colors.White, `${Colors.White}00`]} style={styles.mist} />
        <View style={styles.search}>
          <Boundary>
            <HomeSearchButton />
          </Boundary>
        </View>
      </View>
    </>
  )
}

/**
 * The search begins 8 above the banners, and the spacer of 16 leaves it room where no greeting
 * stands. The mist lets touches through to the banners under it.
 */
const styles = StyleSheet.create({
  noUser: { height: fit(16) },
  mist: { position: 'absolute', top: 0, right: 0, left: 0, height: '30%', pointerEvents: 'none' },
  search: { position: 'absolute', top: -fit(8), right: Sizes.Medium, left: Sizes.Medium },
})
