/**
 * Supplies cardinal plural categories for five languages and installs them as Intl.PluralRules
 * where the engine has none. A locale is cut down to its language, which picks one of three rule
 * functions.
 */
type Category = 'one' | 'many' | 'other'
type Rule = (amount: number) => Category

/**
 * Zero has no remainder either, so it is excluded by hand.
 */
const isMillions = (amount: number) => amount !== 0 && amount % 1_000_000 === 0

const germanic: Rule = amount => (amount === 1 ? 'one' : 'other')
const romance: Rule = amount => (amount === 1 ? 'one' : isMillions(amount) ? 'many' : 'other')
/**
 * Everything below 2 is singular: 1.5 rounds down to 1 and gives 'one', while 2 gives 'other'.
 */
const french: Rule = amount =>
  Math.floor(Math.abs(amount)) <= 1 ? 'one' : isMillions(amount) ? 'many' : 'other'

const rules: Record<string, Rule> = { en: germanic, de: germanic, es: romance, it: romance, fr: french }

/** The plural rules of the languages the app shows. The phones' script engine has none of its own. */
export class PluralRules {
  private readonly language: string

  constructor(locale: string | readonly string[] = 'en') {
    // 'es-MX' becomes 'es'. In a list only the first locale counts.
    this.language = String(typeof locale === 'string' ? locale : locale[0]).slice(0, 2)
  }

  select(amount: number): Category {
    return (rules[this.language] ?? germanic)(amount)
  }

  resolvedOptions() {
    const pluralCategories = ['es', 'it', 'fr'].includes(this.language)
      ? ['one', 'many', 'other']
      : ['one', 'other']
    return { locale: this.language, pluralCategories, type: 'cardinal' }
  }
}

if (typeof Intl.PluralRules === 'undefined') Object.assign(Intl, { PluralRules })
