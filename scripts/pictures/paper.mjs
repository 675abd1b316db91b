import { Colours, looks } from './colours.mjs'
import { motifs, usualLook } from './motifs/index.mjs'
import { number } from './shapes.mjs'

// A motif lies on a 24 by 24 grid and is a stack of pieces, lowest first:
//   [paper, path]          a filled piece
//   [paper, path, width]   a strip of that width with round ends
const attributes = (piece) => {
  const [, shape] = piece
  return shape.degrees ? `d="${shape.path}" transform="rotate(${shape.degrees} 12 12)"` : `d="${shape}"`
}

const coloured = (pieces, papers) =>
  pieces
    .map((piece) => {
      const [paper, , width] = piece
      const colour = papers[paper]
      return width
        ? `<path ${attributes(piece)} fill="none" stroke="${colour}" stroke-width="${width}"/>`
        : `<path ${attributes(piece)} fill="${colour}" stroke="${colour}"/>`
    })
    .join('')

// What can be seen of a motif's rim. Cream lies on other paper, so it never makes the rim.
function silhouette(pieces, edge) {
  const rim = pieces.filter(([paper]) => paper !== 'c')
  const whole = rim.filter(([, shape, width]) => !width && !shape.degrees)
  const others = rim.filter((piece) => !whole.includes(piece))
  const strips = others.map((piece) =>
    piece[2]
      ? `<path ${attributes(piece)} fill="none" stroke-width="${number(piece[2] + 2 * edge)}"/>`
      : `<path ${attributes(piece)}/>`,
  )
  return (whole.length ? `<path d="${whole.map(([, path]) => path).join('')}"/>` : '') + strips.join('')
}

/** A bare motif. */
export function cut(name, look = usualLook(name)) {
  return `<g stroke-width=".5" stroke-linecap="round" stroke-linejoin="round">${coloured(motifs[name], looks[look])}</g>`
}

/**
 * A motif with a white cut edge and a soft shadow, lying on something. The shadow is made of pale papers,
 * because phones draw no blur in pictures.
 */
export function lying(name, look = usualLook(name), { x, y, size, degrees = 0, edge = 1.2 }) {
  const scale = size / 24
  const place = `translate(${number(x)} ${number(y)})${degrees ? ` rotate(${degrees})` : ''} scale(${number(scale)}) translate(-12 -12)`
  const id = `${name}${number(edge)}`.replace('.', '')
  const below = [0.5, 1.1].map(
    (depth) =>
      `<use xlink:href="#${id}" y="${number(depth / scale)}" fill="${Colours.Onion}" stroke="${Colours.Onion}" opacity=".07"/>`,
  )
  return [
    `<g transform="${place}" stroke-linecap="round" stroke-linejoin="round">`,
    `<defs><g id="${id}" stroke-width="${number(0.5 + 2 * edge)}">${silhouette(motifs[name], edge)}</g></defs>`,
    ...below,
    `<use xlink:href="#${id}" fill="#FFF" stroke="#FFF"/>`,
    `<g stroke-width=".5">${coloured(motifs[name], looks[look])}</g></g>`,
  ].join('')
}

/** The soft shadow of a paper, made of pale papers that grow as they lie deeper. */
export function shadow(x, y, width, height, r, depth = 6) {
  const layers = Array.from({ length: 6 }, (_, i) => {
    const grow = (i * depth) / 6 - depth * 0.2
    const [left, top, w, h] = [x - grow, y + depth * 0.7 - grow, width + 2 * grow, height + 2 * grow]
    return `<rect x="${number(left)}" y="${number(top)}" width="${number(w)}" height="${number(h)}" rx="${number(r + grow)}"/>`
  })
  return `<g fill="${Colours.Onion}" fill-opacity=".022">${layers.join('')}</g>`
}

export function svg(width, height, pieces, box = [width, height]) {
  const content = [pieces].flat().join('')
  const links = content.includes('xlink:') ? ' xmlns:xlink="http://www.w3.org/1999/xlink"' : ''
  const short = content.replace(/ d="[^"]+"/g, (path) => path.replaceAll(' -', '-'))
  return `<svg xmlns="http://www.w3.org/2000/svg"${links} width="${width}" height="${height}" viewBox="0 0 ${box.join(' ')}">${short}</svg>\n`
}
