import { getDocument, VerbosityLevel } from 'pdfjs-dist/legacy/build/pdf.mjs'
import * as reader from 'pdfjs-dist/legacy/build/pdf.worker.mjs'

// Read where the app runs: a worker would need a script outside the app's own.
Object.assign(globalThis, { pdfjsWorker: reader })

/** Places and sizes are parts of the page's. */
interface PageLink {
  address: string
  left: number
  top: number
  width: number
  height: number
}

export interface DrawnPage {
  words: string
  links: PageLink[]
}

export interface PdfDocument {
  pageCount: number
  /** As wide as the canvas is on the screen. */
  draw(page: number, canvas: HTMLCanvasElement): Promise<DrawnPage>
  close(): void
}

/** Rejects what isn't a PDF document. */
export async function openDocument(data: ArrayBuffer): Promise<PdfDocument> {
  const task = getDocument({ data, verbosity: VerbosityLevel.ERRORS })
  const document = await task.promise
  return {
    pageCount: document.numPages,
    async draw(number, canvas) {
      const page = await document.getPage(number)
      const { width, height } = page.getViewport({ scale: 1 })
      const viewport = page.getViewport({ scale: (canvas.clientWidth * devicePixelRatio) / width })
      canvas.width = viewport.width
      canvas.height = viewport.height
      await page.render({ canvas, viewport }).promise
      const [{ items }, notes] = await Promise.all([page.getTextContent(), page.getAnnotations()])
      return {
        words: items.map((item) => ('str' in item ? item.str : '')).join(' '),
        links: notes
          .filter(({ url }) => url)
          .map(({ url, rect: [left, bottom, right, top] }) => ({
            address: url,
            left: left / width,
            top: 1 - top / height,
            width: (right - left) / width,
            height: (top - bottom) / height,
          })),
      }
    },
    close: () => void task.destroy(),
  }
}
