export interface Run {
  text: string
  isBold: boolean
  /** To be dialled or typed as it stands. */
  isCode: boolean
  /** Where the words lead. */
  link?: string
}

const entities: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00A0',
}

const decode = (text: string) =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi, (written, decimal, hexadecimal, name) => {
    const code = decimal ? Number(decimal) : hexadecimal ? parseInt(hexadecimal, 16) : undefined
    if (code === undefined) return entities[name] ?? written
    return code <= 0x10ffff ? String.fromCodePoint(code) : ''
  })

const addressOf = (tag: string) => /\shref\s*=\s*["']?(https?:\/\/[^"'\s>]+)/i.exec(tag)?.[1]

/** Texts were broken into lines for one width; where a sentence goes on, the screen knows better. */
export const inFlow = (text: string) =>
  text.replace(/(?<=[\p{L}\d,](?:<\/\w+>)?)\s*\n\s*(?=[\p{Ll}/])/gu, ' ')

/** The last word of a title's line doesn't wrap alone. Two long ones might not fit beside each other. */
export const withLastWords = (title: string) =>
  title.replace(/(?<=\S) (?=[^\s<>]{1,8}$)|(?<=(?:^|\s)\S{1,8}) (?=[^\s<>]{9,12}$)/gm, '\u00A0')

/** A text with markup as it is read out. */
export const wordsOf = (html: string) =>
  readMarkup(html)
    .map(({ text }) => text)
    .join('')

/**
 * Reads a text with markup into runs of words. Known are `b`, `br`, `code`, `p`, `span` and links to web pages; of any
 * other tag only the words are left, and of scripts and styles nothing.
 */
export function readMarkup(html: string): Run[] {
  const runs: Run[] = []
  let bold = 0
  let isCode = false
  let link: string | undefined

  function add(text: string) {
    const last = runs.at(-1)
    if (last && last.isBold === bold > 0 && last.isCode === isCode && last.link === link) last.text += text
    else runs.push({ text, isBold: bold > 0, isCode, link })
  }
  const isAtLineStart = () => runs.length === 0 || runs.at(-1)?.text.endsWith('\n')

  const safe = html.replace(/<(script|style)\b[\s\S]*?(<\/\1\s*>|$)/gi, '')
  for (const [piece, close, name = ''] of safe.matchAll(/<(\/?)([a-z]\w*)[^>]*>|[^<]+|</gi)) {
    const tag = name.toLowerCase()
    if (!tag) {
      const text = decode(piece.replace(/[ \t]+/g, ' '))
      add(isAtLineStart() ? text.trimStart() : text)
    } else if (tag === 'b' || tag === 'strong') bold = Math.max(0, bold + (close ? -1 : 1))
    else if (tag === 'code') isCode = !close
    else if (tag === 'a') link = close ? undefined : addressOf(piece)
    else if (tag === 'br') add('\n')
    else if (tag === 'p' && !isAtLineStart()) add('\n')
  }

  const last = runs.at(-1)
  if (last) last.text = last.text.trimEnd()
  return runs.filter(({ text }) => text)
}
