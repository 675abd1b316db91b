import type { Biometrics } from './types'

export type * from './types'

export const biometrics: Biometrics = {
  getSensor: async () => ({ state: 'notAvailable' }),
  prompt: async () => 'notAvailable',
  openSettings: async () => false,
}
