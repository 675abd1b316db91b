// The two pictures that move. Both are drawn so that their end leads on to their beginning.
import { Colours, looks } from './colours.mjs'
import { napkin, plate } from './kinds.mjs'
import { cut, lying, svg } from './paper.mjs'

const there = (values) =>
  `<animateTransform attributeName="transform" type="translate" values="${values}" dur="2.4s" repeatCount="indefinite" calcMode="spline" keyTimes="0;.5;1" keySplines=".4 0 .6 1;.4 0 .6 1"/>`

/** A face being read by the phone's camera. */
export const scanning = {
  seconds: 2.4,
  sharpness: 3,
  drawing: svg(50, 50, [
    `<g transform="scale(2.0833)">${cut('faceid')}</g>`,
    `<path d="M8 25h34" stroke="${Colours.Coral}" stroke-width="2.5" stroke-linecap="round">`,
    there('0 -15;0 15;0 -15'),
    '</path>',
  ]),
}

const flight = (name, begin) => {
  const time = `dur="3.6s" begin="${begin}s" repeatCount="indefinite"`
  return [
    `<g opacity="0">${lying(name, undefined, { x: 0, y: 0, size: 46, degrees: -6 })}`,
    `<animateMotion path="M40 96Q100 6 176 130" ${time}/>`,
    `<animate attributeName="opacity" values="0;1;1;0" keyTimes="0;.15;.8;1" ${time}/></g>`,
  ]
}

/** Policies fly onto the new plate. */
export const welcoming = {
  seconds: 3.6,
  sharpness: 2,
  drawing: svg(308, 316, [
    napkin(164, 168, 216, 216, looks.warm),
    `<g transform="translate(164 168) scale(1.5) translate(-57 -57)">${plate('wallet')}</g>`,
    ...flight('policy', 0),
    ...flight('idcard', 1.2),
    ...flight('ecard', 2.4),
    lying('cup', undefined, { x: 258, y: 262, size: 70, degrees: 8 }),
  ]),
}
