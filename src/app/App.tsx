import { StyleSheet, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { RootStore } from '@/core/state'
import { RootNavigator } from '@/navigation'

export function App() {
  return (
    <Provider store={RootStore}>
      <SafeAreaProvider>
        <View style={styles.window}>
          <RootNavigator />
        </View>
      </SafeAreaProvider>
    </Provider>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
})
