import type { ComponentRef } from 'react'
import type { View } from 'react-native'

export interface Drawing {
  /** Draws a view as it stands, in or beyond the screen, as a PNG in base64. */
  ofView(view: ComponentRef<typeof View> | null): Promise<string | undefined>
}
