import type { FaqQuestion } from '@/backend'

/** A letter with its marks is the same however it is written down; without them it is another one. */
const folded = (text: string | null | undefined) => (text ?? '').normalize('NFD').toLowerCase()

/** Questions as they are searched, folded once for all letters that are typed. */
export const searchable = (questions: readonly FaqQuestion[]) =>
  questions.map((question) => ({
    question,
    title: folded(question.question),
    answer: folded(question.answer),
    tags: Array.isArray(question.searchTag) ? question.searchTag.map((tag) => String(tag).toLowerCase()) : [],
  }))

type Searchable = ReturnType<typeof searchable>

const MOST_SUGGESTIONS = 3

export function suggest(questions: Searchable, typed: string) {
  const keyword = folded(typed)
  const found = questions.filter(({ title }) => title.includes(keyword)).slice(0, MOST_SUGGESTIONS)
  return found.map(({ question }) => question.question ?? '')
}

/** A question that is tagged with the very words hides those that only contain them. */
export function search(questions: Searchable, words: string): FaqQuestion[] {
  const tag = words.trim().toLowerCase()
  const tagged = questions.filter(({ tags }) => tags.includes(tag))
  if (tagged.length > 0) return tagged.map(({ question }) => question)

  const keyword = folded(words)
  const titles = new Set<string | undefined>()
  const found = questions.filter(({ question, title, answer }) => {
    const isFound =
      (title !== '' && title.includes(keyword)) ||
      (answer !== '' && answer.includes(keyword) && !titles.has(question.question))
    if (isFound) titles.add(question.question)
    return isFound
  })
  return found.map(({ question }) => question)
}

/** Suggested words that were cut off end with dots, which stand in no answer. */
export const withoutDots = (words: string) => words.replace('...', '').replace('...', '')
