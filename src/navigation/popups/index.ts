/** Popups that belong to no single feature. */
export const popups = { ContactHotline: () => import('./ContactHotline') }

export const questions = { PopupNeedChangeLanguage: () => import('./NeedChangeLanguage') }

declare module '@/core/questions' {
  interface Questions {
    PopupNeedChangeLanguage: () => true
  }
}
