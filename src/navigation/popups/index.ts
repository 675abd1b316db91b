/** Popups that belong to no single feature. */
export const popups = {
  PopupNeedChangeLanguage: () => import('./NeedChangeLanguage'),
  ContactHotline: () => import('./ContactHotline'),
}
