import { captureRef } from 'react-native-view-shot'

import type { Drawing } from './types'

export type * from './types'

export const drawing: Drawing = {
  async ofView(view) {
    if (!view) return undefined
    try {
      return await captureRef(view, { format: 'png', quality: 1, result: 'base64' })
    } catch {
      return undefined
    }
  },
}
