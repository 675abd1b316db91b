import { defineState, RootStore, type PayloadAction, type RootState } from './state'

const filterDrawer = defineState({
  name: 'filterDrawer',
  initial: { isOpen: false },
  user: 'all',
  passing: 'all',
  reducers: {
    moved(state, { payload }: PayloadAction<boolean>) {
      state.isOpen = payload
    },
  },
})

/** The drawer at the right in which a product list is filtered. */
export const openFilter = () => void RootStore.dispatch(filterDrawer.actions.moved(true))
export const closeFilter = () => void RootStore.dispatch(filterDrawer.actions.moved(false))
export const isFilterOpen = (state: RootState) => filterDrawer.select(state).isOpen
