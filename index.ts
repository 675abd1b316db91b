import '@expo/metro-runtime'
import { registerRootComponent } from 'expo'

import { App } from '@/app'
import { push } from '@/platform/push'

// The phone may start the app for a message only.
push.setBackgroundHandler(async (data) => (await import('@/support')).takeInBackground(data))
registerRootComponent(App)
