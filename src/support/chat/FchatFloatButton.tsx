/*
 * Draws a floating button that opens the web chat inside the app. A press puts the page id and the
 * user id into the query of the chat address and hands that address to the internal web screen.
 * The height follows the store: while plans are picked for comparison, the button makes room for
 * their tray.
 */
import { StyleSheet } from 'react-native'

import { Disc, Press, Sign } from '@/components'
import { globalNavigate, ScreenEnum } from '@/core/navigation'
import { currentUserId } from '@/core/session'
import { settings } from '@/core/settings'
import { useRootSelector } from '@/core/state'
import { I18n, useLanguage } from '@/i18n'
import { AddedItemsSelector } from '@/search'
import { Colors, fit, Shadows } from '@/theme'

const EDGE = 15
const ABOVE_TRAY = 80

function open() {
  const pageId = settings.FCHAT_PAGE_TOKEN
  // Without a signed-in user the parameter is still sent, only empty: "customerId=".
  const customerId = currentUserId() ?? ''
  const addressUrl = `${settings.FCHAT_URL}?${new URLSearchParams({ pageId, customerId }).toString()}`
  globalNavigate(ScreenEnum.InternalWebScreen, { addressUrl })
}

interface FchatFloatButtonProps {
  size: number
  /** How far above the foot of the screen it stands; further up as long as plans are compared there. */
  bottom: number
  isAboveTabs: boolean
}

/** The way to somebody who answers in writing. */
export default function FchatFloatButton({ size, bottom, isAboveTabs }: FchatFloatButtonProps) {
  useLanguage()
  const compared = useRootSelector(AddedItemsSelector.addedItemsSelector)
  // Above tabs the given bottom counts as it is. Otherwise one compared plan is enough to lift the
  // button to at least fit(ABOVE_TRAY); a larger bottom wins.
  const isAboveTray = compared.length > 0 && !isAboveTabs
  return (
    <Press
      name={I18n.chat}
      onPress={open}
      style={[styles.button, { bottom: isAboveTray ? Math.max(fit(ABOVE_TRAY), bottom) : bottom }]}
    >
      <Disc size={size} style={styles.disc}>
        <Sign name="chat" size={30} color={Colors.White} />
      </Disc>
    </Press>
  )
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: EDGE, zIndex: 10 },
  disc: Shadows.card,
})
