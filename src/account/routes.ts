export const screens = {
  LanguageSetting: () => import('./screens/LanguageSetting'),
}
