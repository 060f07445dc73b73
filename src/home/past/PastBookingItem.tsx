/*
 * Draws one past booking as a card: its title, a line with the time and duration, and, if asked
 * for, a button for the review. The card and the block of texts inside it share onCardPress, so a
 * press on either does the same, while the button has onReviewPress to itself. No state is kept
 * here; the caller decides whether the button shows and which wording it gets.
 */
import { useTranslation } from 'react-i18next'

import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { Pressable } from '@ui/buttons/Pressable'
import { Card } from '@ui/cards/Card'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface PastBookingItemProps {
  title: string
  time: string
  /**
   * When missing or empty it drops out together with its dot: "10:00" and "45 min" give "10:00 •
   * 45 min", while "10:00" alone stays "10:00".
   */
  duration?: string
  onCardPress: () => void
  showReviewButton: boolean
  /**
   * Counts only while showReviewButton is true. It picks the star and the label; the press goes to
   * onReviewPress either way.
   */
  hasReview: boolean
  onReviewPress: () => void
}

export function PastBookingItem({
  title,
  time,
  duration,
  onCardPress,
  showReviewButton,
  hasReview,
  onReviewPress,
}: PastBookingItemProps) {
  const { t } = useTranslation()

  return (
    <Card onPress={onCardPress} holdsButtons gap={SPACES[4]} borderRadius={RADIUS_PX.xl}>
      {/* Beside a button the card itself can't be one: its texts open it for screen readers and keyboards. */}
      <Pressable namedByContent onPress={onCardPress} style={styles.texts}>
        <Text variant="headline">{title}</Text>
        <Text variant="caption1" color={COLORS.blacks[100]}>
          {[time, duration].filter(Boolean).join(' • ')}
        </Text>
      </Pressable>
      {showReviewButton && (
        <Button
          variant={ButtonVariant.SUBTLE}
          schema="secondary"
          leadingIcon={hasReview ? PlavernIcon.StarFilled_20 : PlavernIcon.StarOutline_20}
          onPress={onReviewPress}
        >
          {hasReview ? t('Edit review') : t('Add review')}
        </Button>
      )}
    </Card>
  )
}

const styles = createStyles({ texts: { gap: SPACES[4] } })
