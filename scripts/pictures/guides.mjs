// Pictures that show how something is done.
import { Colours, looks } from './colours.mjs'
import { letters } from './letters.mjs'
import { lying, svg } from './paper.mjs'
import { box, number } from './shapes.mjs'
import { cloth } from './surfaces.mjs'
import { text } from './words.mjs'

const ground = (width, height) =>
  cloth(width, height, { ground: 'SeashellPeach', line: 'SeashellOrangePeach', fades: false, corner: 12 })

/**
 * The y is the middle of the stroke, not its top. Round ends add half the width on either side, so
 * a length of 86 at a width of 7 looks 93 long.
 */
const bar = (x, y, length, colour = 'Negroni', width = 7) =>
  `<path d="M${x} ${y}h${length}" stroke="${Colours[colour]}" stroke-width="${width}" stroke-linecap="round"/>`

/**
 * The edge is drawn half inside and half outside the box: a thickness of 2.5 makes the card 1.25
 * larger on every side.
 */
const card = (x, y, width, height, r = 10, edge = 'AlbescentWhite', thickness = 1) =>
  `<path d="${box(x, y, width, height, r)}" fill="#FFF" stroke="${Colours[edge]}" stroke-width="${thickness}"/>`

/** A finger's mark, where to press. */
const press = (x, y, colour) =>
  `<g fill="${Colours[colour]}"><circle cx="${x}" cy="${y}" r="15" opacity=".3"/><circle cx="${x}" cy="${y}" r="8"/></g>`

/** The upper part of a phone with another company's app, and its page below the head. */
const phone = (title, head, page) =>
  svg(345, 353, [
    ground(345, 353),
    `<path d="M50 353V56a32 32 0 0 1 32-32h181a32 32 0 0 1 32 32v297z" fill="${Colours.Onion}"/>`,
    `<path d="M58 353V58a26 26 0 0 1 26-26h177a26 26 0 0 1 26 26v295z" fill="${Colours.SeashellOrangePeach}"/>`,
    `<path d="M58 106V58a26 26 0 0 1 26-26h177a26 26 0 0 1 26 26v48z" fill="${Colours[head]}"/>`,
    `<path d="${box(146, 40, 53, 11, 5.5)}" fill="${Colours.Onion}"/>`,
    text(title, 'White', { x: 172.5, y: 86, size: 16 }),
    ...page,
  ])

/**
 * A row that isn't meant, with bars in place of words. Its middle is at y + 25. In phoneGuide the
 * rows start 62 apart, so 12 stay free between two of them; the last starts at 310 and would end
 * at 360, beyond the picture's height of 353.
 */
const otherRow = (y) => [
  card(70, y, 205, 50),
  `<circle cx="95" cy="${y + 25}" r="14" fill="${Colours.Derby}"/>`,
  bar(122, y + 19, 86),
  bar(122, y + 33, 52),
]

/** The largest letters with which words are no wider than their room. */
const fitting = (words, room, size) => Math.min(size, room / letters(words, { x: 0, y: 0, size: 1 }).width)

/**
 * Shares its middle with otherRow, since y - 3 + 56 / 2 is y + 25 as well, but stands out by 6 at
 * the sides and 3 above and below. The words start at 122 and have 124 of room, so they end by
 * 246, just before the finger's ring, which begins at 262 - 15 = 247. Words that are 10 wide at
 * size 1 get a size of 12.4; shorter ones stay at 14.
 */
const rowToPress = (y, words, name) => [
  card(64, y - 3, 217, 56, 12, 'Coral', 2.5),
  lying(name, undefined, { x: 95, y: y + 25, size: 28, edge: 0.6 }),
  text(words, 'Onion', { x: 122, y: y + 30, size: fitting(words, 124, 14), align: 'start' }),
  press(262, y + 42, 'Coral'),
]

/** A list in which one row is to be pressed. */
export const phoneGuide = (title, target, { name = 'shield', place = 1 } = {}) =>
  phone(
    title,
    'Danube',
    [124, 186, 248, 310].flatMap((y, i) => (i === place ? rowToPress(y, target, name) : otherRow(y))),
  )

