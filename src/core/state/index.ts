export { createSelector, type PayloadAction } from '@reduxjs/toolkit'

export { defineState } from './defineState'
export { clearUserState, recordKey, writeState } from './persistence'
export { RootStore, useRootSelector, type RootState, type Store } from './store'
