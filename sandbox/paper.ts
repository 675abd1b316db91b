import { deflateSync } from 'node:zlib'

import { readFont } from './font.ts'
import { load } from './modules.ts'
import { createPdf } from './pdf.ts'

const { unbroken } = load('../src/components/unbroken.ts') as typeof import('../src/components/unbroken.ts')

// Documents as insurers write them: pages of sentences in the app's own face.

export interface Paper {
  title: string
  parts: { heading: string; sentences: readonly string[] }[]
  /** Each part begins a page of its own. */
  isLong?: boolean
}

const faces = { regular: '400Regular', semibold: '600SemiBold' }
type Face = keyof typeof faces

const fonts = new Map<Face, ReturnType<typeof openFont>>()
function openFont(face: Face) {
  const name = faces[face]
  const font = readFont(load.resolve(`@expo-google-fonts/montserrat/${name}/Montserrat_${name}.ttf`))
  return { ...font, packed: deflateSync(font.data) }
}
function fontOf(face: Face) {
  const font = fonts.get(face) ?? openFont(face)
  fonts.set(face, font)
  return font
}

type Letter = ReturnType<ReturnType<typeof readFont>['read']>[number]

interface Line {
  text: string
  face: Face
  size: number
  /** From the line before. */
  down: number
}

const [WIDTH, HEIGHT, MARGIN] = [595, 842, 60]

function widthOf(text: string, face: Face, size: number) {
  const { read, unitsPerEm } = fontOf(face)
  return (read(text).reduce((sum, { advance }) => sum + advance, 0) * size) / unitsPerEm
}

/** Breaks a text into lines; the first stands apart from what is above. */
function wrap(text: string, face: Face, size: number, apart: number): Line[] {
  const lines: string[] = []
  for (const word of unbroken(text).split(' ')) {
    const longer = lines.length ? `${lines.at(-1)} ${word}` : word
    if (lines.length && widthOf(longer, face, size) <= WIDTH - 2 * MARGIN) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines.map((line, place) => ({ text: line, face, size, down: size * 1.6 + (place ? 0 : apart) }))
}

const heightOf = (lines: readonly Line[]) => lines.reduce((sum, { down }) => sum + down, 0)

function pagesOf({ title, parts, isLong }: Paper) {
  const pages = [wrap(title, 'semibold', 20, 0)]
  function add(lines: Line[], isOnNewPage = false) {
    const page = pages.at(-1) ?? []
    const isFull = heightOf(page) + heightOf(lines) > HEIGHT - 2 * MARGIN
    if (isFull || isOnNewPage) pages.push(lines)
    else page.push(...lines)
  }
  parts.forEach(({ heading, sentences }, place) => {
    add(wrap(heading, 'semibold', 13, 16), isLong && place > 0)
    for (const sentence of sentences) add(wrap(sentence, 'regular', 11, 6))
  })
  return pages
}

const hex = (value: number) => value.toString(16).padStart(4, '0')

/** Embeds a face, of which a document says how wide its letters are and which characters they stand for. */
function addFont({ add, addPacked, addStream }: ReturnType<typeof createPdf>, face: Face, letters: Letter[]) {
  const name = `/Montserrat-${face}`
  const { packed, data, unitsPerEm } = fontOf(face)
  const file = addPacked(packed, `/Length1 ${data.length}`)
  const about = add(
    `<< /Type /FontDescriptor /FontName ${name} /Flags 4 /FontBBox [-200 -300 1200 1100] /ItalicAngle 0 /Ascent 968 /Descent -251 /CapHeight 700 /StemV 80 /FontFile2 ${file} >>`,
  )
  const widths = letters.map(({ glyph, advance }) => `${glyph} [${(advance * 1000) / unitsPerEm}]`).join(' ')
  const glyphs = add(
    `<< /Type /Font /Subtype /CIDFontType2 /BaseFont ${name} /CIDSystemInfo << /Registry (Adobe) /Ordering (Identity) /Supplement 0 >> /CIDToGIDMap /Identity /FontDescriptor ${about} /W [${widths}] >>`,
  )
  const characters = addStream(
    [
      '/CIDInit /ProcSet findresource begin 12 dict begin begincmap',
      '/CMapName /Adobe-Identity-UCS def /CMapType 2 def',
      '1 begincodespacerange <0000> <ffff> endcodespacerange',
      ...letters.map(
        ({ glyph, character }) => `1 beginbfchar <${hex(glyph)}> <${hex(character.charCodeAt(0))}> endbfchar`,
      ),
      'endcmap end end',
    ].join('\n'),
  )
  return add(
    `<< /Type /Font /Subtype /Type0 /BaseFont ${name} /Encoding /Identity-H /DescendantFonts [${glyphs}] /ToUnicode ${characters} >>`,
  )
}

/** A PDF of the paper. */
export function writeDocument(paper: Paper) {
  const pdf = createPdf()
  const used = { regular: new Map<number, Letter>(), semibold: new Map<number, Letter>() }
  function write(text: string, face: Face, size: number, x: number, y: number) {
    const letters = fontOf(face).read(text)
    for (const letter of letters) used[face].set(letter.glyph, letter)
    return `BT /${face} ${size} Tf ${x} ${y} Td <${letters.map(({ glyph }) => hex(glyph)).join('')}> Tj ET`
  }

  const pages = pagesOf(paper).map((lines, place, { length }) => {
    let y = HEIGHT - MARGIN
    const words = lines.map(({ text, face, size, down }) => write(text, face, size, MARGIN, (y -= down)))
    const foot = write(`${place + 1} / ${length}`, 'regular', 9, WIDTH - MARGIN - 20, MARGIN / 2)
    return ['1 0.5 0.31 rg 0 812 595 30 re f', '0.18 0.11 0.05 rg', ...words, foot].join('\n')
  })
  const fonts = (Object.keys(faces) as Face[]).map(
    (face) => `/${face} ${addFont(pdf, face, [...used[face].values()])}`,
  )
  const look = `/MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Resources << /Font << ${fonts.join(' ')} >> >>`
  for (const page of pages) pdf.addPage(page, look)
  return pdf.end()
}
