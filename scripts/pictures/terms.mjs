// The terms of five products lie in the app as pages. Until an insurer gives its pages, these name the product.
import { unbroken } from '../../src/components/unbroken.ts'
import { Colours } from './colours.mjs'
import { letters } from './letters.mjs'
import { ring } from './mark.mjs'
import { svg } from './paper.mjs'
import { text } from './words.mjs'

export const english = { title: 'Terms and Conditions', page: 'Page' }
export const vietnamese = { title: 'Điều khoản và Điều kiện', page: 'Trang' }

/** Lists of pages, in page order. */
export const termsDocuments = [
  {
    list: 'TNC_10005_ENs',
    product: 'Personal Accident',
    words: english,
    pages: 8,
    file: (n) => `10005/en/10005-en-${n}`,
  },
  {
    list: 'TNC_10005_VIs',
    product: 'Tai nạn cá nhân',
    words: vietnamese,
    pages: 8,
    file: (n) => `10005/vi/10005-vi-${n}`,
  },
  {
    list: 'TNC_30001_ENs',
    product: 'Hospital Cash',
    words: english,
    pages: 7,
    file: (n) => `30001/en/30001-${n}-v2-en`,
  },
  {
    list: 'TNC_30001_VIs',
    product: 'Trợ cấp nằm viện',
    words: vietnamese,
    pages: 8,
    file: (n) => `30001/vi/30001-${n}-v2-vi`,
  },
  {
    list: 'TNC_30002_SAME_EN_VI',
    product: 'Nằm viện và phẫu thuật',
    words: vietnamese,
    pages: 9,
    file: (n) => `30002/30002-${n}-v2`,
  },
  {
    list: 'TNC_VODADEDA_SAME_EN_VI',
    product: 'Quỹ sức khỏe gia đình',
    words: vietnamese,
    pages: 8,
    file: (n) => `VODADEDA/SKGD-vi-${n}`,
  },
  {
    list: 'TNC_30005_ENs',
    product: 'Personal Health Care',
    words: english,
    pages: 6,
    first: 1,
    file: (n) => `30005/en/30005-${n}-v2-en`,
  },
  {
    list: 'TNC_30005_VIs',
    product: 'Chăm sóc sức khỏe cá nhân',
    words: vietnamese,
    pages: 6,
    first: 1,
    file: (n) => `30005/vi/30005-${n}-v2-vi`,
  },
]

const bars = (from, count) =>
  Array.from({ length: count }, (_, i) => `M40 ${from + i * 26}h${i % 4 === 3 ? 180 : 310}`).join('')

// Words come again and again, and measuring one takes as long as drawing it.
const widths = { regular: new Map(), bold: new Map() }
function widthOf(word, face) {
  const known = widths[face]
  if (!known.has(word)) known.set(word, letters(word, { x: 0, y: 0, size: 12, face }).width)
  return known.get(word)
}
/** Between two words. */
const SPACE = 3.2
function wrap(sentence, face) {
  const lines = []
  let width = Infinity
  for (const word of unbroken(sentence).split(' ')) {
    width += SPACE + widthOf(word, face)
    if (width <= 310) {
      lines.at(-1).words += ` ${word}`
    } else {
      lines.push({ words: word, face })
      width = widthOf(word, face)
    }
  }
  return lines
}

const LINES = { first: 15, later: 19 }
/** Lines for each page. A heading stands apart from what comes before it, and on the page of what it names. */
function pagesOf(parts) {
  const pages = [[]]
  const room = () => (pages.length === 1 ? LINES.first : LINES.later) - pages.at(-1).length
  for (const { heading, sentences } of parts) {
    const title = wrap(heading, 'bold')
    if (room() < title.length + 2) pages.push([])
    if (pages.at(-1).length) pages.at(-1).push({ words: '', face: 'regular' })
    for (const line of [...title, ...sentences.flatMap((sentence) => wrap(sentence, 'regular'))]) {
      if (!room()) pages.push([])
      pages.at(-1).push(line)
    }
  }
  return pages
}

const sentences = (parts, page, from) =>
  (pagesOf(parts)[page - 1] ?? []).map(({ words, face }, i) =>
    words ? text(words, 'Onion', { x: 40, y: from + i * 21, size: 12, face, align: 'start' }) : '',
  )

const firstHead = ({ product, words }) => [
  `<g transform="translate(60 62) scale(.6)">${ring}</g>`,
  text(words.title, 'Onion', { x: 40, y: 124, size: 21, align: 'start' }),
  text(product, 'TiaMaria', { x: 40, y: 152, size: 16, face: 'semibold', align: 'start' }),
]
const laterHead = ({ product }) => [
  text(product, 'TiaMaria', { x: 40, y: 52, size: 13, face: 'semibold', align: 'start' }),
]

export function termsPage(document, page) {
  const isFirst = page === 1
  const { parts } = document
  const lines = isFirst ? bars(196, 11) : bars(92, 15)
  return svg(390, 552, [
    '<path fill="#FFF" d="M0 0h390v552H0z"/>',
    ...(isFirst ? firstHead(document) : laterHead(document)),
    ...(parts
      ? sentences(parts, page, isFirst ? 190 : 90)
      : [`<path d="${lines}" stroke="${Colours.SeashellPeach}" stroke-width="9" stroke-linecap="round"/>`]),
    text(`${document.words.page} ${page}/${document.pages}`, 'Gray', {
      x: 350,
      y: 524,
      size: 11,
      face: 'semibold',
      align: 'end',
    }),
  ])
}
