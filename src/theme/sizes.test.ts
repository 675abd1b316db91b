/**
 * Checks the sizes and widths of the theme on several screens. Those are computed once, while the
 * modules load, so each case clears the module registry, sets up its screen and only then requires
 * the module. The tests of sizes replace the screen module with fixed values; the tests of widths
 * use the real one and change the browser's viewport.
 */
interface Phone {
  isDrawnLikeIos: boolean
  SCREEN_WIDTH: number
  density: number
}

/**
 * Loads the sizes afresh for one phone. The mock must be in place before the require, and the
 * words' width equals the screen's, so no enlarged page plays a part.
 */
function sizesOn({ density, ...screen }: Phone): typeof import('./sizes') {
  jest.resetModules()
  // `PixelRatio` rounds to this density, which is why it belongs to a phone: 2 becomes 2.33 and
  // then 2 on the 390 wide phone of density 3, but 2.5 and then 3 on the 375 wide one of density
  // 2.
  window.devicePixelRatio = density
  jest.doMock('./screen', () => ({ ...screen, WORDS_WIDTH: screen.SCREEN_WIDTH }))
  return require('./sizes')
}

const iPhone = { isDrawnLikeIos: true, SCREEN_WIDTH: 390, density: 3 }
const android = { isDrawnLikeIos: false, SCREEN_WIDTH: 360, density: 3 }
const olderIPhone = { isDrawnLikeIos: true, SCREEN_WIDTH: 375, density: 2 }

// Android's values are 2 lower after rounding: `Wide` is 40 * 360 / 320 = 45, less 2 is 43.
// `Point` would come to -1 and is held at 1.
test.each([
  [iPhone, [5, 13, 17, 34], [1, 2, 5, 49]],
  [android, [4, 12, 14, 34], [1, 1, 3, 43]],
  [olderIPhone, [5, 13, 17, 33], [1, 3, 5, 47]],
])('on %j words and spaces have their sizes', (phone, fonts, spaces) => {
  const { FontSizes, Sizes } = sizesOn(phone)
  expect([FontSizes.Smallest, FontSizes.Small, FontSizes.Regular, FontSizes.Huge]).toEqual(fonts)
  expect([Sizes.Point, Sizes.Thin, Sizes.ExtraLight, Sizes.Wide]).toEqual(spaces)
})

// On this phone 4 gives 4.5, rounded to 5, less 2 is 3; the smaller sizes would end at 0 or below
// and are lifted to 1.
test('nothing stays nothing, and what is there never vanishes', () => {
  const { normalizeSize } = sizesOn(android)
  expect([0, 0.5, 1, 2, 4].map((size) => normalizeSize(size))).toEqual([0, 1, 1, 1, 3])
})

// Growth stops at 320 or at 1.15 times the window, whichever is less: 260 * 1.15 = 299, while 320
// is already wide enough and stays.
test.each([
  [320, 320],
  [260, 299],
  [200, 230],
])(
  'in a window %i wide, as a browser leaves one that enlarges its page, words are sized for %i',
  (width, sized) => {
    jest.resetModules()
    // `resetModules` forgets loaded modules but not the mock that `sizesOn` registered, so that
    // has to be lifted separately.
    jest.dontMock('./screen')
    Object.assign(window.visualViewport as object, { width })
    expect((require('./screen') as typeof import('./screen')).WORDS_WIDTH).toBeCloseTo(sized)
  },
)

// 1440 is cut to the column's 430; without the cut, sizes would grow more than threefold.
test('in a wide browser window sizes follow the column, not the window', () => {
  jest.resetModules()
  jest.dontMock('./screen')
  Object.assign(window.visualViewport as object, { width: 1440 })
  expect((require('./screen') as typeof import('./screen')).SCREEN_WIDTH).toBe(430)
})
