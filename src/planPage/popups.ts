import type { PdfSource } from '@/platform/pdfView'

type Source = PdfSource & {
  /** It is still being written: who can't see it yet tries again later. */
  isInPreparation?: boolean
  title?: string
  /** Below the title. */
  note?: string
}

export const questions = {
  PopupDocument: () => import('./popups/Document'),
  PopupProductDecree: () => import('./popups/ProductDecree'),
}

declare module '@/core/questions' {
  interface Questions {
    /** A PDF over the whole screen. */
    PopupDocument: (source: Source) => void
    /** Whether the insurer may use the buyer's data. */
    PopupProductDecree: () => true
  }
}
