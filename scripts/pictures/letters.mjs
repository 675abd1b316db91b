// Turns words into outlines, so that a picture shows its letters wherever it is shown.
import { createRequire } from 'node:module'

import { readFont } from '../../sandbox/font.ts'
import { number } from './shapes.mjs'

const require = createRequire(import.meta.url)
const FACES = { regular: '400Regular', semibold: '600SemiBold', bold: '700Bold', extrabold: '800ExtraBold' }
const fonts = new Map()

const readFace = (face) => {
  const name = FACES[face]
  return readFont(require.resolve(`@expo-google-fonts/montserrat/${name}/Montserrat_${name}.ttf`))
}

function readGlyph(font, glyph) {
  const { data, tables, hasLongOffsets } = font
  const offset = (index) =>
    hasLongOffsets
      ? data.readUInt32BE(tables.loca + index * 4)
      : data.readUInt16BE(tables.loca + index * 2) * 2
  if (offset(glyph) === offset(glyph + 1)) return []
  const start = tables.glyf + offset(glyph)
  const contours = data.readInt16BE(start)
  return contours < 0 ? readParts(font, start + 10) : readContours(data, start + 10, contours)
}

function readParts(font, start) {
  const { data } = font
  const contours = []
  let at = start
  let flags
  do {
    flags = data.readUInt16BE(at)
    const glyph = data.readUInt16BE(at + 2)
    const isWide = flags & 1
    const x = isWide ? data.readInt16BE(at + 4) : data.readInt8(at + 4)
    const y = isWide ? data.readInt16BE(at + 6) : data.readInt8(at + 5)
    at += isWide ? 8 : 6
    const scale = flags & 8 ? data.readInt16BE(at) / 16384 : 1
    at += flags & 8 ? 2 : 0
    for (const contour of readGlyph(font, glyph))
      contours.push(contour.map((point) => ({ ...point, x: point.x * scale + x, y: point.y * scale + y })))
  } while (flags & 32)
  return contours
}

function readContours(data, start, count) {
  const ends = Array.from({ length: count }, (_, i) => data.readUInt16BE(start + i * 2))
  const total = ends.at(-1) + 1
  let at = start + count * 2
  at += 2 + data.readUInt16BE(at)
  const flags = []
  while (flags.length < total) {
    const flag = data[at++]
    const repeats = flag & 8 ? data[at++] : 0
    for (let i = 0; i <= repeats; i++) flags.push(flag)
  }
  const coordinates = (short, same) => {
    let value = 0
    return flags.map((flag) => {
      if (flag & short) value += flag & same ? data[at++] : -data[at++]
      else if (!(flag & same)) {
        value += data.readInt16BE(at)
        at += 2
      }
      return value
    })
  }
  const xs = coordinates(2, 16)
  const ys = coordinates(4, 32)
  const points = flags.map((flag, i) => ({ x: xs[i], y: ys[i], isOn: !!(flag & 1) }))
  return ends.map((end, i) => points.slice(i ? ends[i - 1] + 1 : 0, end + 1))
}

const middle = (p, q) => ({ x: (p.x + q.x) / 2, y: (p.y + q.y) / 2, isOn: true })

function outline(contour, place) {
  const points = contour.flatMap((point, i) => {
    const before = contour.at(i - 1)
    return point.isOn || before.isOn ? [point] : [middle(before, point), point]
  })
  const first = points.findIndex((point) => point.isOn)
  const ring = [...points.slice(first), ...points.slice(0, first + 1)].map(place)
  let [last] = ring
  let path = `M${number(last.x)} ${number(last.y)}`
  const step = (point) => `${number(point.x - last.x)} ${number(point.y - last.y)}`
  const line = (point) => {
    if (point.y === last.y) return `h${number(point.x - last.x)}`
    return point.x === last.x ? `v${number(point.y - last.y)}` : `l${step(point)}`
  }
  for (let i = 1; i < ring.length; i++) {
    const isCurve = !ring[i].isOn
    const end = isCurve ? ring[++i] : ring[i]
    path += isCurve ? `q${step(ring[i - 1])} ${step(end)}` : line(end)
    last = end
  }
  return `${path}z`
}

// The outline of a line of text. x is its left edge, its middle or its right edge, y its base line.
export function letters(text, { x, y, size, face = 'bold', align = 'middle' }) {
  if (!fonts.has(face)) fonts.set(face, readFace(face))
  const font = fonts.get(face)
  const scale = size / font.unitsPerEm
  const glyphs = font.read(text).map(({ glyph, advance }) => ({ glyph, width: advance * scale }))
  const width = glyphs.reduce((sum, glyph) => sum + glyph.width, 0)
  let left = x - { start: 0, middle: width / 2, end: width }[align]
  let path = ''
  for (const { glyph, width: advance } of glyphs) {
    // Rounded before steps are taken, so that rounding never adds up along a contour.
    const place = (point) => ({
      x: Math.round((left + point.x * scale) * 10) / 10,
      y: Math.round((y - point.y * scale) * 10) / 10,
      isOn: point.isOn,
    })
    for (const contour of readGlyph(font, glyph)) path += outline(contour, place)
    left += advance
  }
  return { path, width }
}
