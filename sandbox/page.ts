/*
 * Builds whole HTML pages from tagged templates and escapes the values inserted into them. `html`
 * sends every value through `toMarkup` and wraps the result as `Markup`, so a template can be put
 * into another without being escaped twice. `page` sets a title and such content into a frame with
 * the shared style, and hands the text to `plain` as HTML.
 */
import { plain } from './feature.ts'

/**
 * The single quote isn't among these, so attributes with inserted values need double quotes around
 * them.
 */
const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }

const isMarkup = (value: unknown): value is Markup => value instanceof Markup

/**
 * A class rather than a plain object with a text, as `instanceof` is what tells finished markup
 * from data. An object that merely looks alike is escaped.
 */
class Markup {
  readonly text: string
  constructor(text: string) {
    this.text = text
  }
}

/**
 * A list is joined without commas, each item by its own kind: the text "<b>" beside the markup
 * `<br>` gives "&lt;b&gt;<br>". Null and undefined leave nothing, but 0 and false are written out.
 */
const toMarkup = (value: unknown): string => {
  if (isMarkup(value)) return value.text
  if (Array.isArray(value)) return value.map(toMarkup).join('')
  return String(value ?? '').replace(/[&<>"]/g, (sign) => escapes[sign] ?? sign)
}

/** Markup whose inserted values are escaped, unless they are markup themselves. */
export const html = (parts: TemplateStringsArray, ...values: unknown[]) =>
  new Markup(String.raw({ raw: parts }, ...values.map(toMarkup)))

/**
 * Made with `html` so that `page` inserts it as it stands. The semibold face is declared for all
 * weights from 500 to 900, so headings use it, too. `[hidden][hidden]` is doubled to outweigh
 * `.narrow button`, whose `display: block` would otherwise show hidden buttons.
 */
const style = html`<style>
  @font-face {
    font-family: Montserrat;
    src: url(/sandbox/typeface/400Regular);
  }
  @font-face {
    font-family: Montserrat;
    font-weight: 500 900;
    src: url(/sandbox/typeface/600SemiBold);
  }
  body {
    margin: 0;
    padding: 32px 16px 64px;
    background: #fff2e9;
    color: #2d1d0d;
    font:
      15px/1.5 Montserrat,
      system-ui,
      sans-serif;
  }
  main {
    max-width: 1040px;
    margin: auto;
  }
  main.narrow {
    max-width: 360px;
  }
  h1 {
    font-size: 26px;
    line-height: 1.2;
    margin: 0 0 8px;
  }
  h2 {
    font-size: 18px;
    line-height: 1.2;
    margin: 32px 0 12px;
  }
  section,
  form {
    background: #fff;
    border-radius: 16px;
    padding: 16px;
    box-shadow: 0 6px 10px #2d1d0d1a;
    overflow-x: auto;
  }
  table {
    border-collapse: collapse;
    width: 100%;
  }
  th,
  td {
    text-align: left;
    vertical-align: top;
    padding: 8px 12px 8px 0;
    border-bottom: 1px solid #ffdec1;
  }
  tr:last-child td {
    border-bottom: 0;
  }
  th,
  small {
    color: #737373;
    font-size: 13px;
    font-weight: 600;
  }
  small {
    font-weight: 400;
  }
  code {
    font:
      600 14px ui-monospace,
      monospace;
    white-space: nowrap;
  }
  form {
    display: flex;
    flex-wrap: wrap;
    gap: 12px;
    align-items: end;
    margin-bottom: 12px;
  }
  label {
    display: grid;
    gap: 4px;
    font-size: 13px;
    font-weight: 600;
  }
  input {
    font: inherit;
    box-sizing: border-box;
    height: 44px;
    width: 130px;
    padding: 0 12px;
    border: 1px solid #bfbfbf;
    border-radius: 8px;
  }
  input.wide {
    width: 260px;
  }
  input[type='checkbox'] {
    width: 24px;
    accent-color: #ff8050;
  }
  button {
    font: inherit;
    font-weight: 600;
    min-height: 44px;
    padding: 0 20px;
    border: 1px solid #ff8050;
    border-radius: 33px;
    background: #fff;
    color: #dc460d;
    cursor: pointer;
  }
  button:focus-visible,
  input:focus-visible {
    outline: 3px solid #ffdec1;
  }
  .narrow button {
    display: block;
    width: 100%;
    margin-top: 12px;
    padding: 8px 20px;
    text-align: left;
  }
  [hidden][hidden] {
    display: none;
  }
  .narrow button small {
    display: block;
  }
</style>`

/** A plain page for people, in the app's colours. */
export const page = (
  title: string,
  content: Markup,
  width: 'narrow' | 'wide' = 'wide',
  language: 'en' | 'vi' = 'en',
) =>
  plain(
    html`<!doctype html>
      <html lang="${language}">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width" />
          <title>${title}</title>
          ${style}
        </head>
        <body>
          <main class="${width}">
            <h1>${title}</h1>
            ${content}
          </main>
        </body>
      </html>`.text,
    { 'content-type': 'text/html; charset=utf-8' },
  )
