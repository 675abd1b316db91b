import { deflateSync } from 'node:zlib'

import { readFont } from './font.ts'
import { load } from './modules.ts'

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
  for (const word of text.split(' ')) {
    const longer = lines.length ? `${lines.at(-1)} ${word}` : word
    if (lines.length && widthOf(longer, face, size) <= WIDTH - 2 * MARGIN) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines.map((line, place) => ({ text: line, face, size, down: size * 1.6 + (place ? 0 : apart) }))
}

function pagesOf({ title, parts, isLong }: Paper) {
  const pages: Line[][] = [wrap(title, 'semibold', 20, 0)]
  let room = 0
  const measure = () => {
    room = HEIGHT - 2 * MARGIN - (pages.at(-1) ?? []).reduce((sum, { down }) => sum + down, 0)
  }
  measure()
  const add = (lines: Line[], isTogether: boolean) => {
    const needed = lines.reduce((sum, { down }) => sum + down, 0)
    if (needed > room || isTogether) pages.push([])
    pages.at(-1)?.push(...lines)
    measure()
  }
  parts.forEach(({ heading, sentences }, place) => {
    add(wrap(heading, 'semibold', 13, 16), !!isLong && place > 0)
    for (const sentence of sentences) add(wrap(sentence, 'regular', 11, 6), false)
  })
  return pages
}

const hex = (value: number) => value.toString(16).padStart(4, '0')

/** A PDF of the paper. */
export function writeDocument(paper: Paper) {
  const objects: Buffer[] = []
  const add = (content: string | Buffer) => objects.push(Buffer.from(content))
  const addStream = (content: Buffer, more = '') =>
    add(
      Buffer.concat([
        Buffer.from(`<< /Length ${content.length} /Filter /FlateDecode ${more} >>\nstream\n`),
        content,
        Buffer.from('\nendstream'),
      ]),
    )
  const used = { regular: new Map<number, Letter>(), semibold: new Map<number, Letter>() }

  const pages = pagesOf(paper)
  const drawn = pages.map((lines, place) => {
    let y = HEIGHT - MARGIN
    const write = (text: string, face: Face, size: number, x: number, height: number) => {
      const glyphs = fontOf(face).read(text)
      for (const letter of glyphs) used[face].set(letter.glyph, letter)
      return `BT /${face} ${size} Tf ${x} ${height} Td <${glyphs.map(({ glyph }) => hex(glyph)).join('')}> Tj ET`
    }
    const words = lines.map(({ text, face, size, down }) => write(text, face, size, MARGIN, (y -= down)))
    const foot = write(`${place + 1} / ${pages.length}`, 'regular', 9, WIDTH - MARGIN - 20, MARGIN / 2)
    return ['1 0.5 0.31 rg 0 812 595 30 re f', '0.18 0.11 0.05 rg', ...words, foot].join('\n')
  })

  // The catalogue, the list of pages and the fonts come first, so that pages know their numbers.
  const FIRST_FONT = 3
  const OBJECTS_OF_FONT = 5
  const names = Object.keys(faces) as Face[]
  const numberOf = (face: Face) => FIRST_FONT + names.indexOf(face) * OBJECTS_OF_FONT
  const firstPage = FIRST_FONT + names.length * OBJECTS_OF_FONT
  add('<< /Type /Catalog /Pages 2 0 R >>')
  add(
    `<< /Type /Pages /Kids [${pages.map((_, page) => `${firstPage + 2 * page} 0 R`).join(' ')}] /Count ${pages.length} >>`,
  )
  for (const face of names) {
    const number = numberOf(face)
    const name = `Montserrat-${face}`
    const { packed, data, unitsPerEm } = fontOf(face)
    const letters = [...used[face].values()]
    const widths = letters.map(({ glyph, advance }) => `${glyph} [${(advance * 1000) / unitsPerEm}]`)
    const toCharacters = letters.map(
      ({ glyph, character }) => `<${hex(glyph)}> <${hex(character.charCodeAt(0))}>`,
    )
    const blocks = Array.from({ length: Math.ceil(toCharacters.length / 100) }, (_, block) =>
      toCharacters.slice(block * 100, block * 100 + 100),
    )
    add(
      `<< /Type /Font /Subtype /Type0 /BaseFont /${name} /Encoding /Identity-H /DescendantFonts [${number + 1} 0 R] /ToUnicode ${number + 4} 0 R >>`,
    )
    add(
      `<< /Type /Font /Subtype /CIDFontType2 /BaseFont /${name} /CIDSystemInfo << /Registry (Adobe) /Ordering (Identity) /Supplement 0 >> /CIDToGIDMap /Identity /FontDescriptor ${number + 2} 0 R /W [${widths.join(' ')}] >>`,
    )
    add(
      `<< /Type /FontDescriptor /FontName /${name} /Flags 4 /FontBBox [-200 -300 1200 1100] /ItalicAngle 0 /Ascent 968 /Descent -251 /CapHeight 700 /StemV 80 /FontFile2 ${number + 3} 0 R >>`,
    )
    addStream(packed, `/Length1 ${data.length}`)
    const map = [
      '/CIDInit /ProcSet findresource begin 12 dict begin begincmap',
      '/CMapName /Adobe-Identity-UCS def /CMapType 2 def',
      '1 begincodespacerange <0000> <ffff> endcodespacerange',
      ...blocks.map((block) => `${block.length} beginbfchar\n${block.join('\n')}\nendbfchar`),
      'endcmap end end',
    ]
    addStream(deflateSync(map.join('\n')))
  }
  const resources = names.map((face) => `/${face} ${numberOf(face)} 0 R`).join(' ')
  drawn.forEach((content, page) => {
    add(
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Contents ${firstPage + 2 * page + 1} 0 R /Resources << /Font << ${resources} >> >> >>`,
    )
    addStream(deflateSync(content))
  })
  return assemble(objects)
}

function assemble(objects: Buffer[]) {
  const parts = [Buffer.from('%PDF-1.4\n')]
  let length = 9
  const places = objects.map((object, index) => {
    const place = length
    const part = Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), object, Buffer.from('\nendobj\n')])
    parts.push(part)
    length += part.length
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const size = objects.length + 1
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`
  const end = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${length}\n%%EOF\n`
  return Buffer.concat([...parts, Buffer.from(table + end)])
}
