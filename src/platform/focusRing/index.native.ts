/** Phones have no keyboard focus of their own making. */
export const drawFocusRing = (_color: string) => {}
