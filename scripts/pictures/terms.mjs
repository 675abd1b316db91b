// The terms of five products lie in the app as pages.
import { unbroken } from '../../src/components/unbroken.ts'
import { Colours } from './colours.mjs'
import { letters } from './letters.mjs'
import { ring } from './mark.mjs'
import { svg } from './paper.mjs'
import { number } from './shapes.mjs'
import { englishParts, vietnameseParts } from './termsWords.mjs'

/**
 * The title heads page 1 alone; the word for a page stands before the numbers in the foot, as in
 * Page 2/8.
 */
export const english = { title: 'Terms and Conditions', page: 'Page' }
export const vietnamese = { title: 'Điều khoản và Điều kiện', page: 'Trang' }

/** Lists of pages, in page order. */
export const termsDocuments = [
  {
    list: 'TNC_10005_ENs',
    product: 'Personal Accident',
    words: english,
    parts: englishParts,
    pages: 8,
    // Turns a page number into the name of its picture: 2 gives 10005/en/10005-en-2. Other lists
    // put number, version and language in another order, so each entry has a pattern of its own.
    file: (n) => `10005/en/10005-en-${n}`,
  },
  {
    list: 'TNC_10005_VIs',
    product: 'Tai nạn cá nhân',
    words: vietnamese,
    parts: vietnameseParts,
    pages: 8,
    file: (n) => `10005/vi/10005-vi-${n}`,
  },
  {
    list: 'TNC_30001_ENs',
    product: 'Hospital Cash',
    words: english,
    parts: englishParts,
    pages: 7,
    file: (n) => `30001/en/30001-${n}-v2-en`,
  },
  {
    list: 'TNC_30001_VIs',
    product: 'Trợ cấp nằm viện',
    words: vietnamese,
    parts: vietnameseParts,
    pages: 8,
    file: (n) => `30001/vi/30001-${n}-v2-vi`,
  },
  {
    list: 'TNC_30002_SAME_EN_VI',
    product: 'Nằm viện và phẫu thuật',
    words: vietnamese,
    parts: vietnameseParts,
    pages: 9,
    file: (n) => `30002/30002-${n}-v2`,
  },
  {
    list: 'TNC_VODADEDA_SAME_EN_VI',
    product: 'Quỹ sức khỏe gia đình',
    words: vietnamese,
    parts: vietnameseParts,
    pages: 8,
    file: (n) => `VODADEDA/SKGD-vi-${n}`,
  },
  {
    list: 'TNC_30005_ENs',
    product: 'Personal Health Care',
    words: english,
    parts: englishParts,
    pages: 6,
    first: 1,
    file: (n) => `30005/en/30005-${n}-v2-en`,
  },
  {
    list: 'TNC_30005_VIs',
    product: 'Chăm sóc sức khỏe cá nhân',
    words: vietnamese,
    parts: vietnameseParts,
    pages: 6,
    first: 1,
    file: (n) => `30005/vi/30005-${n}-v2-vi`,
  },
]

/** Letters are drawn in this size, and scaled to that of their line. */
const DRAWN = 20
/**
 * One store for each face, as a character has another shape and width in the other. The stores
 * outlive a page, so later pages reuse the letters; a face that has no store here makes letterOf
 * throw.
 */
const known = { regular: new Map(), semibold: new Map() }
function letterOf(character, face) {
  const letter =
    known[face].get(character) ?? letters(character, { x: 0, y: 0, size: DRAWN, face, align: 'start' })
  known[face].set(character, letter)
  return letter
}
/**
 * Adds up the widths at size 20 and scales the sum, so a text 200 wide there is 100 wide at size
 * 10. It must measure as write places, or lines would break at the wrong word.
 */
const widthOf = (words, face, size) =>
  ([...words].reduce((sum, character) => sum + letterOf(character, face).width, 0) * size) / DRAWN

/** Writes lines that share their letters: that keeps a page of words small. */
function createWriter() {
  const used = new Map()
  function write(words, colour, { x, y, size, face = 'semibold' }) {
    let left = 0
    const placed = [...words].map((character) => {
      const { path, width } = letterOf(character, face)
      // Face and code point make the id: a regular A is 65, which is 1t in base 36, so r1t; the
      // semibold one is s1t. The two can stand on one page without a clash.
      const id = face[0] + character.codePointAt(0).toString(36)
      const place = Math.round(left * 10) / 10
      // Moves on before the return for a blank, so a space keeps its width though it draws
      // nothing. The sum stays unrounded, so the rounding of single places doesn't add up along a
      // line.
      left += width
      if (!path) return ''
      used.set(id, `<path id="${id}" d="${path}"/>`)
      return `<use xlink:href="#${id}" x="${number(place)}"/>`
    })
    return `<g transform="translate(${number(x)} ${number(y)}) scale(${number(size / DRAWN)})" fill="${Colours[colour]}">${placed.join('')}</g>`
  }
  return { write, letters: () => `<defs>${[...used.values()].join('')}</defs>` }
}

