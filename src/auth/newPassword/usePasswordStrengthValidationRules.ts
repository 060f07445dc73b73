/*
 * Builds react-hook-form rules from the server's password requirements. Length and character
 * classes are checked separately, and all texts go through translation with an English default.
 */
import { useTranslation } from 'react-i18next'

import type { PasswordStrengthRequirements } from '@/api/auth/authOperations'

import { type CharacterClass, findMissingClasses } from './characterClasses'

const LEAST_LENGTH = 6

/** The rules of a field for a new password: those of the server, or a modest minimum without them. */
export const usePasswordStrengthValidationRules = (
  requirements?: Partial<PasswordStrengthRequirements['requirements']>,
) => {
  const { t } = useTranslation()
  // Only a missing length falls back to 6, so a length of 0 from the server would stand.
  const leastLength = requirements?.length ?? LEAST_LENGTH

  // Typed by CharacterClass, so a new class without a name here is a type error.
  const names: Record<CharacterClass, string> = {
    numbers: t('host.passwordSetup.strengthRequirements.number', 'one number'),
    lowercase: t('host.passwordSetup.strengthRequirements.lowercase', 'one lowercase letter'),
    uppercase: t('host.passwordSetup.strengthRequirements.uppercase', 'one uppercase letter'),
    symbols: t('host.passwordSetup.strengthRequirements.symbol', 'one special character'),
  }

  return {
    required: { value: true, message: t('This field is required') },
    minLength: {
      value: leastLength,
      message: t('host.passwordSetup.strengthRequirements.length', {
        count: leastLength,
        defaultValue: 'Password must be at least {{count}} characters long',
      }),
    },
    validate: (password: string) => {
      // Without a charset no class is required. If numbers and uppercase are, 'abcdef' gives
      // 'Password must contain at least one number, one uppercase letter' in the default texts.
      const missing = findMissingClasses(password, requirements?.charset)
      if (missing.length === 0) return true
      return t('host.passwordSetup.strengthRequirements.missing', {
        missingChars: missing.map(name => names[name]).join(', '),
        defaultValue: 'Password must contain at least {{missingChars}}',
      })
    },
  }
}
