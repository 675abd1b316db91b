/*
 * Checks that a search ignores case and accents, decomposed letters included, matches inside a
 * word, takes punctuation literally and gives the whole list for an empty query.
 */
import { createSearch } from './search'

const places = ['Thành phố Đà Nẵng', 'Quận Ba Đình', 'Xã Ea H (Đắk Lắk)'].map((name) => ({ name }))
const search = createSearch(places)

test.each([
  ['da nang', ['Thành phố Đà Nẵng']],
  ['BA ĐÌNH', ['Quận Ba Đình']],
  ['Đình'.normalize('NFD'), ['Quận Ba Đình']],
  ['inh', ['Quận Ba Đình']],
  ['(', ['Xã Ea H (Đắk Lắk)']],
  ['.', []],
  ['', places.map(({ name }) => name)],
])('"%s" finds %j', (query, names) => {
  expect(search(query).map(({ name }) => name)).toEqual(names)
})
