// Draws the pictures that phones and browsers show for the app as a whole:
//   node scripts/pictures/app.mjs
// They have to be pixels, so a Chromium on the path takes them from the app's mark.
import { execFileSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

import { appIcon, markShape, roundMark } from './mark.mjs'

const target = join(dirname(fileURLToPath(import.meta.url)), '../../src/assets/app')
mkdirSync(target, { recursive: true })

const pictures = [
  { name: 'icon', size: 1024, draw: appIcon },
  // Android cuts a third away and lays it on the ground named in the settings.
  { name: 'adaptive-icon', size: 1024, draw: (size) => appIcon(size, { ground: null, scale: 0.74 }) },
  { name: 'splash', size: 512, draw: roundMark },
  { name: 'notification', size: 96, draw: markShape },
  { name: 'favicon', size: 96, draw: (size) => appIcon(size, { corner: 18 }) },
]

const work = mkdtempSync(join(tmpdir(), 'pictures-'))
for (const { name, size, draw } of pictures) {
  const page = join(work, `${name}.html`)
  writeFileSync(page, `<style>body{margin:0}svg{display:block}</style>${draw(size)}`)
  execFileSync(
    'chromium',
    [
      '--headless',
      '--no-sandbox',
      '--hide-scrollbars',
      '--default-background-color=00000000',
      `--window-size=${size},${size}`,
      `--screenshot=${join(target, `${name}.png`)}`,
      `file://${page}`,
    ],
    { stdio: 'ignore' },
  )
}
rmSync(work, { recursive: true })
