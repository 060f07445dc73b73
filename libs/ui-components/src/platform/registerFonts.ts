/** The fonts are inside the app: there is nothing to do. */
export const registerFonts = () => {}
