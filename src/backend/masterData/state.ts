import { defineState, type RootState } from '@/core/state'

import type { MasterData, MasterDataName } from './types'

const NAME = 'masterData'
type Fetched = { [Name in MasterDataName]: MasterData[Name] | undefined }
interface State extends Fetched {
  /** The app's own copies of what has never been fetched. The next version may bring newer ones. */
  copies: Partial<MasterData>
}

const initial: State = {
  addressMaster: undefined,
  phoneBrands: undefined,
  appConfigOnS3: undefined,
  cars: undefined,
  pdCars: undefined,
  relations: undefined,
  relationsBeneficiary: undefined,
  waitingPeriodGroupRelation: undefined,
  annualAmount: undefined,
  carriersMaster: undefined,
  riders: undefined,
  emiMaster: undefined,
  insuredPeriodBillingProtection: undefined,
  copies: {},
}

const define = () => defineState({ name: NAME, initial, passing: ['copies'] })

let slice: ReturnType<typeof define> | undefined

/** Picks up what the last run held. That is a megabyte of text, so the first screen doesn't wait for it. */
export const openMasterData = () => (slice ??= define())

export const holdMasterData = (content: Partial<MasterData>) => openMasterData().write(content)

export function holdCopy(content: Partial<MasterData>) {
  const { read, write } = openMasterData()
  write({ copies: { ...read().copies, ...content } })
}

export const selectHeld =
  <Name extends MasterDataName>(name: Name) =>
  (root: RootState): MasterData[Name] | undefined => {
    const state = root[NAME] as State | undefined
    return state?.[name] ?? state?.copies[name]
  }

/** Always the same object, so that whoever reads it is not drawn again. */
const none: never[] = []

type ListName = Exclude<MasterDataName, 'appConfigOnS3'>
export const selectList =
  <Name extends ListName>(name: Name) =>
  (state: RootState): MasterData[Name] =>
    selectHeld(name)(state) ?? none
