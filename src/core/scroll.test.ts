import { getPercentScrolledOnScrollView } from './scroll'

const scroll = (y: number, content: number) => ({
  nativeEvent: { contentOffset: { y }, contentSize: { height: content }, layoutMeasurement: { height: 500 } },
})

test.each([
  [0, 1500, 0],
  [505, 1500, 50],
  [1000, 1500, 100],
  [0, 400, 100],
  [0, 0, 0],
])('%i points down a page of %i are %i percent', (y, content, percent) => {
  expect(getPercentScrolledOnScrollView(scroll(y, content) as never)).toBe(percent)
})

test('no event, nothing scrolled', () => {
  expect(getPercentScrolledOnScrollView(undefined)).toBe(0)
})
