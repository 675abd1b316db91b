import { withReadableLists } from './shape'

const sample = { names: [], people: [{ pets: [{}] }], home: { rooms: [{}] } }

test.each([
  [
    { names: 'Minh', people: null },
    { names: [], people: null },
  ],
  [
    { names: ['Minh', 7], other: 'x' },
    { names: ['Minh', 7], other: 'x' },
  ],
  [{ people: [{ age: 3, pets: {} }, 'Minh', null, {}] }, { people: [{ age: 3, pets: [] }, {}] }],
  [{ home: { rooms: 4 } }, { home: { rooms: [] } }],
  [{ home: 'here' }, { home: 'here' }],
  ['text', 'text'],
  [undefined, undefined],
])('of %j can be read %j', (value, read) => {
  expect(withReadableLists(value, sample)).toEqual(read)
})
