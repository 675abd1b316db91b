import { isEqual } from '@/core/equal'
import { RootStore } from '@/core/state'
import { crash } from '@/platform/crash'
import { untilLoaded } from '@/platform/untilLoaded'

import { hasShape } from './shape'
import { sources } from './sources'
import { holdCopy, holdMasterData, openMasterData, selectHeld } from './state'
import type { MasterData, MasterDataName } from './types'

const held = (name: MasterDataName) => selectHeld(name)(RootStore.getState())

function inOrder<Name extends MasterDataName>(name: Name, content: MasterData[Name]) {
  return sources[name].order?.(content) ?? content
}

/** Fetches a document or list. Without a usable answer the app goes on with what it has. */
export async function loadMasterData<Name extends MasterDataName>(name: Name) {
  openMasterData()
  const { ask, sample } = sources[name]
  const answer = await ask().catch(() => undefined)
  const content = answer?.data
  if (!hasShape(content, sample)) return
  // Mostly nothing has changed since the last start, and then nothing is stored or drawn again.
  const ordered = inOrder(name, content)
  if (!isEqual(ordered, held(name))) holdMasterData({ [name]: ordered })
}

/** Takes the app's own copy of what has never been fetched. */
export async function fillMasterData<Name extends MasterDataName>(name: Name) {
  openMasterData()
  if (held(name)) return
  try {
    holdCopy({ [name]: inOrder(name, await untilLoaded(sources[name].copy)) })
  } catch (error) {
    crash.record(error)
  }
}
