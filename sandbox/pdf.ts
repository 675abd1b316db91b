import { deflateSync } from 'node:zlib'

const PAGES = '1 0 R'

/** Writes a PDF object by object. Each is named by its place, which `add` answers. */
export function createPdf() {
  // The list of the pages comes first, as each page names it, and is written last.
  const objects = [Buffer.alloc(0)]
  const pages: string[] = []
  const add = (content: string | Buffer) => `${objects.push(Buffer.from(content))} 0 R`

  function addPacked(content: Buffer, more = '') {
    const head = `<< /Length ${content.length} /Filter /FlateDecode ${more} >>\nstream\n`
    return add(Buffer.concat([Buffer.from(head), content, Buffer.from('\nendstream')]))
  }
  const addStream = (content: string) => addPacked(deflateSync(content))

  return {
    add,
    addPacked,
    addStream,
    addPage(content: string, more: string) {
      pages.push(add(`<< /Type /Page /Parent ${PAGES} /Contents ${addStream(content)} ${more} >>`))
    },
    end() {
      objects[0] = Buffer.from(`<< /Type /Pages /Kids [${pages.join(' ')}] /Count ${pages.length} >>`)
      return assemble(objects, add(`<< /Type /Catalog /Pages ${PAGES} >>`))
    },
  }
}

/** The objects one after the other, with a table of where each begins. */
function assemble(objects: readonly Buffer[], root: string) {
  const parts = [Buffer.from('%PDF-1.4\n')]
  let length = parts[0]?.length ?? 0
  const places = objects.map((object, index) => {
    const place = length
    const part = Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), object, Buffer.from('\nendobj\n')])
    parts.push(part)
    length += part.length
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const size = objects.length + 1
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`
  const end = `trailer\n<< /Size ${size} /Root ${root} >>\nstartxref\n${length}\n%%EOF\n`
  return Buffer.concat([...parts, Buffer.from(table + end)])
}
