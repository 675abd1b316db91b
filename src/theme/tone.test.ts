/*
 * Computes the contrast ratio of WCAG for five word colours on four grounds, so that a change to
 * the palette which makes small words hard to read fails here.
 */
import { Tone, type ToneName } from './tone'

/**
 * Relative luminance, from 0 for black to 1 for white. It reads pairs of digits at 1, 3 and 5, so
 * a colour must be written as #RRGGBB.
 */
function lightness(color: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const part = parseInt(color.slice(at, at + 2), 16) / 255
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

/**
 * Both orders of the arguments give the same ratio, from 1 for equal colours to 21 for black on
 * white.
 */
function contrast(one: ToneName, other: ToneName) {
  const [dark = 0, light = 0] = [Tone[one], Tone[other]].map(lightness).sort()
  return (light + 0.05) / (dark + 0.05)
}

test.each(['text', 'quiet', 'link', 'danger', 'success'] as const)(
  'small words of the tone "%s" can be read on every ground',
  (tone) => {
    for (const ground of ['ground', 'surface', 'tray', 'tile'] as const) {
      expect(contrast(tone, ground)).toBeGreaterThanOrEqual(4.5)
    }
  },
)
