// Lines that join things, and bubbles that point at them.
import { Colours } from './colours.mjs'
import { svg } from './paper.mjs'

/** Years one below the other, with their points or still empty. */
export function timeline(isFull) {
  const points = isFull
    ? [8, 42, 77, 112].map(
        (y) => `<circle cx="8" cy="${y}" r="5" fill="#FFF" stroke="${Colours.Coral}" stroke-width="2"/>`,
      )
    : []
  const line = isFull
    ? `stroke="${Colours.Coral}"`
    : `stroke="${Colours.Negroni}" stroke-dasharray="4 5" stroke-linecap="round"`
  return svg(16, 120, `<path d="M8 8v104" ${line} stroke-width="2"/>${points.join('')}`)
}

/** The joint between two steps. */
export const joint = (height) =>
  svg(
    2,
    height,
    `<path d="M1 0v${height}" stroke="${Colours.Negroni}" stroke-width="2" stroke-dasharray="4 3"/>`,
  )

/** A bubble over a slider's thumb; its tip stands at a given place. */
export const bubble = (tip) =>
  svg(
    200,
    56,
    `<path d="M12 1h176a11 11 0 0 1 11 11v22a11 11 0 0 1-11 11H${tip + 8}l-8 9-8-9H12A11 11 0 0 1 1 34V12A11 11 0 0 1 12 1z" fill="${Colours.OrangeLight}" stroke="${Colours.Coral}"/>`,
  )
