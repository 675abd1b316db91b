import {
  createAction,
  createSlice,
  type Reducer,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit'

import { keepStored, restore, type Owner } from './persistence'
import { addSlice, RootStore, userCleared, type RootState } from './store'

interface Definition<State, Reducers extends SliceCaseReducers<State>> {
  name: string
  initial: State
  /** Fields emptied when the user's session is cleared. */
  user?: 'all' | readonly (keyof State)[]
  /** Fields that describe the moment and are never stored. */
  passing?: 'all' | readonly (keyof State)[]
  /** The last word on a restored state, for records that hold both what to keep and what to forget. */
  restored?: (state: State) => State
  /** For changes that are more than new values; see `write`. */
  reducers?: ValidateSliceCaseReducers<State, Reducers>
}

export function defineState<State extends object, Reducers extends SliceCaseReducers<State>>(
  definition: Definition<State, Reducers>,
) {
  const { name, initial, user = [], passing = [], restored = (state: State) => state } = definition
  const fields = Object.keys(initial) as (keyof State & string)[]
  const isIn = (list: 'all' | readonly (keyof State)[], field: keyof State) =>
    list === 'all' || list.includes(field)

  const owners = new Map<string, Owner>(
    fields
      .filter((field) => !isIn(passing, field))
      .map((field) => [field, isIn(user, field) ? 'user' : 'device']),
  )
  const usersOwn = fields.filter((field) => isIn(user, field))
  const emptied = Object.fromEntries(usersOwn.map((field) => [field, initial[field]])) as Partial<State>

  const written = createAction<Partial<State>>(`${name}/written`)
  const slice = createSlice({
    name,
    initialState: restored({ ...initial, ...restore(name, owners, initial) }),
    reducers: definition.reducers ?? ({} as ValidateSliceCaseReducers<State, Reducers>),
    extraReducers: (builder) => {
      builder.addCase(userCleared, (state) => void Object.assign(state, emptied))
    },
  })
  // New values need no draft of the old ones, which would cost as much as the rest of a key press.
  const reduce: Reducer = (state: State, action) =>
    written.match(action) ? { ...state, ...action.payload } : slice.reducer(state, action)

  addSlice(name, reduce)
  keepStored(name, owners)

  const select = (state: RootState) => (state[name] as State | undefined) ?? slice.getInitialState()
  return {
    name,
    actions: slice.actions,
    select,
    /** The selector of one field. */
    field:
      <Name extends keyof State>(field: Name) =>
      (state: RootState): State[Name] =>
        select(state)[field],
    read: () => select(RootStore.getState()),
    /** Gives some fields new values. */
    write: (changes: Partial<State>) => void RootStore.dispatch(written(changes)),
  }
}
