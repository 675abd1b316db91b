// The app's round mark: a plate with a T.
import { Colours } from './colours.mjs'
import { svg } from './paper.mjs'
import { text } from './words.mjs'

const letter = (colour, width) =>
  `<path d="M-10.2-6.5h20.4M0-6.5v16.6" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`

const drawPlate = (rim, colour) =>
  `<circle r="24" fill="#FFF"/><circle r="19.2" fill="none" stroke="${rim}" stroke-width="2.4"/>${letter(colour, 6.7)}`
const plate = drawPlate(Colours.Derby, Colours.Coral)

const petals = [0, 72, 144, 216, 288].map(
  (turn) => `<ellipse cy="-4.4" rx="3.5" ry="4.2" transform="rotate(${turn})"/>`,
)
/** Apricot trees blossom at the New Year. */
const blossom = (x, y, scale) =>
  `<g transform="translate(${x} ${y}) scale(${scale})"><g fill="${Colours.Warning}">${petals.join('')}</g><circle r="2" fill="${Colours.TiaMaria}"/></g>`
const newYearPlate =
  drawPlate(Colours.ColonialWhite, Colours.RedDark) +
  blossom(16.5, -16.5, 0.85) +
  blossom(23, -6.5, 0.5) +
  blossom(-17, 15.5, 0.7)

/** The plate in a ring of coral. */
export const ring = `<circle r="33" fill="${Colours.Coral}"/>${plate}`

export const roundMark = (size, rim = 0) =>
  svg(
    size,
    size,
    `${rim ? `<circle cx="39" cy="39" r="39" fill="#FFF"/>` : ''}<g transform="translate(39 39)">${ring}</g>`,
    [78, 78],
  )

/** The mark as it stands on a phone's home screen. Phones cut the corners themselves. */
export const appIcon = (size, { corner = 0, ground = Colours.Coral, scale = 1, mark = plate } = {}) =>
  svg(
    size,
    size,
    `${ground ? `<rect width="66" height="66" rx="${corner}" fill="${ground}"/>` : ''}<g transform="translate(33 33) scale(${scale})">${mark}</g>`,
    [66, 66],
  )

/** The same for the weeks around the New Year. */
export const newYearIcon = (size, options) =>
  appIcon(size, { ground: Colours.RedDark, ...options, mark: newYearPlate })

/** The mark without colours: Android shows notices by their shape alone. */
export const markShape = (size) =>
  svg(
    size,
    size,
    `<mask id="letter"><rect x="-24" y="-24" width="48" height="48" fill="#FFF"/>${letter('#000', 6.7)}</mask><g transform="translate(26 26)"><circle r="24" fill="#FFF" mask="url(#letter)"/></g>`,
    [52, 52],
  )

/** The mark with a white rim and rounded corners, as it lies on the sign-in page. */
export const logoTile = svg(
  76,
  76,
  `<rect width="76" height="76" rx="25" fill="#FFF"/><rect x="4" y="4" width="68" height="68" rx="21" fill="${Colours.Coral}"/><g transform="translate(38 38) scale(1.04)">${plate}</g>`,
)

export const launchLogo = svg(
  180,
  243,
  `<g transform="translate(90 96) scale(2.2)">${ring}</g>${text('Tavaro24', 'Onion', { x: 90, y: 220, size: 34 })}`,
)

export const slogan = svg(
  308,
  110,
  `<g transform="translate(60 55) scale(1.3)">${ring}</g>${text('Tavaro24', 'Onion', { x: 116, y: 68, size: 36, align: 'start' })}`,
)
