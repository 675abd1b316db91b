const ms = (time) => `${time.toFixed(1)} ms`
const kB = (bytes) => `${Math.round(bytes / 1000)} kB`

const print = (name, ...cells) =>
  console.log(name.padEnd(48) + cells.map((cell) => cell.padStart(11)).join(''))

/** A figure, its floor, and how many times the one is the other. */
const compare = (name, figure, floor, format) =>
  print(name, format(figure), format(floor), `${(figure / floor).toFixed(2)} ×`)

module.exports = { compare, kB, ms, print }
