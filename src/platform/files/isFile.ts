const TEXT = /^(text\/|application\/json)/i

/** A document or picture, and not a refusal, nothing at all or the page of a network that wants a sign-in first. */
export const isFile = (status: number, type: string | null | undefined, size: number | null) =>
  status === 200 && size !== 0 && !TEXT.test(type ?? '')
