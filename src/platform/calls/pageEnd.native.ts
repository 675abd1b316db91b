/** A phone's app has no page. */
export const onPageEnd = (_listener: () => void) => () => {}
