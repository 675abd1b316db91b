import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { errIcon } from '@/assets/image/error'
import { useEffectWithParams, useReturn } from '@/core/hooks'
import { I18n } from '@/i18n'
import { succeeds } from '@/platform/succeeds'
import { Sizes } from '@/theme'

import { Button } from './Button'
import { Message } from './NoticePage'
import { Skeleton } from './Skeleton'
import { Text } from './Text'

type TabNavigation = BottomTabNavigationProp<Record<string, object | undefined>>

/** Stands in the place of a part that can't be had. What went wrong is told by a dialog over the page. */
export const Failed = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.failed}>
    <Text look="body" tone="quiet" center>
      {I18n.notLoaded}
    </Text>
    <Button look="smallSecond" sign="again" title={I18n.tryAgain} onPress={onRetry} />
  </View>
)

/**
 * Stands in the place of a list or page that isn't there yet: loads it, and tries again when it can't be had and somebody
 * asks for it, or looks at the screen once more.
 */
export function Missing({ load }: { load: () => Promise<unknown> }) {
  const [isLoading, setIsLoading] = useState(true)
  const tryAgain = () => setIsLoading(true)
  useLook(tryAgain)
  const navigation = useNavigation<TabNavigation>()
  useEffect(() => navigation.addListener('tabPress', () => setIsLoading(true)), [navigation])
  useEffect(() => {
    if (!isLoading) return
    let isHere = true
    const stop = () => isHere && setIsLoading(false)
    void load().then(stop, stop)
    return () => {
      isHere = false
    }
  }, [isLoading, load])
  if (isLoading) return <Skeleton />
  return (
    <Message
      picture={errIcon}
      title={I18n.notLoaded}
      answers={[{ title: I18n.tryAgain, onPress: tryAgain }]}
    />
  )
}

/** Runs whenever the user looks at the screen: when the app leads to it, and after another screen or another app. */
function useLook(act: () => unknown) {
  const { params } = useRoute()
  const isSeen = useIsFocused()
  const look = () => isSeen && act()
  useEffectWithParams(look, [isSeen, params])
  useReturn(look)
}

/**
 * Loads again whenever the user looks at the screen. Offline, they go on with what there is. What isn't there at all is
 * loaded by `Missing`.
 */
export const useFresh = (isThere: boolean, load: () => Promise<unknown>) =>
  useLook(() => isThere && succeeds(load()))

/** The same for what was loaded to be opened: the first look needs nothing more. */
export function useFreshLater(load: () => Promise<unknown>) {
  const isOpened = useRef(false)
  useFresh(true, async () => {
    if (isOpened.current) await load()
    isOpened.current = true
  })
}

const styles = StyleSheet.create({
  failed: { alignItems: 'center', gap: Sizes.Medium, paddingVertical: Sizes.Large },
})
