import { defineState } from './state'

const drawer = defineState({
  name: 'filterDrawer',
  initial: { isOpen: false },
  user: 'all',
  passing: 'all',
})

/** The drawer at the right in which a product list is filtered. */
export const openFilter = () => drawer.write({ isOpen: true })
export const closeFilter = () => drawer.write({ isOpen: false })
export const isFilterOpen = drawer.field('isOpen')
