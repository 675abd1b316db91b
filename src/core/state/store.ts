import { configureStore, createAction, type Reducer } from '@reduxjs/toolkit'
import { useSelector } from 'react-redux'

import { settings } from '../settings'

/** Slices are read through the `select` of their definition. */
export type RootState = Readonly<Record<string, unknown>>

/** Empties every field that belongs to the user, in every slice. */
export const userCleared = createAction('state/userCleared')
const sliceAdded = createAction<string>('state/sliceAdded')

const reducers = new Map<string, Reducer>()

function rootReducer(state: RootState = {}, action: { type: string }): RootState {
  let next = state
  for (const [name, reducer] of reducers) {
    const slice = reducer(state[name], action)
    if (slice !== state[name]) next = { ...next, [name]: slice }
  }
  return next
}

export const RootStore = configureStore({
  reducer: rootReducer,
  devTools: !settings.IS_PRODUCTION,
  // Walking the whole state after each action makes a test build too slow to judge.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
})

export type Store = typeof RootStore

export function addSlice(name: string, reducer: Reducer) {
  reducers.set(name, reducer)
  RootStore.dispatch(sliceAdded(name))
}

export function useRootSelector<Value>(selector: (state: RootState) => Value): Value {
  return useSelector(selector)
}
