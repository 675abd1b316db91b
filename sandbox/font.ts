/*
 * Reads from a TrueType file which glyph stands for a character and how far it moves the line on.
 * readFont finds the tables, readCharacters turns the cmap into a map, and the returned read
 * function looks texts up in it.
 */
import { readFileSync } from 'node:fs'

/** What a TrueType font has for each character. */
function readCharacters(data: Buffer, cmap: number) {
  const glyphs = new Map<number, number>()
  for (let i = 0; i < data.readUInt16BE(cmap + 2); i++) {
    const at = cmap + data.readUInt32BE(cmap + 8 + i * 8)
    // Subtables in other formats are skipped.
    if (data.readUInt16BE(at) !== 4) continue
    const size = data.readUInt16BE(at + 6)
    const [ends = 0, starts = 0, shifts = 0, ranges = 0] = [14, 16 + size, 16 + size * 2, 16 + size * 3].map(
      (offset) => at + offset,
    )
    for (let segment = 0; segment < size; segment += 2) {
      const range = data.readUInt16BE(ranges + segment)
      const shift = data.readUInt16BE(shifts + segment)
      const first = data.readUInt16BE(starts + segment)
      for (let code = first; code <= data.readUInt16BE(ends + segment) && code < 0xffff; code++) {
        // A range counts in bytes from its own place in the table, hence the segment's position in
        // the sum.
        const found = range ? data.readUInt16BE(ranges + segment + range + (code - first) * 2) : code
        // The sum wraps at 65536: code 65 with shift 65507 gives glyph 36. A found 0 means no
        // glyph.
        if (found) glyphs.set(code, (found + shift) & 0xffff)
      }
    }
  }
  return glyphs
}

/** Reads a TrueType font as far as lines of text need it. */
export function readFont(file: string) {
  const data = readFileSync(file)
  const tables: Record<string, number> = {}
  for (let i = 0; i < data.readUInt16BE(4); i++) {
    const at = 12 + i * 16
    tables[data.toString('latin1', at, at + 4)] = data.readUInt32BE(at + 8)
  }
  const { head = 0, hhea = 0, hmtx = 0, cmap = 0 } = tables
  const characters = readCharacters(data, cmap)
  const advances = data.readUInt16BE(hhea + 34)
  return {
    data,
    tables,
    unitsPerEm: data.readUInt16BE(head + 18),
    hasLongOffsets: data.readInt16BE(head + 50) === 1,
    /** The glyphs of a text, with how far each moves on. */
    read: (text: string) =>
      [...text.normalize('NFC')].map((character) => {
        // NFC has joined letters with their accents, so "ế" is looked up as one character.
        const glyph = characters.get(character.codePointAt(0) ?? 0)
        if (glyph === undefined) throw new Error(`No letter for "${character}" in "${text}"`)
        // Glyphs beyond the last advance share it: with 3 advances, glyph 7 reads entry 2.
        return { character, glyph, advance: data.readUInt16BE(hmtx + Math.min(glyph, advances - 1) * 4) }
      }),
  }
}
