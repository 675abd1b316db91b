import type { PushData } from './types'

/** Senders may add what is no text; nobody here reads it. */
export const textsOf = (data: unknown): PushData =>
  Object.fromEntries(
    Object.entries((data ?? {}) as Record<string, unknown>).flatMap(([name, value]) =>
      typeof value === 'string' ? [[name, value]] : [],
    ),
  )
