/** Fetches a newer script, which runs from the next start; answers whether there was one. A browser always loads the newest. */
export const synchroniseScript = async (): Promise<boolean> => false
