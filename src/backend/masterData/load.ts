import { RootStore } from '@/core/state'
import { crash } from '@/platform/crash'

import { sources } from './sources'
import { holdMasterData, openMasterData, selectHeld } from './state'
import type { MasterData, MasterDataName } from './types'

function hold<Name extends MasterDataName>(name: Name, content: MasterData[Name]) {
  const { order } = sources[name]
  holdMasterData({ [name]: order ? order(content) : content })
}

/** Uses the app's own copy as long as nothing has been fetched. */
export async function fillMasterData<Name extends MasterDataName>(name: Name) {
  openMasterData()
  if (selectHeld(name)(RootStore.getState())) return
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
