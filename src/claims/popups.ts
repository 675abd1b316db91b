/**
 * Ties the name of each question about claims to the popup that asks it, loaded only when it is
 * needed.
 */
export const questions = {
  DocumentCanLostWarning: () => import('./popups/LostDocuments'),
  ResumeClaimPopup: () => import('./popups/ResumeClaim'),
  UnsupportedClaimOnline: () => import('./popups/UnsupportedOnline'),
  ChangeQuestionWarning: () => import('./popups/ChangeQuestion'),
  RemoveDocumentWarningPopup: () => import('./popups/RemoveDocument'),
  InformationCanLostWarning: () => import('./popups/LostInformation'),
}

/**
 * Adds the type of each answer to the app's questions; the names have to match the keys above.
 */
declare module '@/core/questions' {
  interface Questions {
    DocumentCanLostWarning: () => true
    ResumeClaimPopup: () => 'resume' | 'startOver'
    UnsupportedClaimOnline: () => void
    ChangeQuestionWarning: () => true
    RemoveDocumentWarningPopup: () => true
    InformationCanLostWarning: () => true
  }
}
