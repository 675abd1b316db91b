const VIETNAMESE_LETTERS = 'àáảãạăằắẳẵặâầấẩẫậèéẻẽẹêềếểễệìíỉĩịòóỏõọôồốổỗộơờớởỡợùúủũụưừứửữựỳýỷỹỵđ'

const FULL_NAME_REGEX = new RegExp(`^[a-z\\d\\s${VIETNAMESE_LETTERS}]+$`, 'i')

/** Whether a text holds only what names are written with: letters, blanks and digits, at least one of them. */
export const validateFullName = (text: string) => FULL_NAME_REGEX.test(text)
