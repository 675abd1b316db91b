/** Answers at once; texts only. */
export interface Storage {
  /**
   * Undefined when nothing is kept under the key.
   */
  get(key: string): string | undefined
  set(key: string, text: string): void
  remove(key: string): void
  keys(): string[]
}

/**
 * As asAsync builds it, a store that throws gives a rejected promise.
 */
export interface AsyncStorage {
  getItem(key: string): Promise<string | undefined>
  setItem(key: string, text: string): Promise<void>
  removeItem(key: string): Promise<void>
}
