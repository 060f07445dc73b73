/** The shadow of an elevation level: one pixel down and three of blur for each. */
export const getShadow = (level: number) => `0px ${level}px ${level * 3}px rgba(21, 17, 33, 0.1)`
