/** A phone tells by itself. */
export const announceScreen = (_screen: string, _name: string | undefined, _app: string) => {}
