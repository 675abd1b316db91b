/** "0912…" becomes "+84912…". */
export function fmtPhoneNumber(phone: string) {
  if (phone.startsWith('+')) return phone
  return phone.startsWith('0') ? `+84${phone.slice(1)}` : `+${phone}`
}

/** "+84912…" and "84912…" become "0912…". */
export function fmtPhoneNumberNot84<Phone extends string | null | undefined>(phone: Phone): Phone | string {
  return phone?.replace(/^(84|\+8.?)/, '0') ?? phone
}

/** The longest input allowed for what was typed so far. */
export function phoneNumberMaxLen(phone: string | null | undefined) {
  if (!phone || phone.startsWith('+')) return 12
  return phone.startsWith('0') ? 10 : 11
}

/** A mobile number in one of the two forms that are typed: "0912…" or "84912…". */
export const PHONE_NUMBER_REGEX = /^(0|84)([35789]|1[2689])\d{8}$/

/** The digits of a whole number, by how it begins. */
export const phoneNumberLength = (phone: string) => (phone.startsWith('84') ? 11 : 10)
