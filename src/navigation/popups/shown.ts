/*
 * Works out from the state which popups and which cover belong over a stack. Both lists keep the
 * order of the table.
 */
import type { RootState } from '@/core/state'

import type { Stack } from '../routes'
import { popups, type PopupName } from './table'

const names = Object.keys(popups) as PopupName[]
const covers = names.filter((name) => popups[name].isCover)
const others = names.filter((name) => !popups[name].isCover)

const isShown = (name: PopupName, stack: Stack, state: RootState) =>
  popups[name].stacks.includes(stack) && popups[name].isShown(state)

export const popupsShown = (stack: Stack, state: RootState) =>
  others.filter((name) => isShown(name, stack, state))

/**
 * The search runs from the end, so MaintenanceScreen wins when ForceUpdateScreen is raised too.
 */
export const coverShown = (stack: Stack, state: RootState) =>
  covers.findLast((name) => isShown(name, stack, state))
