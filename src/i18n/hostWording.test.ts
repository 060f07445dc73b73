/*
 * Checks which context getWordingContext builds from a host's words, then that i18next finds the
 * matching text with it.
 */
import { t } from 'i18next'

import './setUp'
import { getWordingContext, type HostWord, type HostWording } from './hostWording'

/**
 * The teacher has a word at both levels, so 'coach' must win over 'instructor'. Asking for teacher
 * and session still yields 'class-coach', because the result follows the order of the lookup
 * table, not that of the request.
 */
const coachedClasses = {
  industry: { sessionTranslationKey: 'class', teacherTranslationKey: 'instructor' },
  wordingCustomizations: { sessionTranslationKey: '', teacherTranslationKey: 'coach' },
}

it.each<[string, HostWord[], HostWording | undefined, string]>([
  ['the plain words before the host has loaded', ['session'], undefined, 'session'],
  ["the industry's word where the host chose none", ['session'], coachedClasses, 'class'],
  ["the host's own word before the industry's", ['teacher'], coachedClasses, 'coach'],
  ['several words in one order', ['teacher', 'session'], coachedClasses, 'class-coach'],
  ['no context for a text without such nouns', [], coachedClasses, ''],
])('looks for %s', (_, wording, host, context) => {
  expect(getWordingContext(wording, host)).toBe(context)
})

it("counts in the host's words", () => {
  // The context is 'class', and a count of 1 selects the singular row for it.
  const context = getWordingContext(['session'], coachedClasses)

  expect(t('Sessions attended', { count: 1, context })).toBe('Class attended')
})
