/** The same letters without their accents. */
export const withoutAccents = (text: string) =>
  text.replaceAll('đ', 'd').replaceAll('Đ', 'D').normalize('NFD').replace(/\p{M}/gu, '')

/** An amount in both languages. */
export const dong = (amount: number): readonly [en: string, vi: string] => [
  `${amount.toLocaleString('en')} đ`,
  `${amount.toLocaleString('vi')} đ`,
]
