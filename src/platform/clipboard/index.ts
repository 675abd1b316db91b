/** False when the system refuses. */
export const copyText = (text: string): Promise<boolean> =>
  import('expo-clipboard').then(({ setStringAsync }) => setStringAsync(text)).catch(() => false)
