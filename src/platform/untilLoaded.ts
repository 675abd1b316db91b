const FIRST_WAIT = 5000

/**
 * For a script that no press asks for. In a browser it may fail to load, and is then asked for again until it is there,
 * ever more seldom.
 */
export async function untilLoaded<Module>(load: () => Promise<Module>): Promise<Module> {
  for (let wait = FIRST_WAIT; ; wait *= 2) {
    try {
      return await load()
    } catch {
      await new Promise((resolve) => setTimeout(resolve, wait))
    }
  }
}
