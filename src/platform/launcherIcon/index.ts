/** The app's icon on the home screen. The build holds one only, so there is nothing to switch to yet. */
export const launcherIcon = {
  getName: async (): Promise<string | undefined> => undefined,
  switchTo: async (_name: string): Promise<boolean> => false,
}
