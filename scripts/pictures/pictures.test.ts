/*
 * Checks the picture files under src/assets/image as the index modules there name them. The
 * modules are read once while this loads, and their handles and SVG texts fill one map that the
 * first tests share. The last test reads its moving pictures straight from disk.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

const root = join(__dirname, '../../src/assets/image')
const modules = readdirSync(root, { recursive: true, encoding: 'utf8' }).filter((path) =>
  path.endsWith('index.ts'),
)

const pictures = new Map<string, string>()
// Takes both "default as x" and "import x" lines that end in .svg. Handles are kept without their
// folder, so a repeated one overwrites the earlier, and a missing file throws before any test
// runs.
for (const module of modules)
  for (const [, handle = '', path = ''] of readFileSync(join(root, module), 'utf8').matchAll(
    /(?:default as|import) (\w+)(?: \})? from '(.+\.svg)'/g,
  ))
    pictures.set(handle, readFileSync(join(root, dirname(module), path), 'utf8'))

test('every picture is whole', () => {
  const broken = [...pictures].filter(
    ([, picture]) => !/^<svg .*<\/svg>\n$/s.test(picture) || /NaN|undefined/.test(picture),
  )
  // Without this floor, a pattern that matched nothing would leave no broken pictures and pass.
  expect(pictures.size).toBeGreaterThan(600)
  expect(broken.map(([handle]) => handle)).toEqual([])
})

test('every page of terms has something to read', () => {
  const pages = [...pictures].filter(([handle]) => handle.startsWith('page_'))
  // Splitting gives one part more than there are uses, so a page needs at least 99.
  const empty = pages.filter(([, page]) => page.split('<use').length < 100)
  expect(pages).toHaveLength(60)
  expect(empty.map(([handle]) => handle)).toEqual([])
})

test.each([
  ['guidelineCarPhoto1', 'guidelineCarPhoto1Vi'],
  ['guidelineCarPhoto2', 'guidelineCarPhoto2Vi'],
  ['guidelineCarPhoto3', 'guidelineCarPhoto3Vi'],
  ['guidelineCarPhoto4', 'guidelineCarPhoto4Vi'],
  ['step1Momo', 'step1MomoVi'],
  ['expiredWatermarkImg', 'expiredWatermarkVIImg'],
  ['cancelledWaterMarkImg', 'cancelledWaterMarkVIImg'],
  ['callVovirRideImageEn', 'callVovirRideImage'],
])('%s has its own Vietnamese picture', (english, vietnamese) => {
  // If just one of the two were missing, the comparison below would still pass.
  expect(pictures.has(english)).toBe(true)
  expect(pictures.has(vietnamese)).toBe(true)
  expect(pictures.get(english)).not.toBe(pictures.get(vietnamese))
})

test.each(['biometric-icon/biometric-icon-detected.webp', 'from-dravik/welcome-dravik-user-ani.webp'])(
  '%s moves',
  (file) => {
    // Each frame of a moving WebP sits in a chunk tagged ANMF; latin1 keeps one character per
    // byte, so the tags can be counted.
    const frames = readFileSync(join(root, file), 'latin1').split('ANMF').length - 1
    expect(frames).toBeGreaterThan(20)
  },
)
