import { I18n } from '@/i18n'

import { inLanguage } from './language'

const group = (value: number | string, separator: string) =>
  String(value).replace(/(?<=\d)(?=(\d{3})+(?!\d))/g, separator)

export const numberWithCommasDot = (value: number | string) => group(value, '.')

const groupInLanguage = (value: number | string) => group(value, inLanguage('.', ','))

/** The whole number at the start of a text, grouped; "" when there is none. */
export function fmtCurrencyByComma(value: number | string | null | undefined) {
  const whole = Number.parseInt(String(value), 10)
  return Number.isNaN(whole) ? '' : groupInLanguage(whole)
}

/** An amount of dong as cards and rows show it: "1,500,000 đ". */
export const fmtDong = (value: number | string | null | undefined) => fmtCurrencyByComma(value) + I18n.vnd

export const fmtPriceWithCommasToString = (amount: number | string) => `${groupInLanguage(amount)}₫`

/** An amount of the product gateway: a number, or a text such as "2,250,000.00". A fraction of a dong is dropped. */
export function readAmount(value: unknown) {
  const amount = Number.parseInt(String(value ?? '').replace(/,/g, ''), 10)
  return Number.isNaN(amount) ? undefined : amount
}
