/** A noun as it stands within a sentence: German keeps its capital. */
export const lowerNoun = (noun: string, language: string) =>
  language.startsWith('de') ? noun : noun.toLocaleLowerCase(language)
