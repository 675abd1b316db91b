import { Platform, StyleSheet } from 'react-native'

import { Disc, Press, Sign, useEdges } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { AuthenticationSelectors } from '@/core/session'
import { settings } from '@/core/settings'
import { RootStore, useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { AddedItemsSelector } from '@/search'
import { Colors, fit, Shadows } from '@/theme'

const BUTTON = 60
const EDGE = 15
const ABOVE_TABS = Platform.select({ ios: 115, default: 80 })
const ABOVE_TRAY = 80

/** How far above the foot of its screen the button stands, by route; `ABOVE_TRAY` as long as plans are compared. */
const heights: Readonly<Record<string, number>> = {
  [ScreenEnum.SearchScreen]: Platform.select({ ios: 45, default: 30 }),
  [ScreenEnum.SearchExtendedScreen]: 35,
}

function open() {
  const pageId = settings.FCHAT_PAGE_TOKEN
  const customerId = AuthenticationSelectors.userIdSelector(RootStore.getState()) ?? ''
  const addressUrl = `${settings.FCHAT_URL}?${new URLSearchParams({ pageId, customerId }).toString()}`
  globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl })
}

/** The way to somebody who answers in writing. */
export default function FchatFloatButton({ route }: { route: string }) {
  useLanguage()
  const compared = useRootSelector(AddedItemsSelector.addedItemsSelector)
  const own = heights[route]
  const height = own === undefined ? ABOVE_TABS : compared.length > 0 ? ABOVE_TRAY : own
  const bottom = Math.max(fit(height), useEdges().bottom + EDGE)
  return (
    <Press name={I18n.chat} onPress={open} style={[styles.button, { bottom }]}>
      <Disc size={BUTTON} style={styles.disc}>
        <Sign name="chat" size={30} color={Colors.White} />
      </Disc>
    </Press>
  )
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: EDGE, zIndex: 10 },
  disc: Shadows.card,
})
