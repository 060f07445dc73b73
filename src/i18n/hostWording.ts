import type { HostWordingKeys } from '@/api/records/hosts'

/** The nouns that a host may call by words of its own, in the order in which lookups name them. */
const wordingKeys = {
  session: 'sessionTranslationKey',
  course: 'courseTranslationKey',
  teacher: 'teacherTranslationKey',
  semester: 'semesterTranslationKey',
  business: 'businessTranslationKey',
  retreat: 'retreatTranslationKey',
  workout: 'workoutTranslationKey',
  track: 'workoutTrackTranslationKey',
  ranking: 'customerRankingTranslationKey',
} as const satisfies Record<string, keyof HostWordingKeys>
export type HostWord = keyof typeof wordingKeys

const words = Object.keys(wordingKeys) as HostWord[]

export type HostWording = {
  industry?: HostWordingKeys | null
  wordingCustomizations?: HostWordingKeys | null
}

/** The context that makes a lookup find the host's own words for the given nouns. */
export const getWordingContext = (wording: readonly HostWord[], host: HostWording = {}) =>
  words
    .filter(word => wording.includes(word))
    .map(word => {
      const key = wordingKeys[word]
      return host.wordingCustomizations?.[key] || host.industry?.[key] || word
    })
    .join('-')
