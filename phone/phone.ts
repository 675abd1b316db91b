import { Platform } from 'react-native'

import { machineFetch } from './machine'

// Each start of the app brings React Native anew.
const emit = (name: string, event: object) =>
  (require('react-native') as typeof import('react-native')).DeviceEventEmitter.emit(name, event)

const show = (state: 'active' | 'background') => emit('appStateDidChange', { app_state: state })

/** The phone on which the app runs: what it keeps between two starts, and what its user does beside the app. */
export const phone = {
  isIOS: Platform.OS === 'ios',
  /** The address at which every remote service answers. */
  sandbox: '',
  keychain: new Map<string, string>(),
  /** How often it has looked at its user's face or finger. */
  looks: 0,

  /** What became of the services by which an app goes on behind others. */
  services: [] as string[],

  leaveApp: () => show('background'),
  returnAfter(minutes: number) {
    const { now } = Date
    show('background')
    Date.now = () => now() + minutes * 60_000
    show('active')
    Date.now = now
  },
  /** Where the app has sent its user, other apps among it. */
  opened: [] as string[],
  openLink(url: string) {
    phone.opened.push(url)
    emit('url', { url })
  },

  /** The message whose notification started the app. */
  startedBy: undefined as Record<string, string> | undefined,
  /** Taps on a message of the engagement service. Its kit sends what the sender added, and nothing around it. */
  tapCampaign: (extras: Record<string, string>) => emit('CleverTapPushNotificationClicked', extras),
  pressBack: () => emit('hardwareBackPress', {}),

  /** The last code that was sent to a phone number or an e-mail address. */
  async codeFor(receiver: string) {
    const codes = await (await machineFetch(`${phone.sandbox}/sandbox/codes`)).json()
    return (codes as Record<string, string>)[receiver] ?? ''
  },
  /** In the wallet's own app, say. */
  payBill: (billId: string) =>
    machineFetch(`${phone.sandbox}/sandbox/payments`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ billId }),
    }),
  receiveMessage: (sms: string) => emit('AKV_SMS_RETRIEVED', { sms }),
}
