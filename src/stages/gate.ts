import type { Answer } from '@/backend'
import { leaveInput } from './leaveInput'

let isTaken = false
let last: Promise<unknown> = Promise.resolve()

const always = () => true

/**
 * Starting, sending, moving and cancelling go one at a time: what any caller asks meanwhile is dropped. The
 * input that is being typed in hands over its text first. What is not `wanted` any more by then is dropped as well.
 * A dropped step is an answer that says nothing.
 */
export async function oneAtATime<Data>(
  step: () => Promise<Answer<Data>>,
  isWanted = always,
): Promise<Answer<Data>> {
  if (isTaken) return {}
  isTaken = true
  const taken = take(step, isWanted)
  last = taken.catch(() => {})
  return taken
}

async function take<Data>(step: () => Promise<Answer<Data>>, isWanted: () => boolean): Promise<Answer<Data>> {
  try {
    await leaveInput()
    return isWanted() ? await step() : {}
  } finally {
    isTaken = false
  }
}

/** For what follows from a step, such as cancelling what was refused: ends with the step that is under way. */
export const stepEnded = () => last
