import type { PdfSource } from '@/platform/pdfView'

export const questions = { PopupDocument: () => import('./popups/Document') }

declare module '@/core/questions' {
  interface Questions {
    /** A PDF over the whole screen. */
    PopupDocument: (source: PdfSource) => void
  }
}
