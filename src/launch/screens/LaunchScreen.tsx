/*
 * Shows the logo for DELAY_2_SECOND and then puts LogIn in its own place.
 */
import { StyleSheet } from 'react-native'

import { logoLaunchScreen } from '@/assets/image/sign-in'
import { Picture, Screen } from '@/components'
import { DELAY_2_SECOND } from '@/core/constants'
import { useEffectOnce } from '@/core/hooks'
import { ScreenEnum, useReplace } from '@/core/navigation'

export default function LaunchScreenComponent() {
  const replace = useReplace()
  useEffectOnce(() => {
    const timer = setTimeout(() => replace(ScreenEnum.LogIn), DELAY_2_SECOND)
    // Leaving earlier stops the timer, which would otherwise still call `replace` after this
    // screen is gone.
    return () => clearTimeout(timer)
  })
  return (
    <Screen isPaper isStill style={styles.page}>
      <Picture source={logoLaunchScreen} width={180} height={243} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
})
