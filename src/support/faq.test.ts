/*
 * Checks that getFAQById follows the current language, takes ids as texts or numbers, and gives
 * undefined for an unknown question or missing content.
 */
import { I18n } from '@/i18n'

import { getFAQById } from './faq'

test('a question is found in the current language', () => {
  const list = (answer: string) => [{ categoryId: 3, listFaqQuestionEntities: [{ questionId: 12, answer }] }]
  const content = { en: list('Yes'), vi: list('Có') }
  I18n.setLanguage('en')
  expect(getFAQById(content, '3', '12')?.answer).toBe('Yes')
  I18n.setLanguage('vi')
  expect(getFAQById(content, 3, 12)?.answer).toBe('Có')
  expect(getFAQById(content, '3', '13')).toBeUndefined()
  expect(getFAQById(undefined, '3', '12')).toBeUndefined()
})
