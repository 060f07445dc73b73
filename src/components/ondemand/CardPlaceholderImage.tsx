/*
 * Fills its parent with a tinted box and a centred icon, in the look that `cardType` selects.
 */
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'

/**
 * The keys are also the allowed values of `cardType`, so an entry added here extends the prop.
 * `opacity` acts on the whole box, icon included.
 */
const looks = {
  video: { icon: PlavernIcon.VideoOutline_20, size: '2xl', opacity: 0.6 },
  course: { icon: PlavernIcon.CalendarCourseOutline_20, size: 'xl', opacity: 1 },
} as const

/** Fills the place of the picture that a video or a course lacks. */
export function CardPlaceholderImage({ cardType }: { cardType: keyof typeof looks }) {
  const { icon, size, opacity } = looks[cardType]

  return (
    <Box
      width="100%"
      height="100%"
      alignItems="center"
      justifyContent="center"
      backgroundColor={COLORS.primary[200]}
      opacity={opacity}
    >
      <Icon name={icon} size={size} />
    </Box>
  )
}
