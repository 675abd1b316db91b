import type { Drawing } from './types'

export type * from './types'

const SHARPNESS = 2

export const drawing: Drawing = {
  async ofView(view) {
    if (!view) return undefined
    try {
      const { default: draw } = await import('html2canvas-pro')
      const canvas = await draw(view as unknown as HTMLElement, { scale: SHARPNESS, logging: false })
      return canvas.toDataURL('image/png').replace(/^[^,]*,/, '')
    } catch {
      return undefined
    }
  },
}
