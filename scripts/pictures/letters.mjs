// Turns words into outlines, so that a picture shows its letters wherever it is shown.
import { createRequire } from 'node:module'

import { openSync } from 'fontkit'

import { number } from './shapes.mjs'

const require = createRequire(import.meta.url)
const FACES = { regular: '400Regular', semibold: '600SemiBold', bold: '700Bold', extrabold: '800ExtraBold' }
const fonts = new Map()

const readFace = (face) => {
  const name = FACES[face]
  return openSync(require.resolve(`@expo-google-fonts/montserrat/${name}/Montserrat_${name}.ttf`))
}

/** An outline in steps, which are shorter than places. */
function outline(commands, place) {
  let path = ''
  let first
  let last
  const step = (point) => `${number(point.x - last.x)} ${number(point.y - last.y)}`
  function line(point) {
    if (point.y === last.y) return `h${number(point.x - last.x)}`
    return point.x === last.x ? `v${number(point.y - last.y)}` : `l${step(point)}`
  }
  const isBack = () => first.x === last.x && first.y === last.y
  const write = {
    moveTo: (point) => `M${number(point.x)} ${number(point.y)}`,
    lineTo: line,
    quadraticCurveTo: (point, end) => `q${step(point)} ${step(end)}`,
    closePath: () => (isBack() ? 'z' : `${line(first)}z`),
  }
  for (const { command, args } of commands) {
    const points = Array.from({ length: args.length / 2 }, (_, i) => place(args[i * 2], args[i * 2 + 1]))
    path += write[command](...points)
    last = points.at(-1) ?? first
    if (command === 'moveTo') first = last
  }
  return path
}

// The outline of a line of text. x is its left edge, its middle or its right edge, y its base line.
export function letters(text, { x, y, size, face = 'bold', align = 'middle' }) {
  if (!fonts.has(face)) fonts.set(face, readFace(face))
  const font = fonts.get(face)
  const scale = size / font.unitsPerEm
  const glyphs = [...text.normalize('NFC')].map((character) => {
    const code = character.codePointAt(0)
    if (!font.hasGlyphForCodePoint(code)) throw new Error(`No letter for "${character}" in "${text}"`)
    return font.glyphForCodePoint(code)
  })
  const width = glyphs.reduce((sum, { advanceWidth }) => sum + advanceWidth * scale, 0)
  let left = x - { start: 0, middle: width / 2, end: width }[align]
  let path = ''
  for (const glyph of glyphs) {
    // Rounded before steps are taken, so that rounding never adds up along a contour.
    path += outline(glyph.path.commands, (pointX, pointY) => ({
      x: Math.round((left + pointX * scale) * 10) / 10,
      y: Math.round((y - pointY * scale) * 10) / 10,
    }))
    left += glyph.advanceWidth * scale
  }
  return { path, width }
}
