import { setStringAsync } from 'expo-clipboard'

/** False when the system refuses. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false)
