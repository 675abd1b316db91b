/** The app's icon on the home screen, by the names under which they are published. */
export interface LauncherIcon {
  /** The one that is shown, or will be once the phone can switch; nothing where there is only one. */
  getName(): Promise<string | undefined>
  /** False where there is no such icon. */
  switchTo(name: string): Promise<boolean>
}
