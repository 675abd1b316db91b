import type { PdfSource } from '@/platform/pdfView'

export const questions = {
  PopupDocument: () => import('./popups/Document'),
  PopupProductDecree: () => import('./popups/ProductDecree'),
}

declare module '@/core/questions' {
  interface Questions {
    /** A PDF over the whole screen. */
    PopupDocument: (source: PdfSource) => void
    /** Whether the insurer may use the buyer's data. */
    PopupProductDecree: () => true
  }
}
