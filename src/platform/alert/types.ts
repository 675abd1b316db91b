/** The system's own dialog: a message and one button that closes it. */
export type ShowSystemAlert = (message: string, buttonText: string) => void
