import { lazy, type ComponentType } from 'react'

import type { ScreenName } from '@/core/navigation'

import { PlainPage } from './PlainPage'

/** What a feature's `routes.ts` exports: its screens, loaded when they are first opened. */
export type Screens = Partial<Record<ScreenName, () => Promise<{ default: ComponentType }>>>

const features: Screens[] = []

const loaded = new Map<ScreenName, ComponentType>()

export function screenOf(name: ScreenName): ComponentType {
  const known = loaded.get(name)
  if (known) return known
  const load = features.find((screens) => screens[name])?.[name]
  const screen = load ? lazy(load) : PlainPage
  loaded.set(name, screen)
  return screen
}
