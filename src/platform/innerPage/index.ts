/** Whether the user is busy in a page within the app, of which the app itself hears nothing. */
export const isInInnerPage = () => document.activeElement instanceof HTMLIFrameElement
