/** Makes the typeface known to a document, from the contents of its two faces in Base64. */
export const asStyle = ([regular, bold]: readonly [string, string]) =>
  [face('1 500', regular), face('501 999', bold)].join('')

const face = (weights: string, data: string) =>
  `@font-face{font-family:Montserrat;font-weight:${weights};src:url("data:font/ttf;base64,${data}")}`
