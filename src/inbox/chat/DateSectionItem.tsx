/*
 * Draws the centred, rounded label that separates the days of a chat.
 */
import dayjs from 'dayjs'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import { Box } from '@ui/primitives/Box'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** Names the day (YYYY-MM-DD) of the messages below it. */
export function DateSectionItem({ day }: { day: string }) {
  // Day.js reads a date without a time as local midnight, which fits the local days that
  // toChatRows makes. Read as UTC, the label would name the day before in zones west of Greenwich.
  return (
    <Box
      alignSelf="center"
      backgroundColor={COLORS.neutralAlpha[500]}
      borderRadius={RADIUS_PX.full}
      paddingH={SPACES[8]}
      paddingV={SPACES[6]}
      marginBottom={SPACES[8]}
    >
      <Text variant="caption2Caps" color={COLORS.blacks[100]}>
        {dayjs(day).format(DATE_FORMAT)}
      </Text>
    </Box>
  )
}
