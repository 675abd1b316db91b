import type { PictureHandle } from '../Picture'

/** Codes come from outside, so only the table's own entries count. */
export const pick = (
  table: Readonly<Record<string, PictureHandle>>,
  code: string | null | undefined,
): PictureHandle | undefined => (code && Object.hasOwn(table, code) ? table[code] : undefined)