/** A page where a code goes into a field. */
export const codeGuide = (title, label, action, { head = 'Danube', code = 'TV24 0618' } = {}) =>
  phone(title, head, [
    text(label, 'Onion', { x: 76, y: 144, size: 12, face: 'semibold', align: 'start' }),
    card(74, 156, 197, 50, 10, 'Coral', 2.5),
    text(code, 'Onion', { x: 90, y: 187, size: 17, align: 'start' }),
    `<path d="${box(74, 232, 197, 48, 24)}" fill="${Colours.Coral}"/>`,
    text(action, 'White', { x: 172.5, y: 262, size: 15 }),
    press(240, 264, 'White'),
  ])

/** A car seen from above, its front up. */
const carFromAbove = [
  `<path d="M-37-45v22M37-45v22M-37 27v22M37 27v22" stroke="${Colours.Onion}" stroke-width="9" stroke-linecap="round"/>`,
  `<path d="M-34-52c0-18 14-26 34-26s34 8 34 26V60c0 12-10 18-34 18s-34-6-34-18z" fill="${Colours.Danube}"/>`,
  `<path d="M-26-26c8-8 44-8 52 0l-5 18h-42zM-24 58c10 5 38 5 48 0l-4-14h-40z" fill="${Colours.Onion}"/>`,
  `<path d="${box(-22, -8, 44, 52, 8)}" fill="${Colours.Spindle}"/>`,
  `<path d="M-24-66h8M16-66h8" stroke="${Colours.Yellow}" stroke-width="6" stroke-linecap="round"/>`,
  `<path d="M-24 74h8M16 74h8" stroke="${Colours.Mandy}" stroke-width="5" stroke-linecap="round"/>`,
].join('')

/**
 * Steps to the right and down from the middle of the picture. The car's front points up, so front
 * is -1, and its left is the picture's left.
 */
const CORNERS = { frontLeft: [-1, -1], frontRight: [1, -1], rearRight: [1, 1], rearLeft: [-1, 1] }

/** From which corner a photo of the car is taken, and which end and side must be on it. */
export function carGuide(corner, end, side) {
  // A corner that isn't in the table throws here. All positions below are mirrored by these two
  // signs, so one set of numbers serves four pictures.
  const [right, down] = CORNERS[corner]
  const [middle, centre] = [172, 110]
  // The camera's place. For frontLeft that is 172 - 104 = 68 and 110 - 62 = 48.
  const [x, y] = [middle + right * 104, centre + down * 62]
  // A triangle from the camera to the far end of the near side and to the far side of the near
  // end. For frontLeft it goes from 68 48 to 138 172 and 206 34, so it takes in the car's left
  // side and its front. The 34 is half the width of the car's body.
  const view = `M${x} ${y}L${middle + right * 34} ${centre - down * 62}L${middle - right * 34} ${centre + down * 76}z`
  // Both labels run away from the car. For frontLeft the side's label ends at 120, left of the
  // car, and the end's label starts at 230, right of it. With the alignments swapped, both would
  // run across the car.
  const [outwards, inwards] = right > 0 ? ['start', 'end'] : ['end', 'start']
  // The view lies under the car and the camera over both, so this order has to stay. The camera
  // turns by 35 degrees one way for frontLeft and rearRight, and the other way for the remaining
  // two.
  return svg(345, 220, [
    ground(345, 220),
    `<path d="${view}" fill="${Colours.Warning}" opacity=".28"/>`,
    `<g transform="translate(${middle} ${centre})">${carFromAbove}</g>`,
    lying('camera', 'warm', { x, y, size: 46, degrees: right * down * 35 }),
    text(end, 'Onion', { x: middle - right * 58, y: centre + down * 78 + 5, size: 14, align: inwards }),
    text(side, 'Onion', { x: middle + right * 52, y: centre - down * 34 + 5, size: 12, align: outwards }),
  ])
}

/** A thing in the frame of a camera. */
export const framed = (content) =>
  svg(
    345,
    220,
    `${ground(345, 220)}${content}<path d="M62 62V42a12 12 0 0 1 12-12h20M251 30h20a12 12 0 0 1 12 12v20M283 158v20a12 12 0 0 1-12 12h-20M94 190H74a12 12 0 0 1-12-12v-20" fill="none" stroke="${Colours.Coral}" stroke-width="4" stroke-linecap="round"/>`,
  )

/**
 * Frame, pane and the band below all have their middle at 172.5, half of the picture's 345. The
 * band comes last and covers the foot of the frame, which ends at 150. The slip is added by
 * windshieldGuide afterwards, so that it lies on the pane.
 */
