/*
 * Runs the FAQ search over published content with deliberate gaps. The content goes through
 * topicsOf and searchable first, as search and suggest expect folded questions.
 */
import { topicsOf } from './faq'
import { search, searchable, suggest, withoutDots } from './search'

/**
 * Questions 3 and 4 differ only in their ids, question 5 has nothing to search, and the later
 * categories are empty, missing or not a list.
 */
const topics = topicsOf([
  {
    categoryId: 1,
    listFaqQuestionEntities: [
      { questionId: 1, question: 'How to claim?', answer: 'Bảo hiểm', searchTag: ['money'] },
      { questionId: 2, question: 'Claims abroad', answer: 'a refund (later)', searchTag: ['travel'] },
      { questionId: 3, question: 'Same', answer: 'loan' },
      { questionId: 4, question: 'Same', answer: 'loan' },
      { questionId: 5, searchTag: 'no list', question: null, answer: {} },
      { questionId: 7, question: 2027 },
    ],
  },
  { categoryId: 2, listFaqQuestionEntities: null },
  null,
  { categoryId: 3, listFaqQuestionEntities: { questionId: 6, question: 'No list' } },
])
const questions = searchable(topics.flatMap((topic) => topic.questions))
const found = (words: string) => search(questions, words).map(({ questionId }) => questionId)

// "loan" stands in the answers of 3 and 4, but an answer is skipped once its title was found, so
// only 3 comes. Empty words match both titles, so there 4 stays.
test.each([
  ['in small and capital letters', 'CLAIM', [1, 2]],
  ['letters in two parts', 'bảo'.normalize('NFD'), [1]],
  ['never a letter without its marks', 'bao', []],
  ['one of two that are called the same', 'loan', [3]],
  ['signs as they are written', '(later', [2]],
  ['a tag before all texts', ' TRAVEL ', [2]],
  ['everything that says anything', '', [1, 2, 3, 4, 7]],
])('finds %s', (_, words, ids) => expect(found(words)).toEqual(ids))

// Four titles contain "a", and the fourth is cut. Only the first two groups of dots are taken out.
test('suggests three questions, and searches words without the dots of a cut', () => {
  expect(suggest(questions, 'a')).toEqual(['How to claim?', 'Claims abroad', 'Same'])
  expect(withoutDots('a...b...c...')).toBe('abc...')
})
