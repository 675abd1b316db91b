import { createHash } from 'node:crypto'
import { crc32, deflateSync } from 'node:zlib'

type Color = readonly [red: number, green: number, blue: number]

const cream: Color = [255, 236, 217]
const white: Color = [255, 255, 255]
const skin: Color = [255, 222, 193]
const coral: Color = [255, 128, 80]
const ink: Color = [45, 29, 13]

/** Places and sizes are parts of the picture's side. */
interface Disc {
  x: number
  y: number
  radius: number
  color: Color
}

const SIDE = 240

function chunk(type: string, data: Buffer) {
  const named = Buffer.concat([Buffer.from(type), data])
  const length = Buffer.alloc(4)
  length.writeUInt32BE(data.length)
  const checksum = Buffer.alloc(4)
  checksum.writeUInt32BE(crc32(named))
  return Buffer.concat([length, named, checksum])
}

/** A square PNG; places in it are parts of its side. */
function paint(colorAt: (x: number, y: number) => Color) {
  const rows = Buffer.alloc(SIDE * (1 + SIDE * 3))
  for (let y = 0; y < SIDE; y++) {
    for (let x = 0; x < SIDE; x++) rows.set(colorAt(x / SIDE, y / SIDE), y * (1 + SIDE * 3) + 1 + x * 3)
  }
  const header = Buffer.alloc(13)
  header.writeUInt32BE(SIDE, 0)
  header.writeUInt32BE(SIDE, 4)
  header.set([8, 2, 0, 0, 0], 8)
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

/** Discs, the later ones over the earlier ones. */
const draw = (ground: Color, discs: Disc[]) =>
  paint((x, y) => discs.findLast((disc) => Math.hypot(x - disc.x, y - disc.y) < disc.radius)?.color ?? ground)

/** Stands for any picture: a plate on the table. */
export const drawPicture = () =>
  draw(cream, [
    { x: 0.5, y: 0.5, radius: 0.36, color: white },
    { x: 0.5, y: 0.5, radius: 0.22, color: coral },
  ])

/** Stands for someone's photo. */
export const drawPerson = () =>
  draw(cream, [
    { x: 0.5, y: 0.4, radius: 0.23, color: ink },
    { x: 0.5, y: 1.05, radius: 0.42, color: coral },
    { x: 0.5, y: 0.45, radius: 0.18, color: skin },
  ])

/** Stands for an identity card: a head beside lines of words. */
export const drawIdentityCard = () =>
  paint((x, y) => {
    if (Math.hypot(x - 0.28, y - 0.46) < 0.075) return ink
    if (x > 0.16 && x < 0.4 && Math.hypot(x - 0.28, y - 0.7) < 0.14 && y < 0.68) return coral
    const isWord = x > 0.5 && [0.42, 0.52, 0.62].some((line) => y > line && y < line + 0.04)
    if (isWord && x < 0.86) return skin
    return y < 0.32 ? coral : white
  })

/** Stands for the photo of a car. */
export const drawCar = () =>
  paint((x, y) => {
    if ([0.3, 0.7].some((wheel) => Math.hypot(x - wheel, y - 0.67) < 0.085)) return ink
    const fromMiddle = Math.abs(x - 0.5)
    const isCabin = y > 0.3 && y < 0.48 && fromMiddle < 0.13 + (y - 0.3) * 0.7
    if (isCabin && y > 0.34 && fromMiddle > 0.02 && fromMiddle < 0.08 + (y - 0.3) * 0.7) return white
    const isBody = y >= 0.48 && y < 0.67 && fromMiddle < 0.4
    if (isCabin || isBody) return coral
    return y > 0.7 ? skin : cream
  })

/** Stands for an invoice: a sheet with lines, and the sum below them. */
export const drawInvoice = () =>
  paint((x, y) => {
    if (x < 0.2 || x > 0.8 || y < 0.1 || y > 0.9) return cream
    if (x > 0.28 && x < 0.72 && y > 0.18 && y < 0.24) return ink
    if (x > 0.54 && x < 0.72 && y > 0.74 && y < 0.8) return coral
    const isLine = [0.36, 0.46, 0.56].some((line) => y > line && y < line + 0.03)
    return isLine && (Math.abs(x - 0.39) < 0.11 || Math.abs(x - 0.66) < 0.06) ? skin : white
  })

const CELLS = 25
const CORNER = 7

/** Looks like the QR code of a text, but says nothing. */
export function drawCode(text: string) {
  const bits = createHash('sha512').update(text).digest()
  const isDark = (column: number, row: number) => {
    const fromEdge = (cell: number) => Math.min(cell, CELLS - 1 - cell)
    const [x, y] = [fromEdge(column), fromEdge(row)]
    const isCorner = x < CORNER + 1 && y < CORNER + 1 && !(column > CORNER && row > CORNER)
    if (!isCorner) {
      const place = (column * CELLS + row) % (bits.length * 8)
      return (((bits[place >> 3] ?? 0) >> (place & 7)) & 1) === 1
    }
    const ring = Math.max(Math.abs(x - 3), Math.abs(y - 3))
    return ring < 2 || ring === 3
  }
  const cellAt = (place: number) => Math.floor(place * (CELLS + 2)) - 1
  return paint((x, y) => {
    const [column, row] = [cellAt(x), cellAt(y)]
    const isInside = Math.min(column, row) >= 0 && Math.max(column, row) < CELLS
    return isInside && isDark(column, row) ? ink : white
  })
}
