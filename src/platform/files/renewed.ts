import type { DownloadOptions } from './types'

const UNAUTHORIZED = 401

/** Asks once more, with other headers, for what was refused since nobody knew who asked. */
export async function fetchRenewed<Answer>(
  fetch: (headers: DownloadOptions['headers']) => Promise<Answer>,
  statusOf: (answer: Answer) => number,
  { headers, renew }: DownloadOptions,
) {
  const answer = await fetch(headers)
  const others = statusOf(answer) === UNAUTHORIZED ? await renew?.() : undefined
  return others ? fetch(others) : answer
}
