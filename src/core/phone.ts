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
