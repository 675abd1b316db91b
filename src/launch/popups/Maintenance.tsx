/*
 * Tells users that the system is under maintenance and offers a call to the hotline. Taps on the
 * picture are counted in a ref, so they redraw nothing, and enough of them store the user as an
 * internal tester. This page only sets that mark and does not close itself.
 */
import { useRef } from 'react'
import { Pressable, StyleSheet } from 'react-native'

import { maintanceImg } from '@/assets/image/notices'
import { OfflineSettingService } from '@/backend'
import { Button, HtmlText, Picture, Screen } from '@/components'
import { callHotline } from '@/core/links'
import { I18n, useLanguage } from '@/i18n'
import { Sizes } from '@/theme'

const TESTER_TAPS = 20

export default function MaintenanceScreen() {
  useLanguage()
  const taps = useRef(0)
  // Whoever tests the app while it is closed to everyone else knows where to tap.
  const countTap = () => {
    taps.current += 1
    if (taps.current < TESTER_TAPS) return
    // Starts over, so setting the mark again takes another full round of taps.
    taps.current = 0
    OfflineSettingService.setIsInternalTester(true)
  }
  // The picture stays out of the tab order and is no accessible element of its own, so only the
  // hotline button presents itself as a control.
  return (
    <Screen isPaper style={styles.page} foot={<Button title={I18n.contactHotline} onPress={callHotline} />}>
      <Pressable onPress={countTap} accessible={false} tabIndex={-1}>
        <Picture source={maintanceImg} width={340} height={131} />
      </Pressable>
      <HtmlText look="pageTitle" center html={I18n.tavaro24SystemIsUnderMaintenance} />
      <HtmlText look="body" center scorpion html={I18n.sorryForThisInconveniencePleaseLogInLater} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: Sizes.RegularNext },
})
