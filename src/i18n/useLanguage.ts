import { useSyncExternalStore } from 'react'

import { getLanguage, onLanguageChange } from './language'

/** The current language's code; draws the component again when it changes. */
export const useLanguage = () => useSyncExternalStore(onLanguageChange, getLanguage, getLanguage)
