/** For a sentence that begins with a noun from elsewhere. */
export const capitalizeSentence = (sentence: string, language: string) =>
  sentence.charAt(0).toLocaleUpperCase(language) + sentence.slice(1)
