export { bold, escapeHtml, fill, fillHtml } from './fill'
export { I18n } from './I18n'
export {
  checkCurrentLanguageIsEnglish,
  LanguageCode,
  onLanguageChange,
  setHotline,
  type TextKey,
  type Texts,
} from './language'
export { useLanguage } from './useLanguage'
