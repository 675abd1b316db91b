import { buffer } from 'node:stream/consumers'

import { load } from './modules.ts'

const { unbroken } = load('../src/components/unbroken.ts') as typeof import('../src/components/unbroken.ts')

export interface Paper {
  title: string
  parts: { heading: string; sentences: readonly string[] }[]
}

/** As wide as a phone, where documents are read: letters keep their size. */
const [WIDTH, HEIGHT, MARGIN] = [390, 552, 32]

const fileOf = (face: string) => load.resolve(`@expo-google-fonts/montserrat/${face}/Montserrat_${face}.ttf`)
const [regular, semibold] = [fileOf('400Regular'), fileOf('600SemiBold')]

const looks = {
  title: { face: semibold, size: 20, apart: 0 },
  heading: { face: semibold, size: 15, apart: 14 },
  sentence: { face: regular, size: 14, apart: 6 },
}
type Line = [look: keyof typeof looks, text: string]

/** A PDF of the paper, in the app's own face. */
export async function writeDocument({ title, parts }: Paper) {
  // The package takes a moment to load: the first document waits for it, not the start.
  const PDFDocument = load('pdfkit') as typeof import('pdfkit')
  const pdf = new PDFDocument({
    size: [WIDTH, HEIGHT],
    margin: MARGIN,
    font: regular,
    bufferPages: true,
    info: { Title: title },
  })

  const choose = (look: Line[0]) => pdf.font(looks[look].face).fontSize(looks[look].size)
  const spaced = { lineGap: 3 }
  const heightOf = ([look, text]: Line) =>
    looks[look].apart + choose(look).heightOfString(unbroken(text), spaced)

  /** Lines that stay together on a page. */
  function write(...lines: Line[]) {
    const height = lines.reduce((sum, line) => sum + heightOf(line), 0)
    if (pdf.y + height > HEIGHT - MARGIN) pdf.addPage()
    for (const [look, text] of lines) {
      pdf.y += looks[look].apart
      choose(look).fillColor('#2D1D0D').text(unbroken(text), spaced)
    }
  }

  write(['title', title])
  for (const { heading, sentences } of parts) {
    const [first = '', ...others] = sentences
    write(['heading', heading], ['sentence', first])
    for (const sentence of others) write(['sentence', sentence])
  }

  const { count } = pdf.bufferedPageRange()
  for (let page = 0; page < count; page++) {
    pdf.switchToPage(page)
    pdf.fontSize(11).fillColor('#737373')
    pdf.text(`${page + 1} / ${count}`, MARGIN, HEIGHT - 24, { lineBreak: false })
  }
  pdf.end()
  return buffer(pdf)
}
