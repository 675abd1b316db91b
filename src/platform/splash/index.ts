/** Takes away the picture that the phone shows while the app starts. A browser shows none. */
export const hideSplash = () => {}
