import { StyleSheet, View } from 'react-native'

import { Text } from '@/components/Text'
import { settings } from '@/core/settings'
import { device } from '@/platform/device'
import { Colors, Shadows } from '@/theme'

/** Names the environment and the version over every screen of a test build. */
export function EnvironmentComponent() {
  if (settings.IS_PRODUCTION) return null
  return (
    <View style={styles.corner}>
      <View style={styles.ribbon}>
        <Text look="tag" white center>{`${settings.IS_SIT ? 'SIT' : 'UAT'} ${device.appVersion}`}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // What lies beyond the edge would make the whole app wider, and a browser scrolls it.
  corner: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 100,
    height: 100,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  ribbon: {
    position: 'absolute',
    top: 25,
    right: -45,
    width: 150,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.Orange,
    ...Shadows.card,
  },
})
