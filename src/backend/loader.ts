import { isEqual } from '@/core/equal'
import { withoutOdd } from '@/core/shape'
import { createTurns } from '@/core/turns'

import { http } from './http'
import { answerOf, type Answer } from './http/answer'

type Listed = readonly object[] | { all?: readonly object[] }

interface Kept<Data> {
  path: string
  /** What an answer must be like to count. Items of its lists that aren't are left out. */
  like: unknown
  /** The lists within its items, as a sample. */
  lists?: unknown
  /** What is known. */
  read: () => Data | undefined
  write: (data: Data | undefined) => void
}

function hasAny(known: Listed = []) {
  const list = 'all' in known ? known.all : known
  return Array.isArray(list) && list.length > 0
}

/**
 * Makes a load of the user's own list, which the app keeps. What can't be had stays as it was, unless there was nothing:
 * by now there may be. An offline user has been told.
 */
export function loader<Data extends Listed>({ path, like, lists, read, write }: Kept<Data>) {
  const takeTurn = createTurns()
  return async (): Promise<Answer<Data>> => {
    const isNewest = takeTurn()
    const result = await http.user.get<Answer<Data>>(path).catch(() => undefined)
    if (result?.data?.data) result.data = { ...result.data, data: withoutOdd(result.data.data, like) }
    const answer = result ? answerOf(result, { like, lists }) : {}
    // Mostly nothing has changed since the last time, and then nothing is stored or drawn again.
    const known = read()
    const next = answer.data ?? (hasAny(known) ? known : undefined)
    if (isNewest() && !isEqual(next, known)) write(next)
    return answer
  }
}
