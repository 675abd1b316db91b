/*
 * Checks which characters names keep and how they are capitalised.
 */
import { capitalizeWords, keepNameLetters } from './names'

test('a name keeps its letters, however they were put together', () => {
  expect(keepNameLetters("Anne-Marie O'Neil 2.")).toBe('AnneMarie ONeil ')
  // NFD parts accents from letters; NFC must rejoin them before filtering.
  expect(keepNameLetters('Nguyễn Thị Ánh'.normalize('NFD'))).toBe('Nguyễn Thị Ánh')
})

test('each word of a name begins with a capital', () => {
  expect(capitalizeWords('đỗ  thị ánh')).toBe('Đỗ  Thị Ánh')
})
