import { showSystemError } from './refusals'

/**
 * For a script that a press needs. Where a browser can't load it, the user is told, and the next press asks for it
 * again.
 */
export const loadOrTell = <Module>(load: () => Promise<Module>): Promise<Module | undefined> =>
  load().catch(() => void showSystemError())
