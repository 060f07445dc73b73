/*
 * Draws five stars, either as a picture of a rating or as a radio group to choose one. The
 * presence of `onRatingChange` decides which; the component keeps no state, so a press shows only
 * once the parent passes the new rating back.
 */
import { BounceInButton } from '@ui/buttons/BounceInButton'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box, type BoxProps } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'

interface StarRatingProps extends Pick<BoxProps, 'justifyContent' | 'paddingTop'> {
  /** 1 to 5; −1 while nothing is chosen. */
  rating: number
  /** Without it the stars only show the rating. */
  onRatingChange?: (rating: number) => void
}

/**
 * Each number is at once the key, the value reported on a press and the threshold for filling.
 */
const STARS = [1, 2, 3, 4, 5]

export function StarRating({ rating, onRatingChange, ...row }: StarRatingProps) {
  // Screen readers get one image with one name here, not five separate stars.
  if (!onRatingChange) {
    return (
      <HStack role="img" aria-label={getName(rating)} {...row}>
        {STARS.map(star => (
          <Box key={star} style={styles.star}>
            <Star isFilled={rating > star - 1} />
          </Box>
        ))}
      </HStack>
    )
  }
  return (
    <HStack role="radiogroup" {...row}>
      {STARS.map(star => (
        <BounceInButton
          key={star}
          onPress={() => onRatingChange(star)}
          style={styles.star}
          role="radio"
          aria-label={getName(star)}
          aria-checked={rating === star}
        >
          <Star isFilled={rating > star - 1} />
        </BounceInButton>
      ))}
    </HStack>
  )
}

const getName = (rating: number) => `${rating}/5`

/**
 * The caller's test `rating > star - 1` fills star 3 at a rating of 3 (3 > 2) but not star 4 (3 >
 * 3); −1 fills none, and 3.5 fills four.
 */
function Star({ isFilled }: { isFilled: boolean }) {
  return <Icon name={isFilled ? PlavernIcon.StarFilled_20 : PlavernIcon.StarOutline_20} size="2xl" />
}

const styles = createStyles({ star: { flex: 1, alignItems: 'center' } })
