const TEXT = /^(text\/|application\/json)/i

/** A document or picture, and not a refusal or the page of a network that wants a sign-in first. */
export const isFile = (status: number, type: string | null | undefined) =>
  status === 200 && !TEXT.test(type ?? '')
