/*
 * Keeps the splash screen up from import until hideSplash is called.
 */
import { hide, preventAutoHideAsync } from 'expo-splash-screen'

import { succeeds } from '../succeeds'

void succeeds(preventAutoHideAsync())

export const hideSplash = hide
