const VIETNAMESE_LETTERS = 'àáảãạăằắẳẵặâầấẩẫậèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵđ'

const FULL_NAME_REGEX = new RegExp(`^[a-z\\d\\s${VIETNAMESE_LETTERS}]+$`, 'i')

/** Whether a text holds only what names are written with: letters, blanks and digits, at least one of them. */
export const validateFullName = (text: string) => FULL_NAME_REGEX.test(text)

const NOT_IN_NAMES = new RegExp(`[^a-z\\s${VIETNAMESE_LETTERS}]`, 'gi')

/** What of a text can stand in a person's name. */
export const keepNameLetters = (text: string) => text.normalize('NFC').replace(NOT_IN_NAMES, '')

export const capitalizeWords = (name: string) =>
  name.replace(/(?:^|\s)\S/g, (beginning) => beginning.toUpperCase())
