/*
 * Holds the app's own plural rules against those of the engine that runs the tests.
 */
import { enabledLocales } from './locales'
import { PluralRules } from './pluralRules'

/**
 * Fractions and whole millions are where the languages part: 1.5 is 'one' only in French.
 */
const AMOUNTS = [0, 0.5, 1, 1.5, 2, 5, 21, 100, 1_000_000, 2_000_000, 1_000_001]

it.each(enabledLocales)('counts in "%s" as the full Intl does', locale => {
  const ours = new PluralRules(locale)
  const full = new Intl.PluralRules(locale)

  expect(AMOUNTS.map(amount => ours.select(amount))).toEqual(AMOUNTS.map(amount => full.select(amount)))
})
