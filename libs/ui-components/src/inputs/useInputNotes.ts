import { useId } from 'react'
import { useTranslation } from 'react-i18next'

import type { InputControlProps } from './InputControl'

/** Ties an input to what its frame shows: phones say it as a hint, browsers look it up. */
export const useInputNotes = ({ isRequired, error }: Pick<InputControlProps, 'isRequired' | 'error'>) => {
  const { t } = useTranslation()
  const errorId = useId()

  const description = {
    accessibilityHint: [isRequired && t('Required'), error].filter(Boolean).join(', ') || undefined,
    'aria-describedby': error ? errorId : undefined,
  }
  const notes = {
    ...description,
    'aria-required': isRequired || undefined,
    'aria-invalid': error ? true : undefined,
  }
  return { errorId, description, notes }
}
