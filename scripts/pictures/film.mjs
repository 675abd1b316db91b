// Phones play no movement in drawings, so pictures that move are recorded as animated WebP.
import { chromium } from '@playwright/test'

import browser from '../browser.js'

function chunk(name, ...parts) {
  const data = Buffer.concat(parts)
  const head = Buffer.alloc(8)
  head.write(name)
  head.writeUInt32LE(data.length, 4)
  return Buffer.concat([head, data, Buffer.alloc(data.length % 2)])
}

const threeBytes = (...values) => {
  const data = Buffer.alloc(values.length * 3)
  values.forEach((value, i) => data.writeUIntLE(value, i * 3, 3))
  return data
}

/** The chunks of a still picture that hold its pixels. */
function pixelsOf(still) {
  const kept = []
  for (let at = 12; at < still.length;) {
    const length = still.readUInt32LE(at + 4)
    const end = at + 8 + length + (length % 2)
    if (['ALPH', 'VP8 ', 'VP8L'].includes(still.toString('latin1', at, at + 4)))
      kept.push(still.subarray(at, end))
    at = end
  }
  return Buffer.concat(kept)
}

const FRAMES_PER_SECOND = 15

const HAS_ALPHA = 0x10
const IS_ANIMATED = 0x02
/** A frame takes the place of what was there, see-through parts included. */
const REPLACES = 0x02

function assemble(frames, { width, height }, sharpness) {
  const lengths = (...values) => threeBytes(...values.map((value) => value * sharpness))
  const size = (part) => threeBytes(part.width * sharpness - 1, part.height * sharpness - 1)
  const content = Buffer.concat([
    Buffer.from('WEBP'),
    chunk('VP8X', Buffer.from([HAS_ALPHA | IS_ANIMATED, 0, 0, 0]), size({ width, height })),
    chunk('ANIM', Buffer.alloc(6)),
    ...frames.map(({ part, still }) =>
      chunk(
        'ANMF',
        lengths(part.x / 2, part.y / 2),
        size(part),
        threeBytes(Math.round(1000 / FRAMES_PER_SECOND)),
        Buffer.from([REPLACES]),
        pixelsOf(still),
      ),
    ),
  ])
  const head = Buffer.alloc(8)
  head.write('RIFF')
  head.writeUInt32LE(content.length, 4)
  return Buffer.concat([head, content])
}

/** The part of a drawing in which it moves, in even numbers as the format asks for. */
async function movingPart(page, times) {
  const [left, top, right, bottom] = await page.evaluate(async (times) => {
    const boxes = []
    for (const time of times) {
      document.querySelector('svg').setCurrentTime(time)
      await new Promise(requestAnimationFrame)
      for (const { parentNode } of document.querySelectorAll('animateTransform, animateMotion'))
        boxes.push(parentNode.getBoundingClientRect())
    }
    const all = (side) => boxes.map((box) => box[side])
    return [
      Math.min(...all('left')),
      Math.min(...all('top')),
      Math.max(...all('right')),
      Math.max(...all('bottom')),
    ]
  }, times)
  // A box leaves out how wide a line is drawn.
  const even = (length) => Math.round(length / 2) * 2
  const [x, y] = [even(left - 4), even(top - 4)]
  return { x, y, width: even(right + 4) - x, height: even(bottom + 4) - y }
}

/** Plays a drawing in a browser. The first frame is whole, the others hold only the part in which it moves. */
export async function record({ drawing, seconds, sharpness }) {
  const app = await chromium.launch({ executablePath: browser.findBrowser() })
  const page = await app.newPage()
  await page.setContent(`<body style="margin:0">${drawing}`)
  await page.evaluate(() => document.querySelector('svg').pauseAnimations())
  const camera = await page.context().newCDPSession(page)
  await camera.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } })

  // From the second round on, when everything that starts later is under way.
  const times = Array.from(
    { length: Math.round(seconds * FRAMES_PER_SECOND) },
    (_, i) => seconds + i / FRAMES_PER_SECOND,
  )
  const { width, height } = await page.locator('svg').boundingBox()
  const moving = await movingPart(page, times)
  const frames = []
  for (const [i, time] of times.entries()) {
    await page.evaluate((time) => document.querySelector('svg').setCurrentTime(time), time)
    const part = i ? moving : { x: 0, y: 0, width, height }
    const { data } = await camera.send('Page.captureScreenshot', {
      format: 'webp',
      quality: 80,
      clip: { ...part, scale: sharpness },
    })
    frames.push({ part, still: Buffer.from(data, 'base64') })
  }
  await app.close()
  return assemble(frames, { width, height }, sharpness)
}
