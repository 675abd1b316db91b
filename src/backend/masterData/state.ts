import { defineState, RootStore, type PayloadAction, type RootState } from '@/core/state'

import type { MasterData, MasterDataName } from './types'

const NAME = 'masterData'
type State = { [Name in MasterDataName]: MasterData[Name] | undefined }

const define = () =>
  defineState({
    name: NAME,
    initial: {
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
    } as State,
    reducers: {
      hold(state, { payload }: PayloadAction<Partial<MasterData>>) {
        return { ...state, ...payload }
      },
    },
  })

let slice: ReturnType<typeof define> | undefined

/** Picks up what the last run held. That is a megabyte of text, so the first screen doesn't wait for it. */
export const openMasterData = () => (slice ??= define())

export const holdMasterData = (content: Partial<MasterData>) =>
  void RootStore.dispatch(openMasterData().actions.hold(content))

export const selectHeld =
  <Name extends MasterDataName>(name: Name) =>
  (state: RootState) =>
    (state[NAME] as State | undefined)?.[name]

/** Always the same object, so that whoever reads it is not drawn again. */
const none: never[] = []

type ListName = Exclude<MasterDataName, 'appConfigOnS3'>
export const selectList =
  <Name extends ListName>(name: Name) =>
  (state: RootState): MasterData[Name] =>
    selectHeld(name)(state) ?? none