const [LEFT, RIGHT, BOTTOM] = [40, 350, 498]
/** Breaks a text into lines; the first stands apart from what is above. */
function wrap(sentence, face, size, apart) {
  const lines = []
  for (const word of unbroken(sentence).split(' ')) {
    const longer = lines.length ? `${lines.at(-1)} ${word}` : word
    // A word wider than the column of 310 gets a line of its own rather than being split. Words
    // joined by a no-break space count as one, since the text is split at plain spaces.
    if (lines.length && widthOf(longer, face, size) <= RIGHT - LEFT) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines.map((words, i) => ({ words, face, size, down: size * (i ? 1.55 : 1.55 + apart) }))
}

/** Where the head of a page ends. */
const HEAD = { first: 152, later: 52 }
/** Lines for each page. No sentence goes on on the next page, and a heading is on that of what it names. */
function pagesOf(parts, size) {
  const pages = [[]]
  let y = HEAD.first
  // The heading goes into the block of its first sentence, which is what keeps the two together. A
  // part without sentences makes no block, so its heading would not appear.
  const blocks = parts.flatMap(({ heading, sentences }) =>
    sentences.map((sentence, i) => [
      ...(i ? [] : wrap(heading, 'semibold', size, 0.9)),
      ...wrap(sentence, 'regular', size, 0.35),
    ]),
  )
  for (const lines of blocks) {
    // Here y is the baseline of the last line placed. The whole block is added up before any line
    // is, so it moves to the next page entire; one that ends exactly on 498 still fits.
    if (y + lines.reduce((sum, { down }) => sum + down, 0) > BOTTOM) {
      pages.push([])
      y = HEAD.later
    }
    for (const { down, ...line } of lines) pages.at(-1).push({ ...line, x: LEFT, y: (y += down) })
  }
  return pages
}

/**
 * From 20 down to 10 in steps of a quarter.
 */
const SIZES = Array.from({ length: 41 }, (_, i) => 20 - i / 4)
/** The pages of a document, in the largest letters in which its parts have room there. */
function fit({ parts, pages, product }) {
  // Goes from large to small, so the first size that fits is the largest. Fewer pages than allowed
  // are accepted too; the pages left over then show just head and foot.
  for (const size of SIZES) {
    const fitting = pagesOf(parts, size)
    if (fitting.length <= pages) return fitting
  }
  throw new Error(`The terms of "${product}" are too long for ${pages} pages`)
}

/** What a page says, for those who hear it. */
export const termsWords = (document, page) =>
  (fit(document)[page - 1] ?? [])
    .map(({ words, face }, i, lines) =>
      face === 'semibold' && lines[i + 1]?.face === 'regular' ? `${words}.` : words,
    )
    .join(' ')
    .replaceAll('\u00A0', ' ')

export function termsPage(document, page) {
  const { product, words, pages } = document
  const { write, letters } = createWriter()
  const head =
    page === 1
      ? [
          `<g transform="translate(60 62) scale(.6)">${ring}</g>`,
          write(words.title, 'Onion', { x: LEFT, y: 124, size: 21 }),
          write(product, 'TiaMaria', { x: LEFT, y: HEAD.first, size: 16 }),
        ]
      : [write(product, 'TiaMaria', { x: LEFT, y: HEAD.later, size: 13 })]
  const lines = (fit(document)[page - 1] ?? []).map(({ words, ...place }) => write(words, 'Onion', place))
  const place = `${words.page} ${page}/${pages}`
  // Text is written from its left end, so the foot starts its own width short of the right edge.
  // The width is taken in semibold, which write uses when no face is named.
  const foot = write(place, 'Gray', { x: RIGHT - widthOf(place, 'semibold', 11), y: 528, size: 11 })
  // The letters are asked for here, after head, lines and foot are written: they list what the
  // writer has used up to that moment.
  return svg(390, 552, ['<path fill="#FFF" d="M0 0h390v552H0z"/>', letters(), ...head, ...lines, foot])
}
