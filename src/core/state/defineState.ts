import {
  createSlice,
  type Reducer,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit'

import { keepStored, restore, type Owner } from './persistence'
import { addSlice, userCleared, type RootState } from './store'

interface Definition<State, Reducers extends SliceCaseReducers<State>> {
  name: string
  initial: State
  /** Fields emptied when the user's session is cleared. */
  user?: 'all' | readonly (keyof State)[]
  /** Fields that describe the moment and are never stored. */
  passing?: 'all' | readonly (keyof State)[]
  /** The last word on a restored state, for records that hold both what to keep and what to forget. */
  restored?: (state: State) => State
  reducers: ValidateSliceCaseReducers<State, Reducers>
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

  const slice = createSlice({
    name,
    initialState: restored({ ...initial, ...restore(name, owners) }),
    reducers: definition.reducers,
    extraReducers: (builder) => {
      builder.addCase(userCleared, (state) => {
        Object.assign(state as object, emptied)
      })
    },
  })

  addSlice(name, slice.reducer as Reducer)
  keepStored(name, owners)

  return {
    name,
    initial,
    actions: slice.actions,
    select: (state: RootState) => (state[name] as State | undefined) ?? slice.getInitialState(),
  }
}
