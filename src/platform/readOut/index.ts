/** A browser reads out what has the role "alert" by itself. */
export const readOut = (_text: string) => {}
