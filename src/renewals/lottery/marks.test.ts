/*
 * Checks markParts by writing its parts as one string, divided by bars, with the looks after a
 * colon: "100" under both marks becomes "100:bi".
 */
import { markParts } from './marks'

test.each([
  ['win 100 now', [{ pattern: '100', look: 'b' }], 'win |100:b| now'],
  [
    'win 100 now',
    [
      { pattern: 'win 100', look: 'b' },
      { pattern: '100 now', look: 'i' },
    ],
    'win :b|100:bi| now:i',
  ],
  ['a (b', [{ pattern: '(', look: 'b' }], 'a (b'],
  [
    'aa',
    [
      { pattern: 'x*', look: 'b' },
      { pattern: '', look: 'i' },
    ],
    'aa',
  ],
  ['', [{ pattern: 'a', look: 'b' }], ''],
])('%j with %j is set as %j', (text, marks, told) => {
  // Dropping the empty string leaves parts without looks free of a colon.
  const parts = markParts(text, marks).map(({ text: part, looks }) => [part, looks.join('')].filter(Boolean))
  expect(parts.map((part) => part.join(':')).join('|')).toBe(told)
})
