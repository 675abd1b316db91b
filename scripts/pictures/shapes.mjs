// Outlines from which motifs and scenes are put together.

export const number = (value) => String(Number(value.toFixed(2))).replace(/^(-?)0\./, '$1.')

/**
 * A template tag that shortens each number: dot(3, 4) gives M3 4v.01. Values must be numbers, not
 * strings.
 */
const join = (parts, ...values) => parts.reduce((path, part, i) => path + number(values[i - 1]) + part)

/**
 * Two half circles, because an arc that ends where it starts draws nothing.
 */
export const disc = (x, y, r) => join`M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`

/**
 * Runs clockwise from the upper left. r may be at most half the shorter side, or the straight runs
 * turn back.
 */
export const box = (x, y, width, height, r) =>
  join`M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`

export const dot = (x, y) => join`M${x} ${y}v.01`

export const heart = (x, y, size) =>
  join`M${x} ${y + size * 0.9}C${x - size * 1.5} ${y - size * 0.1} ${x - size * 0.9} ${y - size * 1.15} ${x} ${y - size * 0.35}C${x + size * 0.9} ${y - size * 1.15} ${x + size * 1.5} ${y - size * 0.1} ${x} ${y + size * 0.9}z`

/**
 * Ten corners 36 degrees apart, starting straight up; odd ones lie at .48 of the size.
 */
export const star = (x, y, size) => {
  const corners = Array.from({ length: 10 }, (_, i) => {
    const [angle, r] = [(i * Math.PI) / 5, i % 2 ? size * 0.48 : size]
    return `${number(x + r * Math.sin(angle))} ${number(y - r * Math.cos(angle))}`
  })
  return `M${corners.join('L')}z`
}

/** A path turned about the middle of the grid. */
export const turned = (path, degrees) => ({ path, degrees })
