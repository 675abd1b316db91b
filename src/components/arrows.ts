import type { SignName } from './Sign'

/** An arrow typed at either end of a text stands low and thin: it is drawn as a sign beside the words. */
export function splitArrows(text: string) {
  return {
    before: text.startsWith('←') ? ('back' as SignName) : undefined,
    words: text.replace(/^← *| *→$/g, ''),
    after: text.endsWith('→') ? ('on' as SignName) : undefined,
  }
}
