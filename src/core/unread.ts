import { defineState, RootStore, useRootSelector, type PayloadAction } from './state'

const unread = defineState({
  name: 'unread',
  initial: { count: 0 },
  user: 'all',
  passing: 'all',
  reducers: {
    counted(state, { payload }: PayloadAction<number>) {
      state.count = payload
    },
  },
})

/** Whoever keeps the inbox tells whenever it has changed. */
export const setUnreadCount = (count: number) => void RootStore.dispatch(unread.actions.counted(count))

export const useUnreadCount = () => useRootSelector((state) => unread.select(state).count)
