import type { PasswordStrengthRequirements } from '@/api/auth/authOperations'

type Charset = PasswordStrengthRequirements['requirements']['charset']
export type CharacterClass = keyof Charset

/** Printable ASCII that is neither letter nor digit nor blank. */
const symbolsRegex = /[!-/:-@[-`{-~]/

// In the order in which a message names them.
const PATTERNS: Record<CharacterClass, RegExp> = {
  numbers: /[0-9]/,
  lowercase: /[a-z]/,
  uppercase: /[A-Z]/,
  symbols: symbolsRegex,
}
const CHARACTER_CLASSES = Object.keys(PATTERNS) as CharacterClass[]

export const findMissingClasses = (password: string, required: Partial<Charset> = {}) =>
  CHARACTER_CLASSES.filter(name => required[name] && !PATTERNS[name].test(password))
