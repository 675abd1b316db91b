/** A touch on a page within the app is one on the app, too. */
export const isInInnerPage = () => false
