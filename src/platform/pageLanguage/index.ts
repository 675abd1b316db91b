/** Tells screen readers in which language to read the page. */
export const setPageLanguage = (code: string) => {
  document.documentElement.lang = code
}
