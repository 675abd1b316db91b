/*
 * Draws the header of the product list, with a press area that leads to the search screen and a
 * button for the wishlist. The wishlist needs a signed-in user, so its button goes through a check
 * before anything is loaded or opened.
 */
import { StyleSheet } from 'react-native'

import { requireSignIn } from '@/backend'
import { Header, Press, Sign, Text } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { I18n, useLanguage } from '@/i18n'
import { PlanService } from '@/plan'
import { Colors, fit, PILL_RADIUS, Shadows, Sizes } from '@/theme'

function openWishlist() {
  // A falsy answer ends the press here: no request and no change of screen.
  if (!requireSignIn()) return
  // The screen opens without waiting for the request. A failure is swallowed, so it neither holds
  // up the navigation nor leaves an unhandled rejection.
  PlanService.getWishlist().catch(() => {})
  globalNavigate(ScreenEnum.Wishlist)
}

/** Leads back, to the search and to the wishlist. */
export function HeaderDiscoveryScreenComponent() {
  useLanguage()
  return (
    <Header
      middle={
        <Press onPress={() => globalNavigate(ScreenEnum.SearchScreen, { keyWord: '' })} style={styles.search}>
          <Sign name="search" size={18} />
          <Text look="body" scorpion>
            {I18n.search}
          </Text>
        </Press>
      }
      end={
        <Press onPress={openWishlist} style={styles.wishlist}>
          <Sign name="wish" size={23} color={Colors.White} />
          <Text look="label" white style={Shadows.words}>
            {I18n.wishlistButton}
          </Text>
        </Press>
      }
    />
  )
}

const styles = StyleSheet.create({
  search: {
    height: fit(40),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.Regular,
    paddingHorizontal: Sizes.Medium,
    borderRadius: PILL_RADIUS,
    backgroundColor: Colors.White,
  },
  wishlist: { alignItems: 'center' },
})
