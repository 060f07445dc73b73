/*
 * Shows up to two small notes at the end of an option's row: that only the waitlist is open, and
 * how many places are left.
 */
import { useTranslation } from 'react-i18next'

import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'

interface OptionNotesProps {
  color: string
  /** Shown from one on. */
  placesLeft?: number
  isWaitlistOnly?: boolean
}

/** How free an option is. */
export function OptionNotes({ color, placesLeft = 0, isWaitlistOnly }: OptionNotesProps) {
  const { t } = useTranslation()
  // Zero or fewer places count as nothing to tell, so a full option (5 of 5 taken) shows no note
  // unless it is waitlist only.
  if (placesLeft <= 0 && !isWaitlistOnly) return null

  return (
    <VStack alignItems="flex-end" flexShrink={1}>
      {isWaitlistOnly && (
        <Text variant="footnote" color={color} textAlign="right" style={styles.note}>
          {t('host.appointments.waitlistOnly.text')}
        </Text>
      )}
      {placesLeft > 0 && (
        <Text variant="footnote" color={color} textAlign="right" style={styles.note}>
          {t('{{count}} spots left', { count: placesLeft })}
        </Text>
      )}
    </VStack>
  )
}

const styles = createStyles({ note: { opacity: 0.7 } })
