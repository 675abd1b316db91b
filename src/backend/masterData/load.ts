import { isEqual } from '@/core/equal'
import { RootStore } from '@/core/state'
import { crash } from '@/platform/crash'

import { sources } from './sources'
import { holdMasterData, openMasterData, selectHeld } from './state'
import type { MasterData, MasterDataName } from './types'

function held(name: MasterDataName) {
  openMasterData()
  return selectHeld(name)(RootStore.getState())
}

function hold<Name extends MasterDataName>(name: Name, content: MasterData[Name]) {
  const ordered = sources[name].order?.(content) ?? content
  // Mostly nothing has changed since the last start, and then nothing is stored or drawn again.
  if (!isEqual(ordered, held(name))) holdMasterData({ [name]: ordered })
}

/** Uses the app's own copy as long as nothing has been fetched. */
export async function fillMasterData<Name extends MasterDataName>(name: Name) {
  if (held(name)) return
  try {
    hold(name, await sources[name].copy())
  } catch (error) {
    crash.record(error)
  }
}

/** Fetches a document or list. Without a usable answer the app goes on with what it has. */
export async function loadMasterData<Name extends MasterDataName>(name: Name) {
  const { ask, isRight } = sources[name]
  const answer = await ask().catch(() => undefined)
  if (answer?.isSuccess && isRight(answer.data)) hold(name, answer.data as MasterData[Name])
  else await fillMasterData(name)
}
