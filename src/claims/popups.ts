export const questions = {
  DocumentCanLostWarning: () => import('./popups/LostDocuments'),
}

declare module '@/core/questions' {
  interface Questions {
    DocumentCanLostWarning: () => true
  }
}
