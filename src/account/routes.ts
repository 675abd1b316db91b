export const screens = {
  LanguageSetting: () => import('./screens/LanguageSetting'),
  WarningOneDevice: () => import('./screens/WarningOneDevice'),
}
