export const LINK_MARK = 'tavaro24/link/'

/** How a page in a frame tells the app around it where it leads. */
export const toLink = (address: string) => LINK_MARK + address

export const readLink = (message: string) =>
  message.startsWith(LINK_MARK) ? message.slice(LINK_MARK.length) : undefined