const windshield = `<path d="M88 150l22-70c3-9 9-14 19-14h87c10 0 16 5 19 14l22 70z" fill="${Colours.Danube}"/><path d="M106 142l17-54c2-6 6-9 12-9h75c6 0 10 3 12 9l17 54z" fill="${Colours.Zircon}"/><path d="M70 150h205v22H70z" fill="${Colours.Spindle}"/>`

/** The registration slip behind the windshield. */
export const windshieldGuide = framed(
  `${windshield}${card(184, 92, 40, 34, 4, 'Coral', 2.5)}${bar(192, 102, 22, 'Coral', 4)}${bar(192, 111, 16, 'Negroni', 4)}${bar(192, 119, 22, 'Negroni', 4)}`,
)

/** The number punched into the frame. */
export const chassisGuide = framed(
  `<path d="${box(86, 82, 173, 56, 8)}" fill="${Colours.Silver}"/><path d="${box(92, 88, 161, 44, 5)}" fill="${Colours.Gallery}"/>${text('RL4BT9F36', 'Onion', { x: 172.5, y: 117, size: 21 })}`,
)

/**
 * The y is the baseline of the words, so a bar beside them is placed a little higher to run
 * through the middle of the letters: in the invoice labels start at 74 and bars at 70, both 18
 * apart. The lengths of those bars are found by the label's position, so a new label needs a
 * length of its own.
 */
const small = (words, x, y) => text(words, 'Gray', { x, y, size: 10, face: 'semibold', align: 'start' })

/** A shop's invoice with all that must be readable. */
export const invoiceGuide = svg(345, 250, [
  ground(345, 250),
  '<path d="M96 20h153v210l-10-6-10 6-10-6-10 6-11-6-10 6-10-6-10 6-11-6-10 6-10-6-10 6-11-6-10 6-7-4z" fill="#FFF"/>',
  text('HÓA ĐƠN', 'Onion', { x: 172, y: 48, size: 15, face: 'extrabold' }),
  ...['Họ tên', 'Hãng', 'Dòng máy', 'IMEI', 'Ngày mua'].flatMap((label, i) => [
    small(label, 112, 74 + i * 18),
    bar(180, 70 + i * 18, [50, 30, 42, 50, 34][i], 'Negroni', 6),
  ]),
  `<path d="M110 158h126" stroke="${Colours.Negroni}" stroke-dasharray="4 4"/>`,
  text('Tổng (VAT)', 'Onion', { x: 112, y: 184, size: 11, align: 'start' }),
  bar(196, 180, 34, 'Orange', 9),
])

/** A phone's page of device information with its IMEI numbers. */
export const imeiGuide = svg(345, 250, [
  ground(345, 250),
  `<path d="M92 250V44a24 24 0 0 1 24-24h113a24 24 0 0 1 24 24v206z" fill="${Colours.Onion}"/>`,
  '<path d="M99 250V46a18 18 0 0 1 18-18h111a18 18 0 0 1 18 18v204z" fill="#FFF"/>',
  text('*#06#', 'Onion', { x: 172.5, y: 66, size: 17 }),
  small('IMEI 1', 116, 100),
  card(110, 108, 125, 32, 6, 'Coral', 2.5),
  text('35 209900 176148', 'Onion', { x: 172.5, y: 128, size: 11 }),
  small('IMEI 2', 116, 166),
  bar(120, 184, 104),
  bar(120, 214, 66, 'Derby'),
])

/** Several things side by side, upright on small plates. */
export const gathering = (width, height, names) =>
  svg(
    width,
    height,
    names
      .map((name, i) => {
        // The height leaves 4 free above and below, the width 6 on either side of a plate, and the
        // tighter one decides. Three things on 300 by 100 give the smaller of 46 and 44, so 44.
        const r = Math.min(height / 2 - 4, width / names.length / 2 - 6)
        // The middle of the thing's share of the width: for three things on 300 that is 50, 150
        // and 250.
        const x = number((width / names.length) * (i + 0.5))
        // The plates are warm for every thing, whereas lying is given no look and so isn't told to
        // use this one.
        const { plate, well } = looks.warm
        // The thing grows with its plate: a radius of 44 gives it a size of 52.8 on an inner
        // circle 70.4 across. The x is turned back into a number for lying.
        return `<circle cx="${x}" cy="${height / 2}" r="${number(r)}" fill="${plate}"/><circle cx="${x}" cy="${height / 2}" r="${number(r * 0.8)}" fill="${well}"/>${lying(name, undefined, { x: Number(x), y: height / 2, size: r * 1.2 })}`
      })
      .join(''),
  )
