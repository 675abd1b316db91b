import type { RootState } from '@/core/state'

import { popups as looks } from '../features'
import type { Stack } from '../routes'
import { popups, type PopupName } from './table'

const names = (Object.keys(popups) as PopupName[]).filter((name) => looks[name])

export const popupsShown = (stack: Stack, state: RootState) =>
  names.filter(
    (name) => !popups[name].isCover && popups[name].stacks.includes(stack) && popups[name].isShown(state),
  )

export const coverShown = (stack: Stack, state: RootState) =>
  names.findLast(
    (name) => popups[name].isCover && popups[name].stacks.includes(stack) && popups[name].isShown(state),
  )
