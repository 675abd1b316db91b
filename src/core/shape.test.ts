import { withReadable } from './shape'

const sample = { names: [], people: [{ pets: [{}] }], home: { rooms: [{}] }, note: '' }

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
  [{ note: 7 }, { note: '7' }],
  [{ note: {} }, { note: undefined }],
  ['text', 'text'],
  [undefined, undefined],
])('of %j can be read %j', (value, read) => {
  expect(withReadable(value, sample)).toEqual(read)
})
