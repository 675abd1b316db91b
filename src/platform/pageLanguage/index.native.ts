/** A phone reads an app in the language of its own settings. */
export const setPageLanguage = (_code: string) => {}
