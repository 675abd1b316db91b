import { NativeModules, Platform } from 'react-native'

import { outcomeOf } from './outcomes'
import type { CardGateway } from './types'

export type * from './types'

interface Kit {
  pay: (order: object) => Promise<unknown>
}

/** There in builds that the gateway's kit was put into. */
const kit = NativeModules[Platform.OS === 'ios' ? 'PayooPaymentSDKModule' : 'PayooSDKAndroidModule'] as
  | Kit
  | undefined

const VIETNAMESE = 0

export const cardGateway: CardGateway = {
  async pay({ merchantId, merchantKey, order, checksum, isProduction }) {
    if (!kit) return 'notAvailable'
    try {
      const result = await kit.pay({
        MerchantID: merchantId,
        MerchantShareKey: merchantKey,
        PayooOrderChecksum: checksum,
        PayooOrderXML: order,
        Environment: isProduction ? 1 : 0,
        Language: VIETNAMESE,
      })
      // Android answers with a text.
      return outcomeOf(typeof result === 'string' ? JSON.parse(result) : result) ?? 'unknown'
    } catch {
      // Something may have been paid all the same.
      return 'unknown'
    }
  },
}
