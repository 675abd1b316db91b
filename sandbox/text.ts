/** The same letters without their accents. */
export const withoutAccents = (text: string) =>
  text.replaceAll('đ', 'd').replaceAll('Đ', 'D').normalize('NFD').replace(/\p{M}/gu, '')
