// Draws the pictures that phones and browsers show for the app as a whole:
//   npx node scripts/pictures/app.mjs
// They have to be pixels, so a Chromium on the path takes them from the app's mark.
import { execFileSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

import { appIcon, markShape, newYearIcon, roundMark } from './mark.mjs'

const root = join(dirname(fileURLToPath(import.meta.url)), '../..')
const app = 'src/assets/app'
/** Android finds the second icon with the module that switches to it. */
const secondIcon = 'native/launcher-icon/android/src/main/res/mipmap-xxxhdpi'

/** Android cuts a third away and lays it on a ground of its own. */
const onGround = (scale) => ({ ground: null, scale })

const pictures = [
  { name: `${app}/icon`, size: 1024, draw: appIcon },
  { name: `${app}/adaptive-icon`, size: 1024, draw: (size) => appIcon(size, onGround(0.74)) },
  { name: `${app}/icon-tet`, size: 1024, draw: newYearIcon },
  { name: `${secondIcon}/ic_tet`, size: 192, draw: newYearIcon },
  { name: `${secondIcon}/ic_tet_foreground`, size: 432, draw: (size) => newYearIcon(size, onGround(0.7)) },
  { name: `${app}/splash`, size: 512, draw: roundMark },
  { name: `${app}/notification`, size: 96, draw: markShape },
  { name: `${app}/favicon`, size: 96, draw: (size) => appIcon(size, { corner: 18 }) },
]

const work = mkdtempSync(join(tmpdir(), 'pictures-'))
for (const { name, size, draw } of pictures) {
  const page = join(work, 'page.html')
  const file = join(root, `${name}.png`)
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(page, `<style>body{margin:0}svg{display:block}</style>${draw(size)}`)
  execFileSync(
    'chromium',
    [
      '--headless',
      '--no-sandbox',
      '--hide-scrollbars',
      '--default-background-color=00000000',
      `--window-size=${size},${size}`,
      `--screenshot=${file}`,
      `file://${page}`,
    ],
    { stdio: 'ignore' },
  )
}
rmSync(work, { recursive: true })
