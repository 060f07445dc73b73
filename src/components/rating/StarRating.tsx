import { BounceInButton, createStyles, HStack, Icon, PlavernIcon, type BoxProps } from '@ui'

interface StarRatingProps extends Pick<BoxProps, 'justifyContent' | 'paddingTop'> {
  /** 1 to 5; −1 while nothing is chosen. */
  rating: number
  /** Without it the stars only show the rating. */
  onRatingChange?: (rating: number) => void
}

const STARS = [1, 2, 3, 4, 5]

export function StarRating({ rating, onRatingChange, ...row }: StarRatingProps) {
  return (
    <HStack {...row}>
      {STARS.map(star => (
        <BounceInButton
          key={star}
          onPress={() => onRatingChange?.(star)}
          style={styles.star}
          aria-label={`${star}/5`}
          aria-selected={rating === star}
        >
          <Icon
            name={rating > star - 1 ? PlavernIcon.StarFilled_20 : PlavernIcon.StarOutline_20}
            size="2xl"
          />
        </BounceInButton>
      ))}
    </HStack>
  )
}

const styles = createStyles({ star: { flex: 1, alignItems: 'center' } })
