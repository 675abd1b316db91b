import { defineState, useRootSelector } from './state'

const unread = defineState({
  name: 'unread',
  initial: { count: 0 },
  user: 'all',
  passing: 'all',
})

const selectCount = unread.field('count')

/** Whoever keeps the inbox tells whenever it has changed. */
export const setUnreadCount = (count: number) => unread.write({ count })

export const useUnreadCount = () => useRootSelector(selectCount)
